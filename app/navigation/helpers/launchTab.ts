import { Route } from './Route';

/**
 * Links that do nothing but open a home tab. If one of them launches the app, home starts directly
 * on this tab.
 */
const TABS = new Map([
  ['/dashboard/transactions', Route.Home_Transactions],
  ['/dashboard/grow', Route.Home_NetWorth],
]);

let launchTab: Route | undefined;
let isOpen = false;

/**
 * Returns the home tab that the launch link opens. If undefined, the app starts on the dashboard.
 */
export const getLaunchTab = (): Route | undefined => launchTab;

/**
 * Returns the tab on which home starts if a link launched the app. Also stores that this tab is
 * open, so that the link does not select it again later.
 */
export function openLaunchTab(): Route | undefined {
  isOpen = launchTab !== undefined;
  return launchTab;
}

export const isLaunchTabOpen = (): boolean => isOpen;

/**
 * Stores the home tab that a link opens, if any. In `velmormoney://dashboard/grow`, `dashboard` is
 * the host, so the path alone is not enough.
 */
export function setLaunchTab(link: Pick<URL, 'host' | 'pathname'> | undefined): void {
  const tab = link && (TABS.get(link.pathname) ?? TABS.get(`/${link.host}${link.pathname}`));
  isOpen &&= tab === launchTab;
  launchTab = tab;
}
