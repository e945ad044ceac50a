import type { DatabaseSync, SQLInputValue } from 'node:sqlite';
import { peopleOf } from '../auth/householdOf.ts';
import { digest } from '../auth/secrets.ts';
import { seal, unseal } from './seal.ts';

/**
 * Returns a token for a link in an email to everyone in the household. Each person gets their own
 * token, which stops working once they leave the household.
 */
export const mailedToken = (db: DatabaseSync, secret: string, personId: string): string =>
  seal(db, 'mailed', [secret, personId]);

/**
 * Returns the row to which a token from `mailedToken` belongs. Returns nothing if the person who
 * received the token has left the household. The first parameter of `sql` is the hash of the
 * token's `secret`.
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
