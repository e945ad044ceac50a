import type { DatabaseSync } from 'node:sqlite';
import type { DateTime } from 'luxon';

/** From now on, the app no longer sends the user into onboarding. */
export function markOnboarded(db: DatabaseSync, userId: string, now: DateTime): void {
  db.prepare('UPDATE users SET onboarded_at = coalesce(onboarded_at, ?) WHERE id = ?').run(
    now.toUTC().toISO(),
    userId,
  );
}
