import type { LinkQuery } from './parseLink';

export interface DeepLinkRoute {
  /** The template that matched: the key of the link's action. */
  route: string;
  params: Record<string, string>;
  query: LinkQuery;
  fullUrl: string;
  /** The app was launched by it, on the tab that it names. */
  isOpen?: boolean;
}

export type DeepLinkAction = (link: DeepLinkRoute) => unknown;

export type DeepLinkActions = Record<string, DeepLinkAction>;
