/*
 * Describes a fixed high-end Android phone, so that code under test gets the same answers on every
 * machine.
 */
import { createFake } from '../testing/createFake';
import type { DeviceInfo } from './types';

export const deviceInfo = createFake<DeviceInfo>(() => ({
  platform: 'android',
  isIPad: false,
  isIPhone: false,
  isEmulator: false,
  uniqueId: 'test-device',
  manufacturer: 'Acme',
  modelName: 'Acme One',
  systemVersion: '16',
  apiLevel: 36,
  securityPatch: '2026-12-01',
  deviceClass: 'high',
  appVersion: '1.0.0',
  buildNumber: '1',
  getNavigationMode: async () => 'gesture',
  // Resolves at once with half a second.
  getTimeSinceStartup: async () => 500,
}));
