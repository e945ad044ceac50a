import type { DeepLinkRoute } from './getDeepLinkRouteFromUrl';

export type DeepLinkAction = (link: DeepLinkRoute) => unknown;

export type DeepLinkActions = Record<string, DeepLinkAction>;
