import type { IncomingHttpHeaders } from 'node:http';
import type { DatabaseSync } from 'node:sqlite';
import { IANAZone } from 'luxon';

/** Where a person's phone was last. Until it has told, they live where this machine stands. */
export const timeZoneOf = (db: DatabaseSync, userId: string | null): string =>
  (db.prepare('SELECT time_zone AS zone FROM users WHERE id = ?').get(userId)?.['zone'] as
    string | null | undefined) ?? 'local';

export function keepTimeZone(
  db: DatabaseSync,
  userId: string,
  { 'x-carvolin-timezone': zone }: IncomingHttpHeaders,
): void {
  if (typeof zone !== 'string' || !IANAZone.isValidZone(zone)) return;
  // Even an update that finds nothing to change waits for whoever else writes.
  if (timeZoneOf(db, userId) === zone) return;
  db.prepare('UPDATE users SET time_zone = ? WHERE id = ?').run(zone, userId);
}
