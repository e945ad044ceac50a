import { getSessionClient } from '~/graphql/getSessionClient';
import { preloadFirstScreen } from '~/navigation/navigators/startup/preloadFirstScreen';
import { setAppStarted } from '~/state/slices/appState/setAppStarted';
import { getStore } from '~/state/store/getStore';
import { sleep } from '~/utilities/timing/sleep';
import { loading as ssoLoading } from './sso';

/** A skeleton that gives way so soon costs more time to draw than it fills. */
const PATIENCE_MS = 150;

async function start(): Promise<void> {
  await ssoLoading;
  // The client that the screens will have: what is asked for from here on is in its cache for them.
  getSessionClient(getStore().getState().session, false);
  const { tab, app } = preloadFirstScreen();
  // The answer is under way while the code of the rest is made ready.
  const requested = tab.then((screen) =>
    Promise.race([screen?.requestData?.(), sleep(PATIENCE_MS)]),
  );
  setAppStarted();
  await Promise.all([requested, app]);
}

export const loading = start();
