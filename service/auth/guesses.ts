import type { DatabaseSync } from 'node:sqlite';

type Secret = 'password' | 'code';

/**
 * The number of wrong guesses in a row before rate limiting starts. After that, one more is allowed
 * each time `REFILL_MS` has passed.
 */
const WRONG_GUESSES = 10;
const REFILL_MS: Record<Secret, number> = { password: 60_000, code: 10 * 60_000 };

export const TOO_MANY_GUESSES = 'Too many attempts. Please wait a few minutes and try again.';

/**
 * Whether another guess is allowed for this email address. The limit also applies to addresses
 * without an account, so a refusal does not reveal who has an account.
 */
export function mayGuess(db: DatabaseSync, secret: Secret, email: string): boolean {
  const row = db
    .prepare('SELECT full_at FROM guess_budgets WHERE secret = ? AND email = ?')
    .get(secret, email);
  const owed = Number(row?.['full_at'] ?? 0) - Date.now();
  return owed <= (WRONG_GUESSES - 1) * REFILL_MS[secret];
}

export function countWrongGuess(db: DatabaseSync, secret: Secret, email: string): void {
  const now = Date.now();
  db.prepare('DELETE FROM guess_budgets WHERE full_at < ?').run(now);
  db.prepare(
    `INSERT INTO guess_budgets (secret, email, full_at) VALUES (?1, ?2, ?3 + ?4)
     ON CONFLICT DO UPDATE SET full_at = full_at + ?4`,
  ).run(secret, email.slice(0, 254), now, REFILL_MS[secret]);
}

/**
 * Resets the count of wrong guesses for one email address, or for all addresses if `email` is null.
 */
export function forgetGuesses(db: DatabaseSync, email: string | null = null): void {
  db.prepare('DELETE FROM guess_budgets WHERE ?1 IS NULL OR email = ?1').run(email);
}
