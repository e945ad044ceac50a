import { incomingLinks } from './incomingLinks';
import type { ExternalLinks } from './types';

const PAGE_SCHEMES = ['http:', 'https:'];
const HANDED_ON_SCHEMES = ['mailto:', 'tel:', 'sms:'];

const schemeOf = (url: string): string => {
  try {
    return new URL(url).protocol;
  } catch {
    return '';
  }
};

/**
 * Browser tests dispatch this event on the window to simulate an incoming link. Its `detail` is the
 * link.
 */
const INCOMING_LINK_EVENT = 'incoming-link';

export const externalLinks: ExternalLinks = {
  async openUrl(url) {
    const scheme = schemeOf(url);
    // Opens only known schemes, because a "javascript:" link could run code that has access to this
    // page.
    if (HANDED_ON_SCHEMES.includes(scheme)) window.location.assign(url);
    else if (!PAGE_SCHEMES.includes(scheme)) throw new Error('No app opens this kind of link');
    else {
      const opened = window.open(url, '_blank');
      if (!opened) throw new Error('The browser blocked the new window');
      opened.opener = null;
    }
  },
  getInitialUrl: async () => (window.location.pathname === '/' ? null : window.location.href),
  subscribe(listener) {
    const onEvent = (event: Event) => listener(String((event as CustomEvent<unknown>).detail));
    window.addEventListener(INCOMING_LINK_EVENT, onEvent);
    const remove = incomingLinks.subscribe(listener);
    return () => {
      window.removeEventListener(INCOMING_LINK_EVENT, onEvent);
      remove();
    };
  },
  openSettings: async () => {},
};
