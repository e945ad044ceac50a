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
 * Names the sign-in that the memory belongs to. Whoever waits for something compares it afterwards:
 * an answer for an earlier user must not reach the next one.
 */
export const getSignIn = (): number => signIn;

/** Begins or ends a sign-in: lookups still under way belong to the one before. */
export function changeSignIn(tokens: SsoTokens | null): void {
  signIn += 1;
  cachedTokens = tokens;
  pendingLookup = null;
}
