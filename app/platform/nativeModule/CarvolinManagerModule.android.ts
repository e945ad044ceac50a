import { requireOptionalNativeModule } from 'expo';
import { followRedirects } from './followRedirects';
import type { CarvolinManagerModule as Module } from './types';

/** Builds without the native code run too: then nothing outside the app learns of the session. */
const withoutNativeCode: Module = {
  handleSessionAuthenticated() {},
  handleSessionInvalidated() {},
  getIDFA: async () => null,
  getAndTrackBrazeDeeplink: followRedirects,
};

export const CarvolinManagerModule: Module =
  requireOptionalNativeModule<Module>('CarvolinManagerModule') ?? withoutNativeCode;
