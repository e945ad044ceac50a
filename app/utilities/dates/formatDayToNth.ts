const SUFFIXES: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** Returns the ordinal suffix of a day of the month. */
export const formatDayToNth = (day: number): string =>
  day >= 4 && day <= 20 ? 'th' : (SUFFIXES[day % 10] ?? 'th');
