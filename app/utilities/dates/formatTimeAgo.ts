/*
 * Describes in English how far an ISO time is from now; an unreadable time gives an empty text.
 */
import { DateTime } from 'luxon';

export function formatTimeAgo(dateTime: string): string {
  const now = DateTime.now();
  const then = DateTime.fromISO(dateTime);
  const age = now.toMillis() - then.toMillis();
  if (age >= 0 && age < 60_000) return 'less than a minute ago';
  return then.toRelative({ base: now, locale: 'en-US' }) ?? '';
}
