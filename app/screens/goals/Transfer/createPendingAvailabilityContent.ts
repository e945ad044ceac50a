/*
 * Words an estimated arrival date as a title, a detail and a caveat for display.
 */
import { DateTime } from 'luxon';
import { formatDate } from '~/utilities/dates/formatDate';

interface PendingAvailabilityContent {
  title: string;
  detail: string;
  caveat: string;
}

/** Returns texts that say when a pending transfer should arrive. */
export function createPendingAvailabilityContent(
  date: string | null | undefined,
): PendingAvailabilityContent | undefined {
  // Catches an invalid date before it gets into the texts. For 2027-03-05 the title ends in "Mar
  // 5" and the detail in "Friday, March 5."
  if (!date || !DateTime.fromISO(date).isValid) return undefined;
  return {
    title: `We estimate your money should arrive by ${formatDate(date, 'MMM d')}`,
    detail: `We estimate you should receive it no later than ${formatDate(date, 'EEEE, MMMM d')}.`,
    caveat:
      "Exact timing isn't something we control as we rely on banking partners to move the funds, " +
      "but we'll do our best to give you an accurate estimate.",
  };
}
