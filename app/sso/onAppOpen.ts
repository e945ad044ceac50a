import { resetSession } from '~/state/slices/session/resetSession';
import { getStoreAsync } from '~/state/store/getStoreAsync';
import { getCachedTokenState, refreshAndGetSsoTokens, syncWithKeychain } from './ssoStore';

/**
 * Continues or ends the session of a user who did not choose to stay signed in. Runs each time that
 * the app comes to the foreground. A valid token is refreshed, and an expired one ends the session.
 */
export async function onAppOpen(): Promise<void> {
  const { touchIdEnabled, rememberMeEnabled } = (await getStoreAsync()).getState().session;
  if (touchIdEnabled || rememberMeEnabled) return;
  if (getCachedTokenState() === 'none') return;
  // Looks for a newer token in storage, because on the web, another tab may have refreshed it.
  await syncWithKeychain();
  const state = getCachedTokenState();
  if (state === 'valid') await refreshAndGetSsoTokens({ from: 'app-open' });
  else if (state !== 'none') resetSession('sso access token expired');
}
