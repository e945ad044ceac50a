import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { getTestDevice } from '../testing/testDevice';
import type { Push, PushPermission } from './types';

// Stores the simulated permission for notifications, so that it survives a restart of the app, as
// on a phone.
const KEY = 'velmor-money-push-permission';

function read(): PushPermission {
  const unasked = getTestDevice().push?.permission ?? 'denied';
  try {
    return (localStorage.getItem(KEY) as PushPermission | null) ?? unasked;
  } catch {
    return unasked;
  }
}

/**
 * Simulates only the permission for notifications. Notifications themselves never arrive in a
 * browser.
 */
export const push: Push = {
  checkPermission: async () => read(),
  async requestPermission() {
    const answer = getTestDevice().push?.answer ?? 'granted';
    try {
      localStorage.setItem(KEY, answer);
    } catch {
      // If storage is blocked, the answer is lost, so the app asks for permission again later.
    }
    return answer;
  },
  getDevicePushToken: async () => `browser-push-${deviceInfo.uniqueId}`,
  setPresentation() {},
  openNotificationSettings: async () => {},
  setBadgeCount: async () => {},
};
