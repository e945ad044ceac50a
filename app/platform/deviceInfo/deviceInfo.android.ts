import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { classifyMemory } from './classifyMemory';
import type { DeviceInfo } from './types';

const UNKNOWN = 'unknown';

/** A navigation bar with buttons has at least this height, in dp. A lower bar is for gestures. */
const LOWEST_BUTTONS = 36;

// Contains the time at which the app started. React Native adds this field to `performance`, but
// TypeScript's types lack it.
const startupTiming = (performance as { rnStartupTiming?: { startTime?: number } }).rnStartupTiming;

export const deviceInfo: DeviceInfo = {
  platform: 'android',
  isIPad: false,
  isIPhone: false,
  isEmulator: !Device.isDevice,
  uniqueId: Application.getAndroidId() || UNKNOWN,
  manufacturer: Device.manufacturer ?? UNKNOWN,
  modelName: Device.modelName ?? UNKNOWN,
  systemVersion: Device.osVersion ?? UNKNOWN,
  apiLevel: Device.platformApiLevel ?? 0,
  // The installed packages do not provide the date of the security patches.
  securityPatch: UNKNOWN,
  deviceClass: classifyMemory(Device.totalMemory),
  appVersion: Application.nativeApplicationVersion ?? UNKNOWN,
  buildNumber: Application.nativeBuildVersion ?? UNKNOWN,
  async getNavigationMode() {
    const height = initialWindowMetrics?.insets.bottom;
    if (!height) throw new Error('The navigation bar has no height');
    return height < LOWEST_BUTTONS ? 'gesture' : 'buttons';
  },
  getTimeSinceStartup: async () => performance.now() - (startupTiming?.startTime ?? 0),
};
