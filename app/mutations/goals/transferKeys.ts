import { number, object, record, string } from 'zod/mini';
import { keepRequestKeysIn, type RequestKeys } from '~/graphql/withRequestKey';
import { createStore } from '~/state/stores/createStore';

/**
 * The request keys of savings transfers, kept on the device even after a logout. Otherwise, a user
 * who repeats a transfer after a restart or another sign-in could move the money twice.
 */
const useTransferKeysStore = createStore<RequestKeys>(
  {
    id: 'savingsTransferKeys',
    persistToDeviceStorage: true,
    resetOnLogout: false,
    schema: { keys: record(string(), object({ id: string(), sentAt: number() })) },
    redactFromLogging: ['keys'],
  },
  () => ({ keys: {} }),
);

export const transferKeys = keepRequestKeysIn(useTransferKeysStore);

/**
 * Waits until the stored keys have been read. Before that, a repeated transfer would look like a
 * new one.
 */
export async function readTransferKeys(): Promise<void> {
  const { hasHydrated, onFinishHydration } = useTransferKeysStore.persist;
  if (!hasHydrated()) await new Promise((resolve) => onFinishHydration(resolve));
}
