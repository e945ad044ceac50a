import type { IncomingHttpHeaders } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import { IANAZone } from 'luxon';

/**
 * Returns the time zone that the user's phone sent last. Until it has sent one, returns `local`,
 * the time zone of this machine.
 */
export const timeZoneOf = (db: DatabaseSync, userId: string | null): string =>
  (db.prepare('SELECT time_zone AS zone FROM users WHERE id = ?').get(userId)?.['zone'] as
    string | null | undefined) ?? 'local';

export function keepTimeZone(
  db: DatabaseSync,
  userId: string,
  { 'x-carvolin-timezone': zone }: IncomingHttpHeaders,
): void {
  if (typeof zone !== 'string' || !IANAZone.isValidZone(zone)) return;
  // Skips the update if the time zone has not changed. Without this check, every request would have
  // to wait while another process writes to the data file.
  if (timeZoneOf(db, userId) === zone) return;
  db.prepare('UPDATE users SET time_zone = ? WHERE id = ?').run(zone, userId);
}
