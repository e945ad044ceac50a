/*
 * Stamps the user's onboarding time in UTC; `coalesce` keeps the first time on repeated calls.
 */
import type { DatabaseSync } from 'node:sqlite';
import type { DateTime } from 'luxon';

export function markOnboarded(db: DatabaseSync, userId: string, now: DateTime): void {
  db.prepare('UPDATE users SET onboarded_at = coalesce(onboarded_at, ?) WHERE id = ?').run(
    now.toUTC().toISO(),
    userId,
  );
}
