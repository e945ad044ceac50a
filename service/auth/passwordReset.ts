import type { DatabaseSync } from 'node:sqlite';
import type { Surroundings } from '../context.ts';
import { inTransaction } from '../inTransaction.ts';
import { forgetGuesses } from './guesses.ts';
import { createOneTimeToken, spendOneTimeToken } from './oneTimeTokens.ts';
import { digestPassword } from './passwords.ts';
import { closeAllSessions } from './sessions.ts';
import { findUserByEmail } from './users.ts';
import { findVelmorAccountByEmail } from './velmorAccounts.ts';

/** Emails a link to reset the password. Does nothing if nobody has signed up with this address. */
export function sendPasswordReset(service: Surroundings, email: string): void {
  const { db, address } = service;
  if (!findUserByEmail(db, email) && !findVelmorAccountByEmail(db, email)) return;
  const token = createOneTimeToken(db, 'reset-password', email);
  const link = `${address}/sso/reset-password?token=${token}`;
  service.sendMail({
    to: email,
    subject: 'Reset your password',
    text: `Use this link to choose a new password. It expires in one hour: ${link}`,
    link,
  });
}

/**
 * Signs the user out everywhere after a password reset, and deletes the unused links and codes for
 * all `addresses` whose password has changed. Also disconnects a Velmor account with another email
 * address, because its old password would still work.
 */
function endOtherWaysIn(db: DatabaseSync, email: string, addresses: string[]): void {
  const userId = findUserByEmail(db, email)?.id ?? null;
  for (const id of [userId, findVelmorAccountByEmail(db, email)?.userId]) {
    if (id) closeAllSessions(db, id);
  }
  for (const table of ['sso_tokens', 'sso_codes']) {
    db.prepare(
      `DELETE FROM ${table}
       WHERE account_id IN (SELECT id FROM velmor_accounts WHERE email = ? OR user_id = ?)`,
    ).run(email, userId);
  }
  for (const table of ['one_time_tokens', 'email_codes']) {
    for (const each of addresses) db.prepare(`DELETE FROM ${table} WHERE email = ?`).run(each);
  }
  db.prepare('UPDATE velmor_accounts SET user_id = NULL WHERE user_id = ? AND email <> ?').run(
    userId,
    email,
  );
}

/**
 * Sets a new password for the owner of an email address, and signs them out everywhere. Returns the
 * address, or null if the reset link has expired.
 */
export function resetPassword(db: DatabaseSync, token: string, password: string): string | null {
  return inTransaction(db, () => {
    const email = spendOneTimeToken(db, 'reset-password', token);
    if (!email) return null;
    const digest = digestPassword(password);
    const userId = findVelmorAccountByEmail(db, email)?.userId ?? null;
    const changed = db
      .prepare('UPDATE users SET password_digest = ? WHERE email = ? OR id = ? RETURNING email')
      .all(digest, email, userId);
    db.prepare('UPDATE velmor_accounts SET password_digest = ? WHERE email = ?').run(digest, email);
    const addresses = [email, ...changed.map((user) => user['email'] as string)];
    endOtherWaysIn(db, email, addresses);
    // Deletes the record of wrong guesses. Otherwise, another person's guesses could keep the owner
    // from signing in with the new password.
    for (const each of addresses) forgetGuesses(db, each);
    return email;
  });
}
