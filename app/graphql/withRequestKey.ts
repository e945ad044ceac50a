import type { CombinedError } from '@urql/core';
import { randomUUID } from 'expo-crypto';
import { createStore } from '~/state/stores/createStore';
import type { SmallStore } from '~/state/stores/storeTypes';
import { stableDigest } from '~/utilities/digest/stableDigest';

export type RequestKeys = { keys: Record<string, string> };

// In memory only: an input may hold numbers that could be found from their digest by trying.
const useRequestKeysStore = createStore<RequestKeys>(
  { id: 'requestKeys', persistToDeviceStorage: false, redactFromLogging: ['keys'] },
  () => ({ keys: {} }),
);

/** A lost answer or a failure inside the service leaves open whether the change was made. */
export function isRefusal(error: unknown): boolean {
  const { networkError, graphQLErrors = [] } = (error ?? {}) as Partial<CombinedError>;
  const code = graphQLErrors[0]?.extensions?.code;
  return !networkError && typeof code === 'string' && code !== 'INTERNAL_SERVER_ERROR';
}

/** For requests whose keys need a store of their own. */
export function keepRequestKeysIn(store: SmallStore<RequestKeys>) {
  return {
    /**
     * Sends `input` with a `clientMutationId` that stays the same for the same request until the
     * service has said yes or no, also when the screen closes meanwhile. `send` may raise its
     * failure or answer it as `error`.
     */
    withRequestKey: async <Input extends object, Answer>(
      name: string,
      input: Input,
      send: (input: Input & { clientMutationId: string }) => Promise<Answer>,
    ): Promise<Answer> => {
      const request = stableDigest([name, input]);
      const key = store.getState().keys[request] ?? randomUUID();
      store.setState(({ keys }) => ({ keys: { ...keys, [request]: key } }));

      const release = () =>
        store.setState(({ keys }) => ({
          keys: Object.fromEntries(Object.entries(keys).filter(([, other]) => other !== key)),
        }));

      try {
        const answer = await send({ ...input, clientMutationId: key });
        const { error } = (answer ?? {}) as { error?: unknown };
        if (!error || isRefusal(error)) release();
        return answer;
      } catch (error) {
        if (isRefusal(error)) release();
        throw error;
      }
    },

    /** Whether this very request was sent before, and is still without an answer. */
    hasRequestKey: (name: string, input: object): boolean =>
      stableDigest([name, input]) in store.getState().keys,
  };
}

export const { withRequestKey, hasRequestKey } = keepRequestKeysIn(useRequestKeysStore);
