import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import {
  CLICK_TRACKING_HOSTS,
  PARTNER_JOIN_HOST,
  SITE_HOSTS,
  WEB_APP_HOSTS,
} from '~/config/linkHosts';
import { wasFollowed } from './followedLink';
import { KIT_WINDOW_RETURN_URL } from '../kitWindow/returnUrl';
import type { ExternalLinks } from './types';

/**
 * Returns whether the link is the return link of a page that `openKitWindow` has opened. The rest
 * of the app must not see such a link, because it may contain a bank's token.
 */
const isForKit = (url: string) => url.startsWith(KIT_WINDOW_RETURN_URL);

const OWN_HOSTS = [...WEB_APP_HOSTS, ...CLICK_TRACKING_HOSTS, PARTNER_JOIN_HOST];

/** Returns whether Android would open the address in this app instead of the browser. */
function leadsBackHere(url: string): boolean {
  try {
    const { protocol, host, pathname } = new URL(url);
    if (protocol !== 'https:') return false;
    return OWN_HOSTS.includes(host) || (SITE_HOSTS.includes(host) && pathname === '/activate');
  } catch {
    return false;
  }
}

export const externalLinks: ExternalLinks = {
  async openUrl(url) {
    if (leadsBackHere(url)) await openBrowserAsync(url, { createTask: false });
    else await Linking.openURL(url);
  },
  async getInitialUrl() {
    // Ignores the return link of a bank's page, because `getLaunchAnswer` reads it.
    const url = await Linking.getInitialURL();
    return url && !isForKit(url) && !(await wasFollowed(url)) ? url : null;
  },
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isForKit(url)) listener(url);
    });
    return () => subscription.remove();
  },
  openSettings: () => Linking.openSettings(),
};
