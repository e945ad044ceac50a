import { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';

const NEAR: Record<number, string> = { [-1]: 'Yesterday', 0: 'Today', 1: 'Tomorrow' };

/** As a day without a zone: where clocks change, a local one is not 24 hours long. */
const toDay = (iso: string) => DateTime.fromISO(iso, { zone: 'utc' });

/** When a charge is due, as seen from today. */
export function getDateText(chargeDate: string): string {
  const due = toDay(chargeDate);
  const days = due.diff(toDay(DateTime.now().toISODate()), 'days').days;
  if (days < -1) return `${-days} days ago`;
  return NEAR[days] ?? `In ${days} days on ${formatEnglish(due, 'MMMM dd, yyyy')}`;
}
