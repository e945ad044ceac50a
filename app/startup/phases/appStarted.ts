import { getSessionClient } from '~/graphql/getSessionClient';
import { preloadFirstScreen } from '~/navigation/navigators/startup/preloadFirstScreen';
import { setAppStarted } from '~/state/slices/appState/setAppStarted';
import { getStore } from '~/state/store/getStore';
import { requestFirstData } from '../firstData';
import { loading as ssoLoading } from './sso';

async function start(): Promise<void> {
  await ssoLoading;
  // The client that the screens will have: what is asked for from here on is in its cache for them.
  getSessionClient(getStore().getState().session, false);
  const { tab, app } = preloadFirstScreen();
  const screen = await tab;
  // Asked before all else, the first screen has its answers by the time that the rest is ready.
  requestFirstData(() => screen?.requestData?.());
  setAppStarted();
  await app;
}

export const loading = start();
