import { setAppStarted } from '~/state/slices/appState/setAppStarted';
import { loading as ssoLoading } from './sso';

async function start(): Promise<void> {
  await ssoLoading;
  setAppStarted();
}

export const loading = start();
