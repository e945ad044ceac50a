import { getSessionClient } from '~/graphql/getSessionClient';
import { preloadFirstScreen } from '~/navigation/navigators/startup/preloadFirstScreen';
import { setAppStarted } from '~/state/slices/appState/setAppStarted';
import { getStore } from '~/state/store/getStore';
import { loading as ssoLoading } from './sso';

async function start(): Promise<void> {
  await ssoLoading;
  // The client that the screens will have: what is asked for from here on is in its cache for them.
  getSessionClient(getStore().getState().session, false);
  const { tab, app } = preloadFirstScreen();
  // The answer is under way while the code of the rest is made ready.
  const requested = tab.then((screen) => screen?.requestData?.());
  setAppStarted();
  await Promise.all([requested, app]);
}

export const loading = start();
