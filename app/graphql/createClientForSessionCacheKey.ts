import { Client } from '@urql/core';
import { getApiUrl } from '~/config/getApiUrl';
import { getExchanges } from './exchanges/getExchanges';
import { markSameSession } from './clientSessions';
import { markClientReplaced } from './replacedClients';

interface ClientSlot {
  client: Client;
  sessionCacheKey: string;
  isScrambled: boolean;
  sessionId: string | undefined;
}

let slot: ClientSlot | undefined;

const createClient = (isScrambled: boolean): Client =>
  new Client({
    url: getApiUrl('graphql'),
    fetchOptions: { headers: {} },
    exchanges: getExchanges(isScrambled),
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
  if (slot?.sessionCacheKey === sessionCacheKey && slot.isScrambled === isScrambled) {
    return slot.client;
  }
  const client = createClient(isScrambled);
  if (slot) {
    markClientReplaced(slot.client);
    const isSameSession = slot.sessionId === sessionId && slot.isScrambled === isScrambled;
    if (sessionId && isSameSession) markSameSession(slot.client, client);
  }
  slot = { client, sessionCacheKey, isScrambled, sessionId };
  // The cache's library holds on to the store whose resolver it last called, and so to all that was in
  // it. This field has one, and the new store is empty.
  client.readQuery('{ node(id: "") { id } }', {}, { requestPolicy: 'cache-only' });
  return client;
}

/** What screens still show of the current client must go when the next one comes. */
export function endClientSession(): void {
  if (slot) slot.sessionId = undefined;
}

/** The current client, for code outside screens. */
export const getClient = (): Client => slot?.client ?? createClientForSessionCacheKey('0', false);
