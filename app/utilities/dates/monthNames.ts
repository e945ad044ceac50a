/**
 * Holds the English month names in calendar order and looks them up by an index from zero: 0 gives
 * "January", 12 an empty text.
 */
export const ORDERED_MONTH_NAMES = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

export const ORDERED_MONTH_ABBREVIATIONS = ORDERED_MONTH_NAMES.map((name) => name.slice(0, 3));

export const getMonthNameForIndex = (index: number): string => ORDERED_MONTH_NAMES[index] ?? '';

export const getMonthAbbreviationForIndex = (index: number): string =>
  ORDERED_MONTH_ABBREVIATIONS[index] ?? '';
