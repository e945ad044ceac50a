import { Client, makeOperation, type AnyVariables, type Exchange } from '@urql/core';
import { map, pipe, tap } from 'wonka';
import { getApiUrl } from '~/config/getApiUrl';
import { perSession } from '~/utilities/session/perSession';
import { getExchanges } from './exchanges/getExchanges';
import { isSameSession, markSameSession } from './clientSessions';

interface ClientSlot {
  client: Client;
  sessionCacheKey: string;
  isScrambled: boolean;
  sessionId: string | undefined;
}

const inSession = perSession((): { slot?: ClientSlot } => ({}));

/**
 * Passes a mutation's response on to the session's new client, if the client that sent the mutation
 * was replaced. The new client may have loaded its data before the change was made.
 */
const handOverExchange: Exchange =
  ({ client, forward }) =>
  (operations$) =>
    pipe(
      operations$,
      // Copies all variables to the context, because the cache removes those that are not sent to
      // the service, such as `accountNodeId`. The session's new client needs them to update its own
      // cache.
      map((operation) =>
        operation.kind === 'mutation'
          ? makeOperation('mutation', operation, { allVariables: operation.variables as unknown })
          : operation,
      ),
      forward,
      tap(({ operation: { kind, query, context }, data }) => {
        const current = inSession().slot?.client;
        if (kind !== 'mutation' || !data || !current || current === client) return;
        if (!isSameSession(client, current)) return;
        const localAnswer = data as unknown;
        void current
          .mutation(query, context['allVariables'] as AnyVariables, { localAnswer })
          .toPromise();
      }),
    );

const createClient = (isScrambled: boolean): Client =>
  new Client({
    url: getApiUrl('graphql'),
    fetchOptions: { headers: {} },
    exchanges: [handOverExchange, ...getExchanges(isScrambled)],
    // Sends queries by POST. With GET, names and amounts in the variables would be part of the URL,
    // which servers often log.
    preferGetMethod: false,
  });

/**
 * Returns the client for a session. A new session, a cleared cache or demo mode gives a new client
 * with an empty cache. If `sessionId` stays the same, screens keep their data until the new client
 * has loaded its own.
 */
export function createClientForSessionCacheKey(
  sessionCacheKey: string,
  isScrambled: boolean,
  sessionId?: string,
): Client {
  const { slot } = inSession();
  if (slot?.sessionCacheKey === sessionCacheKey && slot.isScrambled === isScrambled) {
    return slot.client;
  }
  const client = createClient(isScrambled);
  if (slot) {
    const isContinued = slot.sessionId === sessionId && slot.isScrambled === isScrambled;
    if (sessionId && isContinued) markSameSession(slot.client, client);
  }
  inSession().slot = { client, sessionCacheKey, isScrambled, sessionId };
  // The cache library keeps one store in memory: the one that last ran a resolver. Runs a resolver
  // in the new, empty store, so that the old store is released.
  client.readQuery('{ node(id: "") { id } }', {}, { requestPolicy: 'cache-only' });
  return client;
}

/** Makes the screens drop the current client's data as soon as the next client replaces it. */
export function endClientSession(): void {
  const { slot } = inSession();
  if (slot) slot.sessionId = undefined;
}

/**
 * Returns the current client, for code outside screens. Do not store it, because the next session
 * has another one.
 */
export const getClient = (): Client =>
  inSession().slot?.client ?? createClientForSessionCacheKey('0', false);
