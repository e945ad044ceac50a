/*
 * Switches the home area to a tab and, where the `mode` parameter names one, to a tab nested
 * inside it. The two maps translate modes into routes, and the exported helpers read them.
 * `jumpToHomeScreen` first goes to the home tab through `navigate`, then dispatches the inner
 * route straight to the nested navigator's ref. That order matters, since the inner tab belongs to
 * the screen opened first.
 */
import { CommonActions } from '@react-navigation/native';
import { canNavigateIfScrambled } from './canNavigateIfScrambled';
import { closeMoreMenu } from './closeMoreMenu';
import { maybeGetRefValue } from './maybeGetRefValue';
import { navigate } from './navigate';
import { Route } from './Route';
import { paramsOf, type ParamsArgument } from './RouteParams';

interface ModeParams {
  mode?: string;
}

const NET_WORTH_TABS = new Map([
  ['summary', Route.Grow_Summary],
  ['assets', Route.Grow_Assets],
  ['debt', Route.Grow_Debt],
]);

const RECURRING_TABS = new Map([
  ['upcoming', Route.Recurring_Upcoming],
  ['all', Route.Recurring_All],
]);

export const isNetWorthTabRoute = (route: Route, params?: ModeParams): boolean =>
  route === Route.Home_NetWorth && NET_WORTH_TABS.has(params?.mode ?? '');

/**
 * A missing or unknown mode falls back to the summary: `debt` gives `Grow_Debt`, `undefined` gives
 * `Grow_Summary`.
 */
export const getNetWorthTabRouteFromMode = (mode?: string): Route =>
  NET_WORTH_TABS.get(mode ?? '') ?? Route.Grow_Summary;

export const isRecurringTabRoute = (route: Route, params?: ModeParams): boolean =>
  route === Route.Home_Recurring && RECURRING_TABS.has(params?.mode ?? '');

export const getRecurringTabRouteFromMode = (mode?: string): Route =>
  RECURRING_TABS.get(mode ?? '') ?? Route.Recurring_Upcoming;

/** Switches to a home tab. If the parameters name one of its inner tabs, selects that one, too. */
export async function jumpToHomeScreen<R extends Route>(
  route: R,
  ...args: ParamsArgument<R>
): Promise<void> {
  // `navigate` makes the same check, but without this one a refused route would still close the
  // menu and switch the inner tab.
  if (!canNavigateIfScrambled(route)) return;
  // Closes the “More” menu, which would cover the tab. It may be open when a link arrives.
  closeMoreMenu();
  await navigate(route, ...args);
  const params: ModeParams | undefined = paramsOf(args);
  if (isNetWorthTabRoute(route, params)) {
    const name = getNetWorthTabRouteFromMode(params?.mode);
    // If the ref holds null, the inner selection is skipped and only the home tab changes.
    maybeGetRefValue('netWorthTab')?.dispatch(CommonActions.navigate(name));
  } else if (isRecurringTabRoute(route, params)) {
    const name = getRecurringTabRouteFromMode(params?.mode);
    maybeGetRefValue('recurringTab')?.dispatch(CommonActions.navigate(name));
  }
}
