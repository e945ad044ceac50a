import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { DatabaseSync } from 'node:sqlite';

export function newSecret(): string {
  return randomBytes(32).toString('base64url');
}

export function digest(secret: string): string {
  return createHash('sha256').update(secret).digest('base64url');
}

/**
 * Returns the key for HMAC signatures. It is created at the first start and stored with the data,
 * so that signed values stay valid after a restart.
 */
function signingKey(db: DatabaseSync): Uint8Array {
  db.prepare('INSERT OR IGNORE INTO service_keys (name, value) VALUES (?, ?)').run(
    'signing',
    randomBytes(32),
  );
  const row = db.prepare('SELECT value FROM service_keys WHERE name = ?').get('signing');
  return row?.['value'] as Uint8Array;
}

export function sign(db: DatabaseSync, text: string): string {
  return createHmac('sha256', signingKey(db)).update(text).digest('base64url');
}

export function isSignedBy(db: DatabaseSync, text: string, signature: string): boolean {
  const expected = Buffer.from(sign(db, text));
  const actual = Buffer.from(signature);
  return expected.length === actual.length && timingSafeEqual(expected, actual);
}
