import { getStoreAsync } from '~/state/store/getStoreAsync';
import { isStoreUnreadable } from '~/state/store/loadRegistry';
import { ssoEventListeners } from './ssoEventListeners';
import { clearSsoTokens, syncWithKeychain } from './ssoStore';

/** Brings the tokens of the last launch back into memory. */
export async function initializeSso(): Promise<void> {
  ssoEventListeners.initialize();
  const store = await getStoreAsync();
  // Nobody knows yet who is signed in: their tokens wait for the next start, as their state does.
  if (isStoreUnreadable(store)) return;
  const { sessionId } = store.getState().session;
  await syncWithKeychain();
  // Left behind by a sign-in that the end of the app cut short, or by a logout that could not
  // reach the secure storage: no request may carry them.
  if (!sessionId) await clearSsoTokens();
}
