import { number, object, record, string } from 'zod/mini';
import { keepRequestKeysIn, type RequestKeys } from '~/graphql/withRequestKey';
import { createStore } from '~/state/stores/createStore';

/**
 * Stored on the device and kept after a logout. Users who lose the connection often restart the app
 * or sign in again before another try.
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
