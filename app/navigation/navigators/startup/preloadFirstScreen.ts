import { getLaunchTab, setLaunchTab } from '~/navigation/helpers/launchTab';
import { Route } from '~/navigation/helpers/Route';
import { parseLink } from '~/navigation/links/parseLink';
import { externalLinks } from '~/platform/externalLinks/externalLinks';
import { getState_UNSAFE } from '~/state/store/getState_UNSAFE';
import { loadStore } from '~/state/store/loadStore';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../screenFor';
import { SignedInApp, SignedOutApp } from './rootScreens';

/** Returns the home tab that opens first, or undefined if nobody is signed in. */
async function findTab() {
  const [launchLink] = await Promise.all([externalLinks.getInitialUrl(), loadStore()]);
  if (!getState_UNSAFE()?.session.sessionId) return undefined;
  if (launchLink) setLaunchTab(parseLink(launchLink));
  return screenFor(getLaunchTab() ?? Route.Home_Dashboard);
}

function report(error: unknown): undefined {
  // Only logs the error. The screen's code loads again when the screen renders, and another failure
  // is shown there.
  logger.warn('The first screen could not be loaded ahead', { error });
}

function load() {
  const found = findTab();
  return {
    tab: found.then((tab) => tab?.preload()).catch(report),
    app: found
      .then((tab): Promise<unknown> => (tab ? SignedInApp : SignedOutApp).preload())
      .catch(report),
  };
}

let loading: ReturnType<typeof load> | undefined;

/** Loads the code of the first screen while the app is still starting. Never rejects. */
export const preloadFirstScreen = () => (loading ??= load());
