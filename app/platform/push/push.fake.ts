/*
 * Replaces the push SDK in tests. Permission is granted from the start, until a test scripts
 * another answer.
 */
import { createFake } from '../testing/createFake';
import type { Push } from './types';

export const push = createFake<Push>(() => ({
  checkPermission: async () => 'granted',
  requestPermission: async () => 'granted',
  getDevicePushToken: async () => 'test-push-token',
  setPresentation() {},
  openNotificationSettings: async () => {},
  setBadgeCount: async () => {},
}));
