import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { ignoreAfterLogout } from '../ignoreAfterLogout';
import type { AuthBrowser } from './types';

let stopWaiting = (): void => undefined;

export const authBrowser = ignoreAfterLogout<AuthBrowser>({
  async open(url, returnUrl = null) {
    stopWaiting();
    // `createTask: false` makes the browser part of the app. A separate browser would stay open and
    // show the old page at the next sign-in.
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
