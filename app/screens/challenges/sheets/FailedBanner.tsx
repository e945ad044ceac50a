/*
 * Tells the user on which day the challenge ended, with the full month name and the day taken from
 * an ISO date.
 */
import { DateTime } from 'luxon';
import { BannerInline } from '~/component-library';
import { formatDayToNth } from '~/utilities/dates/formatDayToNth';

export function FailedBanner({ endDate }: { endDate: string }) {
  const end = DateTime.fromISO(endDate);
  return (
    <BannerInline
      icon="info"
      body={`Your challenge ended on ${end.toFormat('MMMM d')}${formatDayToNth(end.day)}`}
    />
  );
}
