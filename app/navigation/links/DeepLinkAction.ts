import type { LinkQuery } from './parseLink';

export interface DeepLinkRoute {
  /**
   * The key in `deepLinkActions` that matches the link, such as `/support/chat/:conversationId`.
   */
  route: string;
  params: Record<string, string>;
  query: LinkQuery;
  fullUrl: string;
  /** If true, the link's home tab is already open, because the link launched the app. */
  isOpen?: boolean;
}

export type DeepLinkAction = (link: DeepLinkRoute) => unknown;

export type DeepLinkActions = Record<string, DeepLinkAction>;
