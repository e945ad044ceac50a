import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { classifyMemory } from './classifyMemory';
import type { DeviceInfo } from './types';

const UNKNOWN = 'unknown';

// React Native keeps it on the clock of `performance`; the browser's types don't know it.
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
  // The kit doesn't tell it.
  securityPatch: UNKNOWN,
  deviceClass: classifyMemory(Device.totalMemory),
  appVersion: Application.nativeApplicationVersion ?? UNKNOWN,
  buildNumber: Application.nativeBuildVersion ?? UNKNOWN,
  getTimeSinceStartup: async () => performance.now() - (startupTiming?.startTime ?? 0),
};
