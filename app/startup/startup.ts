import { closeMoreMenu } from '~/navigation/helpers/closeMoreMenu';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { getTestDevice } from '~/platform/testing/testDevice';
import { expectFirstRender } from '~/utilities/timing/firstRender';
import { addLogSink } from '~/utilities/logger/logger';
import { appInit } from './appInit';
import type { RootAppModule } from './createLazyAppComponent';
import { waitForFirstData } from './firstData';
import { basePhases, secondPhases, synchronousPhases } from './phases';
import { startupLog } from './startupLog';

startupLog.markPoint('initializeCore_end');

/**
 * Requests everything from the service again, such as the user's experiment variants, without
 * restarting the app.
 */
function askAnew(): void {
  const { clearCache } = require('~/state/clearCache') as typeof import('~/state/clearCache');
  const { setAppStarted } =
    require('~/state/slices/appState/setAppStarted') as typeof import('~/state/slices/appState/setAppStarted');
  clearCache();
  setAppStarted();
}

const keepState = (): (() => boolean) =>
  (require('~/state/keepState') as typeof import('~/state/keepState')).keepState();

getTestDevice().inspect?.({ navigationRefs, closeMoreMenu, addLogSink, askAnew, keepState });

/**
 * Waits until the app has processed the responses that arrived while it was busy. Does not wait for
 * later ones.
 */
const readArrivals = (): Promise<unknown> =>
  new Promise((resolve) => {
    requestIdleCallback(resolve, { timeout: 300 });
  });

void appInit(synchronousPhases, basePhases, secondPhases, async () => {
  const rootApp = require('~/App/RootApp') as RootAppModule;
  // Waits a moment for the data of the first screen. If it arrives in time, the screen renders only
  // once, without a skeleton.
  await waitForFirstData();
  await readArrivals();
  expectFirstRender();
  return rootApp;
});
