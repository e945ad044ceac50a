import { Route } from './Route';

/** Links that do nothing but open a home tab. */
const TABS = new Map([
  ['/dashboard/transactions', Route.Home_Transactions],
  ['/dashboard/grow', Route.Home_NetWorth],
]);

let launchTab: Route | undefined;
let isOpen = false;

/** The tab to which the link behind this launch leads, until the link has been followed. */
export const getLaunchTab = (): Route | undefined => launchTab;

/** Home opens on it: who has left it by the time that the link is followed isn't brought back. */
export function openLaunchTab(): Route | undefined {
  isOpen = launchTab !== undefined;
  return launchTab;
}

export const isLaunchTabOpen = (): boolean => isOpen;

/** In links of the app's own scheme the first part of the path stands where others have the host. */
export function setLaunchTab(link: Pick<URL, 'host' | 'pathname'> | undefined): void {
  const tab = link && (TABS.get(link.pathname) ?? TABS.get(`/${link.host}${link.pathname}`));
  isOpen &&= tab === launchTab;
  launchTab = tab;
}
