import { requireOptionalNativeModule } from 'expo';
import { followRedirects } from './followRedirects';
import type { CarvolinManagerModule as Module } from './types';

/**
 * Replaces the app's native module in builds that do not contain it. The two session methods do
 * nothing, because no native code needs the session.
 */
const withoutNativeCode: Module = {
  handleSessionAuthenticated() {},
  handleSessionInvalidated() {},
  getIDFA: async () => null,
  getAndTrackBrazeDeeplink: followRedirects,
};

export const CarvolinManagerModule: Module =
  requireOptionalNativeModule<Module>('CarvolinManagerModule') ?? withoutNativeCode;
