import type { Client } from '@urql/core';
import { createClientForSessionCacheKey } from './createClientForSessionCacheKey';

interface Session {
  sessionId: string | null | undefined;
  graphQLCacheKey: number;
}

/** A new session, a cleared cache or another demo flag brings a new client with an empty cache. */
export function getSessionClient(session: Session, isScrambled: boolean): Client {
  const sessionId = session.sessionId ?? '';
  const key = `${sessionId}${session.graphQLCacheKey}`;
  return createClientForSessionCacheKey(key, isScrambled, sessionId);
}
