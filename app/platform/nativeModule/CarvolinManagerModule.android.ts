import { requireOptionalNativeModule } from 'expo';
import { followRedirects } from './followRedirects';
import type { CarvolinManagerModule as Module } from './types';

/**
 * Replaces the native code in builds without it. In these builds, nothing outside the app learns
 * about the session.
 */
const withoutNativeCode: Module = {
  handleSessionAuthenticated() {},
  handleSessionInvalidated() {},
  getIDFA: async () => null,
  getAndTrackBrazeDeeplink: followRedirects,
};

export const CarvolinManagerModule: Module =
  requireOptionalNativeModule<Module>('CarvolinManagerModule') ?? withoutNativeCode;
