import type { DatabaseSync, SQLInputValue } from 'node:sqlite';
import { peopleOf } from '../auth/householdOf.ts';
import { digest } from '../auth/secrets.ts';
import { seal, unseal } from './seal.ts';

/** For a link that is mailed to both who share the money: each gets their own. */
export const mailedToken = (db: DatabaseSync, secret: string, personId: string): string =>
  seal(db, 'mailed', [secret, personId]);

/**
 * What a mailed token was made for, for as long as whoever got it belongs to the household. The first
 * value that `sql` asks for is the secret's digest.
 */
export function findByToken<Row extends { user_id: string }>(
  db: DatabaseSync,
  token: string,
  sql: string,
  ...values: SQLInputValue[]
): Row | undefined {
  const [secret, personId] = (unseal(db, 'mailed', token) ?? ['', '']) as [string, string];
  const row = db.prepare(sql).get(digest(secret), ...values) as Row | undefined;
  return row && peopleOf(db, row.user_id).includes(personId) ? row : undefined;
}
