import { getLaunchTab, setLaunchTab } from '~/navigation/helpers/launchTab';
import { Route } from '~/navigation/helpers/Route';
import { parseLink } from '~/navigation/links/parseLink';
import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { loadStore } from '~/state/store/loadStore';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../screenFor';
import type { ScreenComponent } from '../screenTypes';
import { SignedInApp, SignedOutApp } from './rootScreens';

async function preload(): Promise<ScreenComponent> {
  const [launchLink] = await Promise.all([externalLinks.getInitialUrl(), loadStore()]);
  if (!getState_UNSAFE()?.session.sessionId) return SignedOutApp.preload();
  if (launchLink) setLaunchTab(parseLink(launchLink));
  const [tab] = await Promise.all([
    screenFor(getLaunchTab() ?? Route.Home_Dashboard).preload(),
    SignedInApp.preload(),
  ]);
  return tab;
}

let loading: Promise<ScreenComponent | undefined> | undefined;

/** Brings the code of what opens first while the rest of start-up goes on; never fails. */
export const preloadFirstScreen = (): Promise<ScreenComponent | undefined> =>
  (loading ??= preload().catch((error: unknown) => {
    // Its first drawing asks for the code again, and tells the user when that fails too.
    logger.warn('The first screen could not be loaded ahead', { error });
    return undefined;
  }));
