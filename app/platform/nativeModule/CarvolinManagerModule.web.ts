/*
 * Supplies the native module's functions in a browser, where the session calls do nothing and
 * tracked links are resolved with an ordinary request.
 */
import { getTestDevice } from '../testing/testDevice';
import { followRedirects } from './followRedirects';
import type { CarvolinManagerModule as Module } from './types';

export const CarvolinManagerModule: Module = {
  handleSessionAuthenticated() {},
  handleSessionInvalidated() {},
  getIDFA: async () => getTestDevice().advertisingId ?? null,
  getAndTrackBrazeDeeplink: followRedirects,
};
