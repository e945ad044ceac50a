import { DateTime } from 'luxon';

/** For `2025-03-07T23:59:00-11:00`, returns `Mar 07, 2025` in every time zone. */
export function formatAvailableUntil(text: string | null | undefined): string {
  const day = DateTime.fromFormat(text?.slice(0, 10) ?? '', 'yyyy-MM-dd', { locale: 'en-US' });
  return day.isValid ? day.toFormat('MMM dd, yyyy') : 'the end of your billing cycle';
}
