import { getTokenExpirationState, type TokenExpirationState } from './getTokenExpirationState';
import { lockManager } from './lockManager';
import { oauth } from './oauth';
import { ssoEventEmitter, type SyncKind } from './ssoEventEmitter';
import type { SsoTokens } from './SsoTokens';
import {
  changeSignIn,
  getCachedTokens,
  getSignIn,
  getSsoTokensPromise,
  resetSsoTokensPromise,
  setCachedTokens,
  setSsoTokensPromise,
} from './tokenMemory';
import { TokenParseError } from './TokenParseError';
import { tokenStorage } from './tokenStorage';

const { emit } = ssoEventEmitter;

interface LookupOptions {
  /** True for users who chose to stay signed in. For others, expired tokens are not refreshed. */
  canRefresh: boolean;
  operationName?: string | undefined;
}

interface RefreshOptions {
  from: string;
  operationName?: string | undefined;
}

export type RefreshResult =
  { success: true; tokens: SsoTokens } | { success: false; shouldRetry: boolean };

const REFUSED: RefreshResult = { success: false, shouldRetry: false };

/** Returns a function that returns true until the user signs out or signs in again. */
export function watchSignIn(): () => boolean {
  const signIn = getSignIn();
  return () => signIn === getSignIn();
}

async function save(tokens: SsoTokens | null): Promise<void> {
  await tokenStorage.write(tokens);
  emit({ event: 'Tokens Updated', tokens });
}

/**
 * Stores the tokens of a new sign-in. Discards running token lookups, because they belong to the
 * earlier sign-in.
 */
export async function storeSsoTokens(tokens: SsoTokens): Promise<void> {
  changeSignIn(tokens);
  await save(tokens);
}

/**
 * Deletes the tokens from memory immediately, and then from storage. The promise waits for both.
 */
export async function clearSsoTokens(): Promise<void> {
  changeSignIn(null);
  await save(null);
}

export const getSsoTokensSynchronous = (): SsoTokens | null => getCachedTokens();

export function getCachedTokenState(): TokenExpirationState {
  const tokens = getCachedTokens();
  return tokens ? getTokenExpirationState(tokens) : 'none';
}

/**
 * Compares the tokens in memory with those in storage. The tokens that expire later are newer, so
 * they replace the others.
 */
async function reconcile(stored: SsoTokens | null): Promise<SsoTokens | null> {
  const cached = getCachedTokens();
  const finish = (kind: SyncKind, moved?: SsoTokens) => {
    emit({ event: 'Keychain Sync Complete', kind, ...(moved && { tokens: moved }) });
    return moved ?? cached;
  };
  if (!stored && !cached) return finish('No Cache or Keychain');
  if (stored && (!cached || stored.expiresAt > cached.expiresAt)) {
    setCachedTokens(stored);
    return finish(cached ? 'Overwriting Cache' : 'Writing to Empty Cache', stored);
  }
  if (!cached || stored?.expiresAt === cached.expiresAt) return finish('No Changes Needed');
  await tokenStorage.write(cached);
  return finish(stored ? 'Overwriting Keychain' : 'Writing to Empty Keychain', cached);
}

export async function syncWithKeychain(): Promise<SsoTokens | null> {
  for (;;) {
    const isSameSignIn = watchSignIn();
    const stored = await tokenStorage.read();
    // If the user has signed in or out during the read, these tokens may be another user's. So the
    // loop reads them again.
    if (isSameSignIn()) return reconcile(stored);
  }
}

async function refresh(tokens: SsoTokens, options: RefreshOptions): Promise<RefreshResult> {
  const isSameSignIn = watchSignIn();
  emit({ event: 'Refreshing Tokens', tokens, ...options });
  await lockManager.acquireLock();
  try {
    const reconciled = await syncWithKeychain();
    if (!reconciled || !isSameSignIn()) return REFUSED;
    if (reconciled.expiresAt > tokens.expiresAt) {
      emit({ event: 'Token Refresh - Keychain Has Newer Token', newTokens: reconciled });
      const state = getTokenExpirationState(reconciled);
      if (state === 'valid') return { success: true, tokens: reconciled };
      if (state === 'invalid') {
        emit({ event: 'Tokens Invalid', tokens: reconciled });
        return REFUSED;
      }
    }
    const newTokens = await oauth.refreshAccessToken(reconciled);
    if (!isSameSignIn()) return REFUSED;
    setCachedTokens(newTokens);
    await save(newTokens);
    emit({ event: 'Tokens Refreshed Successfully', newTokens });
    return { success: true, tokens: newTokens };
  } catch (error) {
    if (!isSameSignIn()) return REFUSED;
    if (error instanceof TokenParseError) {
      emit({
        event: 'Refresh TokenParseError',
        tokens,
        error: error.error,
        description: error.errorDescription,
      });
      return REFUSED;
    }
    emit({ event: 'Refresh Token Unknown Error', tokens, error });
    return { success: false, shouldRetry: true };
  } finally {
    await lockManager.removeCurrentLock();
  }
}

let running: { isSameSignIn: () => boolean; result: Promise<RefreshResult> } | null = null;

/**
 * Refreshes the tokens, even if they are still valid. Callers during a refresh share its result,
 * because a refresh token works only once.
 */
export function refreshAndGetSsoTokens(options: RefreshOptions): Promise<RefreshResult> {
  if (running?.isSameSignIn()) return running.result;
  const tokens = getCachedTokens();
  if (!tokens) return Promise.resolve(REFUSED);
  const started = { isSameSignIn: watchSignIn(), result: refresh(tokens, options) };
  running = started;
  const finish = () => {
    if (running === started) running = null;
  };
  started.result.then(finish, finish);
  return started.result;
}

async function lookUp({ canRefresh, operationName }: LookupOptions): Promise<SsoTokens | null> {
  const tokens = getCachedTokens();
  if (!tokens) return null;
  const state = getTokenExpirationState(tokens);
  if (state === 'valid') return tokens;
  if (state === 'invalid') {
    emit({ event: 'Tokens Invalid', tokens });
    return null;
  }
  const isSameSignIn = watchSignIn();
  if (!canRefresh) {
    // Looks for newer tokens in storage, because on the web, another tab may have refreshed them.
    const stored = await syncWithKeychain();
    if (stored && isSameSignIn() && getTokenExpirationState(stored) === 'valid') return stored;
    emit({ event: 'Tokens expired, not allowed to refresh', tokens });
    return null;
  }
  const result = await refreshAndGetSsoTokens({ from: 'get-access-tokens', operationName });
  if (!isSameSignIn()) return null;
  if (result.success) return result.tokens;
  if (!result.shouldRetry) return null;
  emit({ event: 'Falling back to cached tokens', cachedTokens: tokens });
  return tokens;
}

/**
 * Returns valid tokens, or null if there are none. If a refresh fails because of the network,
 * returns the expired tokens instead, because the service may still accept them.
 */
export function getSsoTokens(options: LookupOptions): Promise<SsoTokens | null> {
  const pending = getSsoTokensPromise();
  if (pending) return pending;
  const lookup = lookUp(options);
  const finish = () => {
    if (getSsoTokensPromise() === lookup) resetSsoTokensPromise();
  };
  lookup.then(finish, finish);
  return setSsoTokensPromise(lookup);
}
