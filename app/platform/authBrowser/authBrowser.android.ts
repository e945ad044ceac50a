import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import type { AuthBrowser } from './types';

export const authBrowser: AuthBrowser = {
  async open(url, returnUrl = null, options = {}) {
    const result = await openAuthSessionAsync(url, returnUrl, options);
    return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'cancel' };
  },
  dismiss: () => dismissAuthSession(),
};
