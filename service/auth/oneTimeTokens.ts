/*
 * Issues and checks the tokens in emailed links. The table holds only digests, so a token can be
 * looked up but not read back; peeking leaves it valid, while spending deletes it.
 */
import type { DatabaseSync } from 'node:sqlite';
import { digest, newSecret } from './secrets.ts';

type Purpose = 'complete-profile' | 'join-accounts' | 'reset-password' | 'end-sharing' | 'opt-out';

/**
 * One hour, which the text of the password reset email also promises. Change both together.
 */
const LIFETIME_MS = 3600 * 1000;

/**
 * Creates a token which proves that its holder can read the emails sent to `email`. The service
 * accepts it only for the given purpose.
 */
export function createOneTimeToken(db: DatabaseSync, purpose: Purpose, email: string): string {
  const token = newSecret();
  // This only tidies the table. Expired tokens are refused by the time check in
  // `peekOneTimeToken`.
  db.prepare('DELETE FROM one_time_tokens WHERE expires_at < ?').run(Date.now());
  db.prepare(
    'INSERT INTO one_time_tokens (digest, purpose, email, expires_at) VALUES (?, ?, ?, ?)',
  ).run(digest(token), purpose, email, Date.now() + LIFETIME_MS);
  return token;
}

export function peekOneTimeToken(db: DatabaseSync, purpose: Purpose, token: string): string | null {
  const row = db
    .prepare(
      'SELECT email FROM one_time_tokens WHERE digest = ? AND purpose = ? AND expires_at > ?',
    )
    .get(digest(token), purpose, Date.now());
  return (row?.['email'] as string | undefined) ?? null;
}

export function spendOneTimeToken(
  db: DatabaseSync,
  purpose: Purpose,
  token: string,
): string | null {
  const email = peekOneTimeToken(db, purpose, token);
  // Runs even if the peek found nothing, which also removes an expired token.
  db.prepare('DELETE FROM one_time_tokens WHERE digest = ? AND purpose = ?').run(
    digest(token),
    purpose,
  );
  return email;
}
