/*
 * Keeps one address per user: storing replaces the user's row, and reading returns it with the
 * country "US", or undefined if there is none.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';
import type { RecentAddress } from '../../schema.generated.ts';
import type { Answers } from './checkAnswers.ts';

export const recentAddress = (context: ServiceContext) =>
  context.db
    .prepare(`SELECT *, 'US' AS address_country FROM recent_addresses WHERE user_id = ?`)
    .get(requirePerson(context)) as RecentAddress | undefined;

/** Stores the address from a form, to fill in the next form that asks for one. */
export function rememberAddress(context: ServiceContext, { address }: Answers): void {
  if (!address) return;
  // The order must match the columns of the table, because the INSERT does not name them. A
  // missing part is stored as null.
  const parts = ['street', 'aptNo', 'city', 'state', 'zip'].map((name) => {
    const part = (address as Answers)[name];
    return typeof part === 'string' ? part : null;
  });
  context.db
    .prepare('INSERT OR REPLACE INTO recent_addresses VALUES (?, ?, ?, ?, ?, ?)')
    .run(requirePerson(context), ...parts);
}
