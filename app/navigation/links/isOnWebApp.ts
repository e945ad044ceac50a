import { WEB_APP_HOSTS } from '~/config/linkHosts';
import { parseLink } from './parseLink';

/**
 * Android hands this app every link to those hosts, also to pages that it has no screen for, such as
 * the choice of a new password. Nobody but a browser can show them.
 */
export function isOnWebApp(url: string): boolean {
  const { protocol, host } = parseLink(url);
  return (
    protocol === 'https:' && WEB_APP_HOSTS.includes(host) && globalThis.location?.host !== host
  );
}
