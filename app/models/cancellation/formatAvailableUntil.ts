import { DateTime } from 'luxon';

/**
 * Ignores the time in `text`, because a conversion to the device’s time zone could change the day.
 */
export function formatAvailableUntil(text: string | null | undefined): string {
  const day = DateTime.fromFormat(text?.slice(0, 10) ?? '', 'yyyy-MM-dd', { locale: 'en-US' });
  return day.isValid ? day.toFormat('MMM dd, yyyy') : 'the end of your billing cycle';
}
