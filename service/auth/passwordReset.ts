import type { DatabaseSync } from 'node:sqlite';
import { inTransaction } from '../inTransaction.ts';
import type { Service } from '../service.ts';
import { createOneTimeToken, spendOneTimeToken } from './oneTimeTokens.ts';
import { digestPassword } from './passwords.ts';
import { closeAllSessions } from './sessions.ts';
import { findUserByEmail } from './users.ts';
import { findVelmorAccountByEmail } from './velmorAccounts.ts';

/** Stays silent about addresses that nobody signed up with. */
export function sendPasswordReset(service: Service, email: string): void {
  const { db, address } = service;
  if (!findUserByEmail(db, email) && !findVelmorAccountByEmail(db, email)) return;
  const token = createOneTimeToken(db, 'reset-password', email);
  const link = `${address}/sso/reset-password?token=${token}`;
  service.sendMail({
    to: email,
    subject: 'Reset your password',
    text: `Choose a new password here, within an hour: ${link}`,
    link,
  });
}

/** Whoever knew the old password is signed out everywhere. */
export function resetPassword(db: DatabaseSync, token: string, password: string): boolean {
  return inTransaction(db, () => {
    const email = spendOneTimeToken(db, 'reset-password', token);
    if (!email) return false;
    const digest = digestPassword(password);
    db.prepare('UPDATE users SET password_digest = ? WHERE email = ?').run(digest, email);
    db.prepare('UPDATE velmor_accounts SET password_digest = ? WHERE email = ?').run(digest, email);
    const account = findVelmorAccountByEmail(db, email);
    if (account) db.prepare('DELETE FROM sso_tokens WHERE account_id = ?').run(account.id);
    for (const userId of [findUserByEmail(db, email)?.id, account?.userId]) {
      if (userId) closeAllSessions(db, userId);
    }
    return true;
  });
}
