import { NavigationBar } from 'expo-navigation-bar';
import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import type { SystemBars } from './types';

/**
 * After the app stops overriding the color scheme, Android needs this long to report the device's
 * scheme.
 */
const REPORT_DELAY_MS = 500;

// Whether the app overrides the device's color scheme. While it does, `deviceScheme` is not
// updated, because Android reports the app's scheme instead.
let isOwn = false;
let deviceScheme = Appearance.getColorScheme();
const listeners = new Set<() => void>();

function readDevice(): void {
  if (isOwn) return;
  deviceScheme = Appearance.getColorScheme();
  for (const listener of listeners) listener();
}
Appearance.addChangeListener(readDevice);

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const getDeviceScheme = () => deviceScheme;

export const systemBars: SystemBars = {
  NavigationBar,
  setColorScheme(scheme) {
    isOwn = scheme !== 'auto';
    Appearance.setColorScheme(scheme);
    // Reads the device's scheme here, because Android reports no change if the app already used the
    // same scheme.
    if (!isOwn) setTimeout(readDevice, REPORT_DELAY_MS);
  },
  getDeviceScheme,
  useDeviceScheme: () => useSyncExternalStore(subscribe, getDeviceScheme),
};
