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
 * A change can outlast its client, and who cleared the cache meanwhile has read what the service knew
 * before it. So its answer also goes through the cache that has taken over.
 */
const handOverExchange: Exchange =
  ({ client, forward }) =>
  (operations$) =>
    pipe(
      operations$,
      // The network's answer comes back without the variables that are meant for the cache alone.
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
    // Variables hold names and amounts, which have no place in the address of a request.
    preferGetMethod: false,
  });

/**
 * The client of one session. Another session, a cleared cache and demo mode have other keys, and
 * get a client whose cache is empty: keep no client, ask for the current one. With the session's id,
 * screens keep what they show until the next client has newer data for them.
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
  // The cache's library holds on to the store whose resolver it last called, and so to all that was in
  // it. This field has one, and the new store is empty.
  client.readQuery('{ node(id: "") { id } }', {}, { requestPolicy: 'cache-only' });
  return client;
}

/** What screens still show of the current client must go when the next one comes. */
export function endClientSession(): void {
  const { slot } = inSession();
  if (slot) slot.sessionId = undefined;
}

/** The current client, for code outside screens. */
export const getClient = (): Client =>
  inSession().slot?.client ?? createClientForSessionCacheKey('0', false);
