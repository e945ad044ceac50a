/*
 * Passes analytics events to an outbox, each with the time of the call and the user ID last given
 * to `setUserId`, or null before that.
 */
import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import type { AppAnalytics } from './types';

const outbox = createOutbox(() => getEventsUrl('app-analytics'));
let userId: string | null = null;

export const appAnalytics: AppAnalytics = {
  logEvent: async (name, parameters) =>
    outbox.send({ name, parameters, userId, timestamp: Date.now() }),
  setUserId: async (newUserId) => {
    userId = newUserId;
  },
  initiateOnDeviceConversionMeasurement: async () => {},
};
