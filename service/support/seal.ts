import type { DatabaseSync } from 'node:sqlite';
import { isSignedBy, sign } from '../auth/secrets.ts';

/** A value that can be read but not changed by whoever carries it. It is safe in an address. */
export function seal(db: DatabaseSync, purpose: string, value: unknown): string {
  const content = Buffer.from(JSON.stringify(value)).toString('base64url');
  return `${content}.${sign(db, `${purpose}:${content}`)}`;
}

/** Null for anything that this service didn't seal for that purpose. */
export function unseal(db: DatabaseSync, purpose: string, sealed: string): unknown {
  const [content = '', signature = '', ...rest] = sealed.split('.');
  if (rest.length > 0 || !isSignedBy(db, `${purpose}:${content}`, signature)) return null;
  return JSON.parse(Buffer.from(content, 'base64url').toString());
}
