/*
 * Counts the days until an active challenge ends; other challenges get no count.
 */
import { DateTime } from 'luxon';

export function getDaysLeft({ endDate, status }: { endDate: string | null; status: string }) {
  if (!endDate || status !== 'active') return { daysLeft: undefined, daysLeftText: undefined };
  // Rounds up, so 6 hours count as 1 day. `|| 0` turns -0 and the NaN of an unreadable date into
  // 0.
  const daysLeft = Math.ceil(DateTime.fromISO(endDate).diff(DateTime.local(), 'days').days) || 0;
  const daysLeftText =
    daysLeft > 0 ? `${daysLeft} day${daysLeft === 1 ? '' : 's'} left` : undefined;
  return { daysLeft, daysLeftText };
}
