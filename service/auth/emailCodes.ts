import { randomInt } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';
import { countWrongGuess, mayGuess } from './guesses.ts';
import { digest, newSecret } from './secrets.ts';

export const DEFAULT_CODE_LIFETIME_SECONDS = 600;
const MAX_TRIES = 5;

type Purpose = 'prove-email' | 'create-velmor-account';

/**
 * Creates a code to send by email, and a token for the app or web page. To confirm the email
 * address, a request must contain both.
 */
export function createEmailCode(
  db: DatabaseSync,
  options: { purpose: Purpose; email: string; payload?: unknown; lifetimeSeconds: number },
): { code: string; token: string } {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const token = newSecret();
  db.prepare('DELETE FROM email_codes WHERE expires_at < ?').run(Date.now());
  // Hashes the code together with the token, which is not stored. So nobody who reads the database
  // can find the code by trying all six-digit numbers.
  db.prepare(
    `INSERT INTO email_codes (token_digest, purpose, email, code_digest, payload, expires_at)
     VALUES (?, ?, ?, ?, ?, ?)`,
  ).run(
    digest(token),
    options.purpose,
    options.email,
    digest(token + code),
    JSON.stringify(options.payload ?? null),
    Date.now() + options.lifetimeSeconds * 1000,
  );
  return { code, token };
}

/**
 * Checks an emailed code, which works only once and allows five attempts. Wrong guesses are also
 * limited for each email address. Otherwise, an attacker could request new codes and guess forever.
 */
export function spendEmailCode(
  db: DatabaseSync,
  purpose: Purpose,
  token: string,
  code: string,
): { email: string; payload: unknown } | 'too-many' | null {
  const tokenDigest = digest(token);
  const row = db
    .prepare(
      `UPDATE email_codes SET tries = tries + 1
       WHERE token_digest = ? AND purpose = ? AND tries < ? AND expires_at > ?
       RETURNING email, code_digest AS codeDigest, payload`,
    )
    .get(tokenDigest, purpose, MAX_TRIES, Date.now()) as
    { email: string; codeDigest: string; payload: string } | undefined;
  if (!row) return null;
  if (!mayGuess(db, 'code', row.email)) return 'too-many';
  if (row.codeDigest !== digest(token + code)) {
    countWrongGuess(db, 'code', row.email);
    return null;
  }
  db.prepare('DELETE FROM email_codes WHERE token_digest = ?').run(tokenDigest);
  return { email: row.email, payload: JSON.parse(row.payload) };
}
