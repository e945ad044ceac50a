import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import type { AuthBrowser } from './types';

let stopWaiting = (): void => undefined;

export const authBrowser = ignoreAfterLogout<AuthBrowser>({
  async open(url, returnUrl = null) {
    stopWaiting();
    // Opens the browser as part of the app, not as a separate recent app. Otherwise, it would stay
    // open when the user returns by the app's icon, and the next sign-in would only show the old
    // page.
    const result = await openAuthSessionAsync(url, returnUrl, { createTask: false });
    return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'cancel' };
  },
  waitForLateReturn(returnUrl) {
    stopWaiting();
    return new Promise((resolve) => {
      const subscription = Linking.addEventListener('url', ({ url }) => {
        if (!url.startsWith(returnUrl)) return;
        stopWaiting();
        resolve(url);
      });
      stopWaiting = () => subscription.remove();
    });
  },
});
