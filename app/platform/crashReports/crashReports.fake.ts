/*
 * Gives tests crash reports that do nothing: calls are ignored, and `wrap` returns its component
 * unchanged.
 */
import { createFake } from '../testing/createFake';
import type { CrashReports } from './types';

export const crashReports = createFake<CrashReports>(() => ({
  start() {},
  setUser() {},
  setTag() {},
  addBreadcrumb() {},
  captureException() {},
  captureMessage() {},
  nativeCrash() {},
  wrap: (Root) => Root,
}));
