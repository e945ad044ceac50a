/*
 * Replaces attribution in tests with methods that by default do nothing, so no event is sent and
 * no choice is stored.
 */
import { createFake } from '../testing/createFake';
import type { Attribution } from './types';

export const attribution = createFake<Attribution>(() => ({
  start() {},
  eventWithArgs() {},
  customRevenue() {},
  setCustomUserId() {},
  unsetCustomUserId() {},
  setDeviceCustomUserId() {},
  setUninstallToken() {},
  limitDataSharing() {},
  stopAllTracking() {},
}));
