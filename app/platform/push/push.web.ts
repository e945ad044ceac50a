import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { getTestDevice } from '../testing/testDevice';
import type { Push, PushPermission } from './types';

// As on a phone, the answer stays when the app starts again.
const KEY = 'velmor-money-push-permission';

function read(): PushPermission {
  const unasked = getTestDevice().push?.permission ?? 'denied';
  try {
    return (localStorage.getItem(KEY) as PushPermission | null) ?? unasked;
  } catch {
    return unasked;
  }
}

/** No notification ever arrives in a browser: this only plays the device's part in the asking. */
export const push: Push = {
  checkPermission: async () => read(),
  async requestPermission() {
    const answer = getTestDevice().push?.answer ?? 'granted';
    try {
      localStorage.setItem(KEY, answer);
    } catch {
      // Then it is asked again next time.
    }
    return answer;
  },
  getDevicePushToken: async () => `browser-push-${deviceInfo.uniqueId}`,
  setPresentation() {},
  openNotificationSettings: async () => {},
  setBadgeCount: async () => {},
};
