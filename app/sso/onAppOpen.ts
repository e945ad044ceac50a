import { resetSession } from '~/state/slices/session/resetSession';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { getCachedTokenState, refreshAndGetSsoTokens, syncWithKeychain } from './ssoStore';

/**
 * Decides, each time the app comes to the front, whether a session goes on that the user didn't ask
 * to keep: it lives as long as the app is opened while its token is valid.
 */
export async function onAppOpen(): Promise<void> {
  const { touchIdEnabled, rememberMeEnabled } = (await getStoreAsync()).getState().session;
  if (touchIdEnabled || rememberMeEnabled) return;
  if (getCachedTokenState() === 'none') return;
  // In another tab it may have been opened since.
  await syncWithKeychain();
  const state = getCachedTokenState();
  if (state === 'valid') await refreshAndGetSsoTokens({ from: 'app-open' });
  else if (state !== 'none') resetSession('sso access token expired');
}
