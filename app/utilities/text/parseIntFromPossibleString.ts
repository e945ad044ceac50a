/**
 * Reads the whole number at the start of a value; text without one gives NaN, but an empty value
 * gives null.
 */
export const parseIntFromPossibleString = (
  value: number | string | null | undefined,
): number | null => (value == null || value === '' ? null : Number.parseInt(String(value), 10));
