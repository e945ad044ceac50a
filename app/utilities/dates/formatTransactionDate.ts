import type { DateTime } from 'luxon';

import { formatDate } from './formatDate';

const format = (date: string | DateTime): string => formatDate(date, 'MMMM d', 'MMMM d, yyyy');

/**
 * Caches formatted dates, because long lists repeat the same few days. Cleared when a new year
 * begins, because dates of the past year are then shown with their year.
 */
const known = new Map<string, string>();
let knownIn = 0;

export function formatTransactionDate(date: string | DateTime): string {
  if (typeof date !== 'string') return format(date);
  const year = new Date().getFullYear();
  if (year !== knownIn || known.size > 1000) known.clear();
  knownIn = year;
  const text = known.get(date) ?? format(date);
  known.set(date, text);
  return text;
}
