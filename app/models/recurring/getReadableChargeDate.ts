/*
 * Describes a date relative to today, with fixed wording from one day before to one day after.
 */
import { daysUntil } from '~/utilities/dates/daysUntil';

const NEAR_DAYS: Partial<Record<number, string>> = { [-1]: 'yesterday', 0: 'today', 1: 'in 1 day' };

export function getReadableChargeDate(date: string): string {
  const days = daysUntil(date);
  return NEAR_DAYS[days] ?? (days < 0 ? `${-days} days ago` : `in ${days} days`);
}
