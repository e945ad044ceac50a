import { getStoreAsync } from '~/state/store/getStoreAsync';
import { ssoEventListeners } from './ssoEventListeners';
import { clearSsoTokens, syncWithKeychain } from './ssoStore';

/** Brings the tokens of the last launch back into memory. */
export async function initializeSso(): Promise<void> {
  ssoEventListeners.initialize();
  const { sessionId } = (await getStoreAsync()).getState().session;
  await syncWithKeychain();
  // Left behind by a sign-in that the end of the app cut short, or by a logout that could not
  // reach the secure storage: no request may carry them.
  if (!sessionId) await clearSsoTokens();
}
