import { daysUntil } from '~/utilities/dates/daysUntil';
import { formatDate } from '~/utilities/dates/formatDate';

const NEAR: Record<number, string> = { [-1]: 'Yesterday', 0: 'Today', 1: 'Tomorrow' };

/** Describes when a charge is due, relative to today. */
export function getDateText(chargeDate: string): string {
  const days = daysUntil(chargeDate);
  if (days < -1) return `${-days} days ago`;
  return NEAR[days] ?? `In ${days} days on ${formatDate(chargeDate, 'MMMM dd, yyyy')}`;
}
