/*
 * Reads the scheme through React Native and ignores `setColorScheme`, so nothing here overrides
 * it.
 */
import { Appearance, useColorScheme } from 'react-native';
import type { SystemBars } from './types';

export const systemBars: SystemBars = {
  NavigationBar: () => null,
  setColorScheme() {},
  getDeviceScheme: Appearance.getColorScheme,
  useDeviceScheme: useColorScheme,
};
