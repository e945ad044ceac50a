import type { DatabaseSync, SQLInputValue } from 'node:sqlite';
import { peopleOf } from '../auth/householdOf.ts';
import { digest } from '../auth/secrets.ts';
import { seal, unseal } from './seal.ts';

/** Returns a person's own token for a link that is emailed to everyone in the household. */
export const mailedToken = (db: DatabaseSync, secret: string, personId: string): string =>
  seal(db, 'mailed', [secret, personId]);

/**
 * Returns the row to which an emailed token belongs, as long as its recipient is in the household.
 * The first parameter of `sql` is the hash of the secret.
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
