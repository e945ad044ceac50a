import { PARTNER_JOIN_HOST, SITE_HOSTS, WEB_APP_HOSTS } from '~/config/linkHosts';

export enum LinkType {
  CSVFILE = 'CSVFILE',
  EXTERNAL = 'EXTERNAL',
  DEEPLINK = 'DEEPLINK',
  ARBOR_LINK = 'ARBOR_LINK',
}

const isOwnScheme = ({ href }: URL): boolean =>
  href.startsWith('velmormoney') || href.startsWith('carvolin');

/** In the browser the app's own origin is one of its web-app hosts, but for the site that it also serves. */
const isOwnOrigin = ({ host, pathname }: URL): boolean =>
  globalThis.location?.host === host && !pathname.startsWith('/www/');

/** They have no host either, and belong to the phone and the mail app. */
const CONTACT_SCHEMES = ['tel:', 'mailto:'];

export function getLinkType(url: string, parsed: URL): LinkType {
  if (url.startsWith('file://') && url.endsWith('.csv')) return LinkType.CSVFILE;
  // Android names a file by its provider, and hands this app nothing but CSV files.
  if (parsed.protocol === 'content:') return LinkType.CSVFILE;
  if (CONTACT_SCHEMES.includes(parsed.protocol)) return LinkType.EXTERNAL;
  if (parsed.host === '' || isOwnScheme(parsed)) return LinkType.DEEPLINK;
  if (/filename=[^&]+\.csv/.test(url)) return LinkType.EXTERNAL;
  if (WEB_APP_HOSTS.includes(parsed.host) || isOwnOrigin(parsed)) return LinkType.DEEPLINK;
  if (SITE_HOSTS.includes(parsed.host) && parsed.pathname === '/activate') return LinkType.DEEPLINK;
  if (parsed.host === PARTNER_JOIN_HOST) return LinkType.ARBOR_LINK;
  return LinkType.EXTERNAL;
}
