import type { DatabaseSync } from 'node:sqlite';
import { isSignedBy, sign } from './secrets.ts';

/** Puts a value into a token that its bearer can't change, good for one purpose and some time. */
export function seal(db: DatabaseSync, purpose: string, value: object, lifetimeMs: number): string {
  const content = JSON.stringify({ value, expiresAt: Date.now() + lifetimeMs });
  const text = Buffer.from(content).toString('base64url');
  return `${text}.${sign(db, `${purpose}:${text}`)}`;
}

/** The value of a token, or null when it was made for something else, changed, or has run out. */
export function unseal<Value>(db: DatabaseSync, purpose: string, token: string): Value | null {
  const [text = '', signature = ''] = token.split('.');
  if (!isSignedBy(db, `${purpose}:${text}`, signature)) return null;
  const content = JSON.parse(Buffer.from(text, 'base64url').toString()) as {
    value: Value;
    expiresAt: number;
  };
  return content.expiresAt > Date.now() ? content.value : null;
}
