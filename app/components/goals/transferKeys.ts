import { record, string } from 'zod/mini';
import { keepRequestKeysIn, type RequestKeys } from '~/graphql/withRequestKey';
import { createStore } from '~/state/stores/createStore';

/** On the device: whoever loses the connection often restarts the app before trying again. */
export const transferKeys = keepRequestKeysIn(
  createStore<RequestKeys>(
    {
      id: 'savingsTransferKeys',
      persistToDeviceStorage: true,
      schema: { keys: record(string(), string()) },
      redactFromLogging: ['keys'],
    },
    () => ({ keys: {} }),
  ),
);
