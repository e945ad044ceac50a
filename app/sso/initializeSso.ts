import { getStoreAsync } from '~/state/store/getStoreAsync';
import { isStoreUnreadable } from '~/state/store/loadRegistry';
import { ssoEventListeners } from './ssoEventListeners';
import { clearSsoTokens, syncWithKeychain } from './ssoStore';

/** Loads the stored tokens into memory when the app starts. */
export async function initializeSso(): Promise<void> {
  ssoEventListeners.initialize();
  const store = await getStoreAsync();
  // If the stored state cannot be read, the app cannot tell whether the user is signed in. So it
  // leaves the tokens in storage until the next start.
  if (isStoreUnreadable(store)) return;
  const { sessionId } = store.getState().session;
  await syncWithKeychain();
  // Deletes tokens that remain from an interrupted sign-in or an incomplete logout.
  if (!sessionId) await clearSsoTokens();
}
