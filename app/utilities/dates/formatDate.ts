import { DateTime } from 'luxon';

import { formatEnglish } from './formatEnglish';

/** Formats a day or time. `otherYears` is the pattern for dates outside the current year. */
export function formatDate(date: string | DateTime, pattern: string, otherYears?: string): string {
  const dateTime = typeof date === 'string' ? DateTime.fromISO(date) : date;
  if (!dateTime.isValid) return '';
  const isOtherYear = dateTime.year !== DateTime.now().year;
  return formatEnglish(dateTime, isOtherYear && otherYears ? otherYears : pattern);
}
