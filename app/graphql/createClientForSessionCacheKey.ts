import { Client } from '@urql/core';
import { getApiUrl } from '~/config/getApiUrl';
import { getExchanges } from './exchanges/getExchanges';
import { markClientReplaced } from './replacedClients';

interface ClientSlot {
  client: Client;
  sessionCacheKey: string;
  isScrambled: boolean;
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
 * get a client whose cache is empty: keep no client, ask for the current one.
 */
export function createClientForSessionCacheKey(
  sessionCacheKey: string,
  isScrambled: boolean,
): Client {
  if (slot?.sessionCacheKey === sessionCacheKey && slot.isScrambled === isScrambled) {
    return slot.client;
  }
  if (slot) markClientReplaced(slot.client);
  slot = { client: createClient(isScrambled), sessionCacheKey, isScrambled };
  return slot.client;
}

/** The current client, for code outside screens. */
export const getClient = (): Client => slot?.client ?? createClientForSessionCacheKey('0', false);
