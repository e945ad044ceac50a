import type { LinkQuery } from './parseLink';

export interface DeepLinkRoute {
  /** The template that matches the link. It is also the key of the link's action. */
  route: string;
  params: Record<string, string>;
  query: LinkQuery;
  fullUrl: string;
  /** Whether the link launched the app, which therefore already shows the link's home tab. */
  isOpen?: boolean;
}

export type DeepLinkAction = (link: DeepLinkRoute) => unknown;

export type DeepLinkActions = Record<string, DeepLinkAction>;
