/*
 * Gives tests a device in the light scheme and a navigation bar that renders nothing.
 */
import { createFake } from '../testing/createFake';
import type { SystemBars } from './types';

export const systemBars = createFake<SystemBars>(() => ({
  NavigationBar: () => null,
  setColorScheme() {},
  getDeviceScheme: () => 'light',
  useDeviceScheme: () => 'light',
}));
