import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { endWithSession } from '../endWithSession';
import type { AuthBrowser } from './types';

let stopWaiting = (): void => undefined;

export const authBrowser = endWithSession<AuthBrowser>({
  async open(url, returnUrl = null) {
    stopWaiting();
    // Among the recent apps by itself, the browser would outlive a return by the app's icon, and the
    // next sign-in would only bring its old page forward.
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
