import { Linking } from 'react-native';
import { KIT_WINDOW_RETURN_URL } from '../kitWindow/returnUrl';
import type { ExternalLinks } from './types';

export const externalLinks: ExternalLinks = {
  openUrl: async (url) => {
    await Linking.openURL(url);
  },
  canOpenUrl: (url) => Linking.canOpenURL(url),
  getInitialUrl: async () => (await Linking.getInitialURL()) ?? null,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // The answer of a kit's own page is for that kit alone.
      if (!url.startsWith(KIT_WINDOW_RETURN_URL)) listener(url);
    });
    return () => subscription.remove();
  },
  openSettings: () => Linking.openSettings(),
};
