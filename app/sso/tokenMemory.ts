import type { SsoTokens } from './SsoTokens';

let cachedTokens: SsoTokens | null = null;
let pendingLookup: Promise<SsoTokens | null> | null = null;
let signIn = 0;

export const getCachedTokens = (): SsoTokens | null => cachedTokens;

export function setCachedTokens(tokens: SsoTokens | null): void {
  cachedTokens = tokens;
}

export const getSsoTokensPromise = (): Promise<SsoTokens | null> | null => pendingLookup;

export function setSsoTokensPromise(lookup: Promise<SsoTokens | null>): Promise<SsoTokens | null> {
  pendingLookup = lookup;
  return lookup;
}

export function resetSsoTokensPromise(): void {
  pendingLookup = null;
}

/**
 * Returns a number that changes with each sign-in and logout. Compare it before and after an
 * asynchronous step, so that data of an earlier user does not reach the next one.
 */
export const getSignIn = (): number => signIn;

/**
 * Begins a new sign-in with these tokens, or ends the current one if `tokens` is null. Drops a
 * pending token lookup, because it belongs to the earlier sign-in.
 */
export function changeSignIn(tokens: SsoTokens | null): void {
  signIn += 1;
  cachedTokens = tokens;
  pendingLookup = null;
}
