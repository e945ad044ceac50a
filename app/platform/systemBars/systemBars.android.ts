import { NavigationBar } from 'expo-navigation-bar';
import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import type { SystemBars } from './types';

/** By then the system has told of a device whose scheme isn't the one that the app had. */
const TOLD_WITHIN_MS = 500;

// While the app has a scheme of its own, the system tells that one for the device's.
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
    // Nobody tells of a device that took the app's own scheme in the meantime.
    if (!isOwn) setTimeout(readDevice, TOLD_WITHIN_MS);
  },
  getDeviceScheme,
  useDeviceScheme: () => useSyncExternalStore(subscribe, getDeviceScheme),
};
