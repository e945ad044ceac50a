import { getSessionClient } from '~/graphql/getSessionClient';
import { preloadFirstScreen } from '~/navigation/navigators/startup/preloadFirstScreen';
import { setAppStarted } from '~/state/slices/appState/setAppStarted';
import { getStore } from '~/state/store/getStore';
import { requestFirstData } from '../firstData';
import { loading as ssoLoading } from './sso';

async function start(): Promise<void> {
  await ssoLoading;
  // Creates the GraphQL client before the first request. The screens use the same client, so they
  // find the data in its cache.
  getSessionClient(getStore().getState().session, false);
  const { tab, app } = preloadFirstScreen();
  const screen = await tab;
  // Requests the data of the first screen now, so that it arrives while the rest of the app's code
  // is loading.
  requestFirstData(() => screen?.requestData?.());
  setAppStarted();
  await app;
}

export const loading = start();
