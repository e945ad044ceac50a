import type { Client } from '@urql/core';
import { createClientForSessionCacheKey } from './createClientForSessionCacheKey';

interface Session {
  sessionId: string | null | undefined;
  graphQLCacheKey: number;
}

/**
 * Returns the client of the session. After a cleared cache or a change of demo mode, this is a new
 * client with an empty cache.
 */
export function getSessionClient(session: Session, isScrambled: boolean): Client {
  const sessionId = session.sessionId ?? '';
  const key = `${sessionId}${session.graphQLCacheKey}`;
  return createClientForSessionCacheKey(key, isScrambled, sessionId);
}
