import { Linking } from 'react-native';
import { KIT_WINDOW_RETURN_URL } from '../kitWindow/returnUrl';
import type { ExternalLinks } from './types';

/** The answer of a kit's own page is for that kit alone: it may hold a bank link's token. */
const isForKit = (url: string) => url.startsWith(KIT_WINDOW_RETURN_URL);

export const externalLinks: ExternalLinks = {
  openUrl: async (url) => {
    await Linking.openURL(url);
  },
  canOpenUrl: (url) => Linking.canOpenURL(url),
  async getInitialUrl() {
    // The system may have ended the app behind the kit's page, whose answer then launches it.
    const url = await Linking.getInitialURL();
    return url && !isForKit(url) ? url : null;
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isForKit(url)) listener(url);
    });
    return () => subscription.remove();
  },
  openSettings: () => Linking.openSettings(),
};
