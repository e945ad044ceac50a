import { NavigationBar } from 'expo-navigation-bar';
import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import type { SystemBars } from './types';

/**
 * The time that Android needs to report the device's color scheme after the app has given up its
 * own.
 */
const REPORT_DELAY_MS = 500;

// Whether the app overrides the device's color scheme. Android then reports the app's scheme, so
// `deviceScheme` is not updated.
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
    // Reads the device's scheme explicitly, because Android reports no change if the app's own
    // scheme was the same.
    if (!isOwn) setTimeout(readDevice, REPORT_DELAY_MS);
  },
  getDeviceScheme,
  useDeviceScheme: () => useSyncExternalStore(subscribe, getDeviceScheme),
};
