import type { CombinedError } from '@urql/core';
import { randomUUID } from 'expo-crypto';
import { createStore } from '~/state/stores/createStore';
import { stableDigest } from '~/utilities/digest/stableDigest';

// In memory only: an input may hold numbers that could be found from their digest by trying.
const useRequestKeysStore = createStore<{ keys: Record<string, string> }>(
  { id: 'requestKeys', persistToDeviceStorage: false, redactFromLogging: ['keys'] },
  () => ({ keys: {} }),
);

/** A lost answer or a failure inside the service leaves open whether the change was made. */
export function isRefusal(error: unknown): boolean {
  const { networkError, graphQLErrors = [] } = (error ?? {}) as Partial<CombinedError>;
  const code = graphQLErrors[0]?.extensions?.code;
  return !networkError && typeof code === 'string' && code !== 'INTERNAL_SERVER_ERROR';
}

/**
 * Sends `input` with a `clientMutationId` that stays the same for the same request until the
 * service has said yes or no, also when the screen closes meanwhile. `send` may raise its failure
 * or answer it as `error`.
 */
export async function withRequestKey<Input extends object, Answer>(
  name: string,
  input: Input,
  send: (input: Input & { clientMutationId: string }) => Promise<Answer>,
): Promise<Answer> {
  const request = stableDigest([name, input]);
  const key = useRequestKeysStore.getState().keys[request] ?? randomUUID();
  useRequestKeysStore.setState(({ keys }) => ({ keys: { ...keys, [request]: key } }));

  const release = () =>
    useRequestKeysStore.setState(({ keys }) => ({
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
}

/** Whether this very request was sent before, and is still without an answer. */
export const hasRequestKey = (name: string, input: object): boolean =>
  stableDigest([name, input]) in useRequestKeysStore.getState().keys;
