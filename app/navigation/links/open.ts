import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import type { Route } from '~/navigation/helpers/Route';
import type { ParamsArgument } from '~/navigation/helpers/RouteParams';
import { checkIfWidgetDeepLinkAndSendSegmentEventIfValid } from '~/navigation/helpers/widgets/checkIfWidgetDeepLink';
import type { DeepLinkAction } from './DeepLinkAction';

/** Opens a home tab, unless it is already open because the link launched the app. */
export const tab =
  <R extends Route>(route: R, ...params: ParamsArgument<R>): DeepLinkAction =>
  ({ isOpen }) =>
    isOpen || jumpToHomeScreen(route, ...params);

export const stack =
  <R extends Route>(route: R, ...params: ParamsArgument<R>): DeepLinkAction =>
  () =>
    navigateHomeStack(route, ...params);

export const modal =
  <R extends Route>(route: R, ...params: ParamsArgument<R>): DeepLinkAction =>
  () =>
    openModal(route, ...params);

/** Tracks the tap if the link comes from a home-screen widget, then runs `next`. */
export const fromWidget =
  (deepLinkScreenName: string, next: DeepLinkAction): DeepLinkAction =>
  (link) => {
    const { query: params, route: deepLink } = link;
    checkIfWidgetDeepLinkAndSendSegmentEventIfValid({ params, deepLink, deepLinkScreenName });
    return next(link);
  };
