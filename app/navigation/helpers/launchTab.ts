import { Route } from './Route';

/** Links that only open a home tab. */
const TABS = new Map([
  ['/dashboard/transactions', Route.Home_Transactions],
  ['/dashboard/grow', Route.Home_NetWorth],
]);

let launchTab: Route | undefined;
let isOpen = false;

/** Returns the home tab of the link that launched the app, until that link has been followed. */
export const getLaunchTab = (): Route | undefined => launchTab;

/**
 * Returns the tab with which home should start, if a link launched the app. Stores that the tab is
 * already open. Otherwise, the link would select the tab again later, when the user may have left
 * it.
 */
export function openLaunchTab(): Route | undefined {
  isOpen = launchTab !== undefined;
  return launchTab;
}

export const isLaunchTabOpen = (): boolean => isOpen;

/**
 * Stores the home tab that a link opens, if any. In links of the app's own scheme, the URL's host
 * is the first part of the path.
 */
export function setLaunchTab(link: Pick<URL, 'host' | 'pathname'> | undefined): void {
  const tab = link && (TABS.get(link.pathname) ?? TABS.get(`/${link.host}${link.pathname}`));
  isOpen &&= tab === launchTab;
  launchTab = tab;
}
