import type { DatabaseSync } from 'node:sqlite';
import { householdOf } from './householdOf.ts';
import { sign } from './secrets.ts';
import { findUser } from './users.ts';

/**
 * Returns the response that starts a session in the app, after a sign-up or any kind of sign-in.
 */
export function signInAnswer(
  db: DatabaseSync,
  userId: string,
  session: string,
): Record<string, unknown> {
  const user = findUser(db, userId);
  if (!user) throw new Error('No such user');
  const linked = db
    .prepare(`SELECT 1 FROM master_accounts WHERE user_id = ? AND source <> 'manual_debt' LIMIT 1`)
    .get(householdOf(db, userId));
  return {
    status: 'ok',
    session,
    userId,
    name: user.name,
    email: user.email,
    dataSharingPreferences: JSON.parse(user.dataSharingPreferences) as string[],
    intercomHash: sign(db, `support-chat:${userId}`),
    hasMasterAccountsLinked: linked !== undefined,
  };
}
