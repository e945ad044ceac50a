import type { DatabaseSync } from 'node:sqlite';
import { digest } from '../auth/secrets.ts';
import { requirePerson, type ServiceContext } from '../context.ts';
import { sealTimed, unsealTimed } from './seal.ts';

interface Bearer {
  userId: string;
  /**
   * The hash of the session id. Missing during a single sign-on, when the app has an access token
   * but no session yet.
   */
  session?: string | undefined;
}

/**
 * Returns a token for a link that a browser opens without the user's headers. The token identifies
 * the user and contains `values`. It expires after `lifetimeMs`, or when the user's session ends.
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

/**
 * Reads a token from `sealForSession`. Returns null if it has expired or if the session has ended.
 */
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
