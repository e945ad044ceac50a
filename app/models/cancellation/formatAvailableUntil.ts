import { DateTime } from 'luxon';

/** The day as the service wrote it, whatever time and zone may follow. */
export function formatAvailableUntil(text: string | null | undefined): string {
  const day = DateTime.fromFormat(text?.slice(0, 10) ?? '', 'yyyy-MM-dd', { locale: 'en-US' });
  return day.isValid ? day.toFormat('MMM dd, yyyy') : 'the end of your billing cycle';
}
