import { WEB_APP_HOSTS } from '~/config/linkHosts';
import { parseLink } from './parseLink';

/**
 * Returns whether a link leads to the web app. Android also passes such links to this app. Some of
 * their pages exist only in the web app, such as the one for a new password.
 */
export function isOnWebApp(url: string): boolean {
  const { protocol, host } = parseLink(url);
  return (
    protocol === 'https:' && WEB_APP_HOSTS.includes(host) && globalThis.location?.host !== host
  );
}
