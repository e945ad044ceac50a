/*
 * Holds the checks and formatting for the applicant's personal details, free of React and state.
 * The validators return an error message, or undefined when the input is acceptable.
 */
import { DateTime } from 'luxon';
import { isYoungerThan } from '~/utilities/dates/isYoungerThan';
import { formatPhoneNumber } from '~/utilities/text/formatPhoneNumber';
import { removeNonNumericCharacters } from '~/utilities/text/removeNonNumericCharacters';

export function validateName(text: string): string | undefined {
  // Surrounding spaces are ignored here, so a caller that stores the name has to trim it itself.
  if (!text.trim()) return 'This field is required';
  return /^[a-z '‘’-]+$/i.test(text.trim())
    ? undefined
    : 'Only letters, spaces, hyphens, and apostrophes are allowed';
}

/**
 * Keeps the last four digits: "555-123-4567" becomes "******4567". Missing text, or text under
 * four characters, gives only "****".
 */
export const maskPhoneNumber = (text: string | null | undefined): string =>
  text && text.length >= 4 ? `******${removeNonNumericCharacters(text).slice(-4)}` : '****';

/**
 * Returns null both for a missing number and for one that `formatPhoneNumber` rejects by throwing.
 */
export function tryFormatPhoneNumber(text: string | null): string | null {
  try {
    return text === null ? null : formatPhoneNumber(text);
  } catch {
    return null;
  }
}

const HIGHER_AGES: Record<string, number | undefined> = { AL: 19, NE: 19, MS: 21 };

/**
 * A missing or unlisted state gives 18.
 */
export const getMinimumAgeForState = (state: string | null | undefined): number =>
  HIGHER_AGES[state ?? ''] ?? 18;

export const getMinimumAgeErrorMessage = (age: number): string =>
  `The minimum age to open a High Yield Savings Account in your state is ${age}.`;

/**
 * Expects an ISO date. Someone who reaches the minimum age today is accepted.
 */
export function validateDateOfBirth(date: string, minimumAge: number): string | undefined {
  const born = DateTime.fromISO(date);
  if (!born.isValid) return 'Invalid date';
  return isYoungerThan(minimumAge, born) ? getMinimumAgeErrorMessage(minimumAge) : undefined;
}
