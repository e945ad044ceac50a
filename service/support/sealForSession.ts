import type { DatabaseSync } from 'node:sqlite';
import { digest } from '../auth/secrets.ts';
import { requirePerson, type ServiceContext } from '../context.ts';
import { sealTimed, unsealTimed } from './seal.ts';

interface Bearer {
  userId: string;
  /** The session's digest. Missing if the caller has no session that could end. */
  session?: string | undefined;
}

/**
 * Seals who is signed in, and further values, for an address that opens without their headers. It ends
 * with their session.
 */
export function sealForSession(
  context: ServiceContext,
  purpose: string,
  lifetimeMs: number,
  values: object = {},
): string {
  const { db, sessionId } = context;
  const session = sessionId ? digest(sessionId) : undefined;
  const bearer: Bearer = { userId: requirePerson(context), ...values, session };
  return sealTimed(db, purpose, bearer, lifetimeMs);
}

/** Returns null once the address has expired or its session has ended. */
export function unsealForSession<Values>(
  db: DatabaseSync,
  purpose: string,
  sealed: string,
): (Bearer & Values) | null {
  const bearer = unsealTimed<Bearer & Values>(db, purpose, sealed);
  if (!bearer?.session) return bearer;
  const isOpen = db.prepare('SELECT 1 FROM sessions WHERE digest = ?').get(bearer.session);
  return isOpen ? bearer : null;
}
