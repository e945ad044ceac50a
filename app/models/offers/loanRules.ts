/*
 * Holds the eligibility rules for loan applications. The validators return a message, or null if
 * the value is accepted, while the other checks return a boolean or the matching state.
 */
import type { DateTime } from 'luxon';
import { isYoungerThan } from '~/utilities/dates/isYoungerThan';
import { validateNoPOBox } from '~/utilities/text/validateNoPOBox';

export const MINIMUM_ANNUAL_INCOME = 2_400_000;
const MINIMUM_AGE = 18;

export const INELIGIBLE_STATES = [
  { code: 'IA', name: 'Iowa' },
  { code: 'MD', name: 'Maryland' },
  { code: 'NV', name: 'Nevada' },
  { code: 'PR', name: 'Puerto Rico' },
  { code: 'WV', name: 'West Virginia' },
];

/**
 * Needs at least one digit anywhere and must not start with punctuation other than `#`. Accented
 * letters do not match.
 */
const STREET = /^(?=.*\d)[a-z\d# ][a-z\d #.,'&/-]*$/i;
const PHONE = /^(?:\d{3}|\(\d{3}\))[\s.-]?\d{3}[\s.-]?\d{4}$/;
/**
 * The optional parenthesis matters because `PHONE` also accepts an area code such as `(800)`.
 */
const TOLL_FREE = /^\(?8(?:00|88|77|66|55|44|33)/;

export const findIneligibleState = (state: string | null | undefined) =>
  INELIGIBLE_STATES.find(({ code }) => code === state);

export const isIneligibleState = (state: string | null | undefined): boolean =>
  findIneligibleState(state) !== undefined;

export const validateState = (state: string): string | null =>
  isIneligibleState(state) ? 'We are unable to offer loans to residents of this state.' : null;

/**
 * The P.O. box check runs only on lines that already look like a street address.
 */
export const validateStreet = (line: string): string | null =>
  STREET.test(line) ? validateNoPOBox(line) : 'Please enter your address';

export const isPhoneValidForLoans = (text: string): boolean =>
  PHONE.test(text) && !TOLL_FREE.test(text);

export const extraValidatePhone = (text: string): string | null =>
  isPhoneValidForLoans(text) ? null : 'Phone number is invalid';

export const validateBirthdate = (date: DateTime): string | null =>
  isYoungerThan(MINIMUM_AGE, date) ? `Must be at least ${MINIMUM_AGE} years old` : null;
