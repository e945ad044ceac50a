/*
 * Turns the input of a loan application into the data to store, or refuses it at the first field
 * that breaks a rule. The identity number, age, consent and phone number are checked first. The
 * other fields are checked while the returned object is built, so the order of its properties is
 * also the order of the checks. The code after a call of `refuse` relies on that call not
 * returning.
 */
import type { DateTime } from 'luxon';
import type { SubmitVelmorLoansLeadInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { requireCents, requireDay, requireText } from '../../validation.ts';

/**
 * In cents, so $24,000 a year.
 */
const MINIMUM_INCOME = 2_400_000;
const MINIMUM_AGE = 18;

/**
 * A line break with its indentation counts as one separator, so a list may span lines.
 */
const words = (text: string) => text.split(/\s+/);
const RESIDENCES = words('own mortgage rent');
const EMPLOYMENTS = words('employed selfEmployed retired other');
const PURPOSES = words(`debt_consolidation pay_off_credit_cards pay_off_other_loans
  pay_down_mortgage home_improvement home_repairs medical_expenses business auto other`);
const INELIGIBLE_STATES = words('IA MD NV PR WV');

const EMAIL = /^[^@]+@[^\s@]+$/;
/**
 * Needs a digit somewhere: "18 Elm Ave" passes, "Elm Ave" does not.
 */
const STREET = /^(?=.*\d)[a-z\d# ][a-z\d #.,'&/-]*$/i;
/**
 * Matches "P.O. Box 12", "PO 12" and "Box 12", but not "12 Boxwood Ln", because a bare "box" needs
 * a number after it.
 */
const PO_BOX =
  /\b(?:p(?:ost(?:al)?)?[-.\s]*(?:(?:o(?:ffice)?[-.\s]*)?b(?:ox|in|\b|\d)|o(?:ffice|\b)[-\s]*\d|code)|box[-\s]*\d)/i;
/**
 * Ten digits without a country code. The lookahead rejects toll-free area codes such as 800.
 */
const PHONE = /^(?!\(?8(?:00|88|77|66|55|44|33))(?:\d{3}|\(\d{3}\))[\s.-]?\d{3}[\s.-]?\d{4}$/;
/**
 * Nine digits without dashes, where none of the three groups may be all zeros.
 */
const SSN = /^(?!000)\d{3}(?!00)\d{2}(?!0000)\d{4}$/;

function requireMatch(field: string, value: string, pattern: RegExp, message: string): string {
  const text = requireText(field, value);
  return pattern.test(text) ? text : refuse(field, message);
}

const requireChoice = (field: string, value: string, choices: string[]): string =>
  choices.includes(value) ? value : refuse(field, 'Not one of the choices');

function readAddress(given: SubmitVelmorLoansLeadInput['propertyAddress']) {
  const lines = {
    address_line_1: requireMatch(
      'address_line_1',
      given.address_line_1,
      STREET,
      'Please enter your address',
    ),
    address_line_2: requireText('address_line_2', given.address_line_2, { min: 0 }),
  };
  // The keys double as field names, so the refusal names the line that contains the box.
  for (const [field, line] of Object.entries(lines)) {
    if (PO_BOX.test(line))
      refuse(field, 'Please use a physical address. P.O. boxes are not allowed.');
  }
  // Accepts either case, but compares and stores capitals: "wi" becomes "WI".
  const state = requireMatch('state_province', given.state_province, /^[a-z]{2}$/i, 'Required');
  if (INELIGIBLE_STATES.includes(state.toUpperCase()))
    refuse('state_province', 'We are unable to offer loans to residents of this state.');
  return {
    ...lines,
    city: requireText('city', given.city),
    state_province: state.toUpperCase(),
    postal_code: requireText('postal_code', given.postal_code),
    country: requireChoice('country', given.country, ['US']),
  };
}

/**
 * Checks a loan application and returns the data that may be stored. The identity number and the
 * birth date are only checked.
 */
export function readApplication(input: SubmitVelmorLoansLeadInput, now: DateTime) {
  requireMatch('ssn', input.ssn, SSN, 'SSN is invalid');
  // ISO dates sort correctly as text. On 2027-03-20 the limit is 2009-03-20: someone born that day
  // passes, someone born a day later is refused.
  if (requireDay('dob', input.dob) > now.minus({ years: MINIMUM_AGE }).toISODate()!)
    refuse('dob', `Must be at least ${MINIMUM_AGE} years old`);
  if (!input.consentedToVelmorLoansDisclosures)
    refuse('consentedToVelmorLoansDisclosures', 'Confirmation is required');
  const phone = requireMatch('phoneNumber', input.phoneNumber, PHONE, 'Phone number is invalid');
  return {
    firstName: requireText('firstName', input.firstName),
    lastName: requireText('lastName', input.lastName),
    email: requireMatch('email', input.email, EMAIL, 'Email is invalid'),
    phoneNumber: phone.replace(/\D/g, ''),
    address: readAddress(input.propertyAddress),
    residenceStatus: requireChoice('residenceStatus', input.residenceStatus, RESIDENCES),
    employmentStatus: requireChoice('employmentStatus', input.employmentStatus, EMPLOYMENTS),
    annualIncome: requireCents('annualIncome', input.annualIncome, { min: MINIMUM_INCOME }),
    loanPurpose: requireChoice('loanPurpose', input.loanPurpose, PURPOSES),
  };
}

export type Application = ReturnType<typeof readApplication>;
