import { number, object, record, string } from 'zod/mini';
import { keepRequestKeysIn, type RequestKeys } from '~/graphql/withRequestKey';
import { createStore } from '~/state/stores/createStore';

/**
 * On the device, and after a log-out too: whoever loses the connection often restarts the app or
 * signs in anew before trying again.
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

/** Reading begins at this module's first use. Until it has ended, every transfer looks new. */
export async function readTransferKeys(): Promise<void> {
  const { hasHydrated, onFinishHydration } = useTransferKeysStore.persist;
  if (!hasHydrated()) await new Promise((resolve) => onFinishHydration(resolve));
}
