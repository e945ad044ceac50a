import { PARTNER_JOIN_HOST, SITE_HOSTS, WEB_APP_HOSTS } from '~/config/linkHosts';

export enum LinkType {
  CSVFILE = 'CSVFILE',
  EXTERNAL = 'EXTERNAL',
  DEEPLINK = 'DEEPLINK',
  ARBOR_LINK = 'ARBOR_LINK',
}

const isOwnScheme = ({ href }: URL): boolean =>
  href.startsWith('velmormoney') || href.startsWith('carvolin');

/**
 * Returns whether a link leads to the host on which the app itself is open in a browser. Pages
 * under `/www/` belong to the website, not to the app.
 */
const isOwnOrigin = ({ host, pathname }: URL): boolean =>
  globalThis.location?.host === host && !pathname.startsWith('/www/');

/**
 * The schemes of links to phone numbers and email addresses. They are checked early, because links
 * without a host otherwise count as links of this app.
 */
const CONTACT_SCHEMES = ['tel:', 'mailto:'];

export function getLinkType(url: string, parsed: URL): LinkType {
  if (url.startsWith('file://') && url.endsWith('.csv')) return LinkType.CSVFILE;
  // Android passes files as `content:` links. They are always CSV files, because the app is
  // registered only for that type.
  if (parsed.protocol === 'content:') return LinkType.CSVFILE;
  if (CONTACT_SCHEMES.includes(parsed.protocol)) return LinkType.EXTERNAL;
  if (parsed.host === '' || isOwnScheme(parsed)) return LinkType.DEEPLINK;
  if (/filename=[^&]+\.csv/.test(url)) return LinkType.EXTERNAL;
  if (WEB_APP_HOSTS.includes(parsed.host) || isOwnOrigin(parsed)) return LinkType.DEEPLINK;
  if (SITE_HOSTS.includes(parsed.host) && parsed.pathname === '/activate') return LinkType.DEEPLINK;
  if (parsed.host === PARTNER_JOIN_HOST) return LinkType.ARBOR_LINK;
  return LinkType.EXTERNAL;
}
