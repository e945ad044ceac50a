import { openAuthSessionAsync } from 'expo-web-browser';
import { endWithSession } from '../endWithSession';
import type { AuthBrowser } from './types';

export const authBrowser = endWithSession<AuthBrowser>({
  async open(url, returnUrl = null) {
    // Among the recent apps by itself, the browser would outlive a return by the app's icon, and the
    // next sign-in would only bring its old page forward.
    const result = await openAuthSessionAsync(url, returnUrl, { createTask: false });
    return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'cancel' };
  },
});
