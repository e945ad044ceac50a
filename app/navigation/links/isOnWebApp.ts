import { WEB_APP_HOSTS } from '~/config/linkHosts';
import { parseLink } from './parseLink';

/**
 * Returns whether a link leads to the web app. Such a link opens in the browser if this app does
 * not have the page.
 */
export function isOnWebApp(url: string): boolean {
  const { protocol, host } = parseLink(url);
  return (
    protocol === 'https:' && WEB_APP_HOSTS.includes(host) && globalThis.location?.host !== host
  );
}
