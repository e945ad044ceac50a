import { DateTime } from 'luxon';
import { formatDate } from '~/utilities/dates/formatDate';

/** Returns when pending money should arrive, as a text such as "Should arrive by May 4". */
export function createAvailabilityLabel(
  date: string | null | undefined,
  isPending: boolean | null | undefined,
): string | undefined {
  if (!date || !isPending) return undefined;
  const instant = DateTime.fromISO(date, { zone: 'utc' });
  if (!instant.isValid) return undefined;
  return instant.toMillis() > Date.now()
    ? `Should arrive by ${formatDate(date, 'MMM d')}`
    : 'Should arrive soon';
}
