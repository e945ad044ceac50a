import { DateTime } from 'luxon';

import { formatEnglish } from './formatEnglish';

/** Writes a day or time; the second pattern is for other years than this one. */
export function formatDate(date: string | DateTime, pattern: string, otherYears?: string): string {
  const dateTime = typeof date === 'string' ? DateTime.fromISO(date) : date;
  if (!dateTime.isValid) return '';
  const isOtherYear = dateTime.year !== DateTime.now().year;
  return formatEnglish(dateTime, isOtherYear && otherYears ? otherYears : pattern);
}
