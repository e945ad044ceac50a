import { DateTime } from 'luxon';

/** Keeps the date as the service wrote it, regardless of the time and time zone after it. */
export function formatAvailableUntil(text: string | null | undefined): string {
  const day = DateTime.fromFormat(text?.slice(0, 10) ?? '', 'yyyy-MM-dd', { locale: 'en-US' });
  return day.isValid ? day.toFormat('MMM dd, yyyy') : 'the end of your billing cycle';
}
