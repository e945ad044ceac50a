import Constants from 'expo-constants';
import type { DeviceInfo } from './types';

const ID_KEY = 'velmor-money-device-id';

/**
 * Returns the id that this browser keeps. Uses `localStorage` directly, because request headers
 * need the id before anything else has loaded.
 */
function getUniqueId(): string {
  const fresh = () => `browser-${Math.random().toString(36).slice(2)}${Date.now().toString(36)}`;
  try {
    const stored = localStorage.getItem(ID_KEY);
    if (stored) return stored;
    const id = fresh();
    localStorage.setItem(ID_KEY, id);
    return id;
  } catch {
    return fresh();
  }
}

export const deviceInfo: DeviceInfo = {
  platform: 'android',
  isIPad: false,
  isIPhone: false,
  isEmulator: true,
  uniqueId: getUniqueId(),
  manufacturer: 'Browser',
  modelName: 'Browser',
  systemVersion: 'unknown',
  // The API level of a current Android phone, so that the browser shows the same screens.
  apiLevel: 36,
  securityPatch: 'unknown',
  deviceClass: 'high',
  appVersion: Constants.expoConfig?.version ?? 'unknown',
  buildNumber: 'web',
  getNavigationMode: () => Promise.reject(new Error('A browser has no navigation bar')),
  getTimeSinceStartup: async () => performance.now(),
};
