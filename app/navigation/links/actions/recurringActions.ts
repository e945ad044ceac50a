/*
 * Maps the links about recurring payments to the recurring tab, to screens on top of it and to
 * single subscriptions or services. The payday view links change the stored setting before they
 * open the tab, so the tab appears with the right view.
 */
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { setPaydayView } from '~/state/stores/paydayView/paydayView';
import { Route } from '~/navigation/helpers/Route';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { dismiss } from '~/state/dismissibles/dismiss';
import { getSubscriptionNodeIdFromId } from './getSubscriptionNodeIdFromId';
import { refreshWidget } from './refreshWidget';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { fromWidget, modal } from '../open';
import { getText, parseIntegerValue } from '../readQuery';

const openUpcoming = () => jumpToHomeScreen(Route.Home_Recurring, { mode: 'upcoming' });

const openList: DeepLinkAction = ({ query }) =>
  jumpToHomeScreen(Route.Home_Recurring, { mode: 'all', initialSort: getText(query, 'sort') });

/**
 * `true` selects the payday view and `false` the seven-day view; both end on the upcoming list.
 */
const showPaydayView = (isShown: boolean): DeepLinkAction =>
  fromWidget(Route.Home_Recurring, () => {
    setPaydayView(isShown);
    return openUpcoming();
  });

/**
 * The plain recurring link checks `tab` as well, so the list opens whichever of the two templates
 * matches.
 */
export const recurringActions: DeepLinkActions = {
  '/dashboard/subscription/:subscriptionId': ({ params }) => {
    const id = parseIntegerValue(params.subscriptionId);
    // An id that isn't an integer, as in '/dashboard/subscription/abc', opens nothing.
    if (id === null) return undefined;
    return navigateHomeStack(Route.HomeStack_Subscription, {
      title: null,
      subscriptionId: getSubscriptionNodeIdFromId(id),
    });
  },
  '/dashboard/service/:serviceId': ({ params: { serviceId } }) =>
    serviceId
      ? navigateHomeStack(Route.HomeStack_ServiceTransactionsList, { serviceId })
      : undefined,
  '/dashboard/recurring/calendar': async () => {
    // Waits for the tab, so that the calendar opens on top of it.
    await openUpcoming();
    await navigateHomeStack(Route.HomeStack_RecurringCalendar);
  },
  '/dashboard/recurring/paydayView/allowMultipleChecking': fromWidget(Route.Home_Recurring, () => {
    dismiss('paydayViewIntroModal');
    setPaydayView(true);
    // The headers must be in place before `refreshWidget` resets the timeline.
    CarvolinManager.setWidgetConfig(getCarvolinHttpHeaders());
    // `void` starts the navigation without waiting, so the refresh doesn't depend on its end.
    void openUpcoming();
    refreshWidget();
  }),
  '/dashboard/recurring/paydayView': showPaydayView(true),
  '/dashboard/recurring/sevenDayView': showPaydayView(false),
  '/dashboard/recurring?tab=list': openList,
  '/dashboard/recurring': (link) => (link.query.tab === 'list' ? openList(link) : openUpcoming()),
  '/link/track-free-trial': modal(Route.AppModal_AddFreeTrial),
};
