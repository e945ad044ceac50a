import type { DatabaseSync } from 'node:sqlite';
import { isSignedBy, sign } from '../auth/secrets.ts';

/**
 * Signs a value, so that its recipient can read but not change it. The result can be part of an
 * address.
 */
export function seal(db: DatabaseSync, purpose: string, value: unknown): string {
  const content = Buffer.from(JSON.stringify(value)).toString('base64url');
  return `${content}.${sign(db, `${purpose}:${content}`)}`;
}

/**
 * Returns the value that `seal` has signed. Returns null if the text was changed, or was signed for
 * another purpose.
 */
export function unseal(db: DatabaseSync, purpose: string, sealed: string): unknown {
  const [content = '', signature = '', ...rest] = sealed.split('.');
  if (rest.length > 0 || !isSignedBy(db, `${purpose}:${content}`, signature)) return null;
  return JSON.parse(Buffer.from(content, 'base64url').toString());
}

/** Like `seal`, but the value expires after `lifetimeMs`. */
export const sealTimed = (
  db: DatabaseSync,
  purpose: string,
  value: object,
  lifetimeMs: number,
): string => seal(db, purpose, { value, expiresAt: Date.now() + lifetimeMs });

export function unsealTimed<Value>(
  db: DatabaseSync,
  purpose: string,
  sealed: string,
): Value | null {
  const kept = unseal(db, purpose, sealed) as { value: Value; expiresAt: number } | null;
  return kept && kept.expiresAt > Date.now() ? kept.value : null;
}
