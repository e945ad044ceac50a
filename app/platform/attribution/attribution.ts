/*
 * Reports attribution events through an outbox unless the user has stopped tracking. The reporting
 * methods go through `send`, which waits for the stored choice before it passes an event on. That
 * choice is read once, at the first event, and then stays in `isStopped`.
 */
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { logger } from '~/utilities/logger/logger';
import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import type { Attribution } from './types';

const STOPPED_KEY = 'attribution-stopped';

const outbox = createOutbox(() => getEventsUrl('attribution'));
let isStopped: Promise<boolean> | null = null;
let isDataSharingLimited = false;

// Returns whether the user has turned off tracking. If storage fails, assumes that they have.
const readStopped = () =>
  keyValueStorage.getItem(STOPPED_KEY).then(
    (stored) => stored !== null,
    () => true,
  );

async function send(name: string, details: object): Promise<void> {
  // Builds the event before the `await`, so it keeps the time and the data-sharing flag of the
  // call even if the flag changes during the read.
  const event = { name, ...details, isDataSharingLimited, timestamp: Date.now() };
  // Keeps the promise rather than its result, so events sent during the first read share that
  // read. `stopAllTracking` may already have set it, and then storage isn't read.
  isStopped ??= readStopped();
  if (!(await isStopped)) outbox.send(event);
}

export const attribution: Attribution = {
  // Ignores the vendor's keys in the configuration, because the events go to the app's own event
  // service.
  start({ limitDataSharing, skAdNetworkEnabled, onDeviceMeasurement }) {
    // Must come before `send`, which copies the flag into the event immediately.
    isDataSharingLimited = limitDataSharing;
    void send('start', { skAdNetworkEnabled, onDeviceMeasurement });
  },
  eventWithArgs: (name, args) => void send(name, { args }),
  customRevenue: (name, currency, amount) => void send(name, { currency, amount }),
  setCustomUserId: (userId) => void send('setCustomUserId', { userId }),
  unsetCustomUserId: () => void send('unsetCustomUserId', {}),
  setDeviceCustomUserId: (userId) => void send('setDeviceCustomUserId', { userId }),
  setUninstallToken: (token) => void send('setUninstallToken', { token }),
  limitDataSharing(isLimited) {
    isDataSharingLimited = isLimited;
  },
  stopAllTracking() {
    // Takes effect before the write, so later events are dropped even if saving the choice fails.
    isStopped = Promise.resolve(true);
    keyValueStorage
      .setItem(STOPPED_KEY, 'true')
      .catch((error: unknown) => logger.error('Error keeping the tracking choice', { error }));
  },
};
