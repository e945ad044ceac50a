/*
 * Passes typed events about the tokens to functions that have registered for them. `emit` hands an
 * event to the listeners in a set that the whole module shares, and `addListener` adds to that
 * set. The `event` string tells the members of the union apart, so checking it narrows the other
 * fields. Events are not kept, so a listener misses those emitted before it was added.
 */
import type { SsoTokens } from './SsoTokens';

interface Lock {
  lockSource: string;
  expiresAt: number;
}

export type SyncKind =
  | 'No Cache or Keychain'
  | 'Writing to Empty Keychain'
  | 'Writing to Empty Cache'
  | 'Overwriting Cache'
  | 'No Changes Needed'
  | 'Overwriting Keychain';

export type SsoEvent =
  | { event: 'Tokens Invalid'; tokens: SsoTokens }
  | { event: 'Tokens expired, not allowed to refresh'; tokens: SsoTokens }
  | { event: 'Falling back to cached tokens'; cachedTokens: SsoTokens }
  | { event: 'Refreshing Tokens'; tokens: SsoTokens; from: string; operationName?: string }
  | { event: 'Token Refresh - Keychain Has Newer Token'; newTokens: SsoTokens }
  | { event: 'Tokens Refreshed Successfully'; newTokens: SsoTokens }
  | { event: 'Refresh Token Unknown Error'; tokens: SsoTokens; error: unknown }
  | {
      event: 'Refresh TokenParseError';
      tokens: SsoTokens;
      error: string;
      description: string;
    }
  | { event: 'Keychain Sync Complete'; kind: SyncKind; tokens?: SsoTokens }
  | { event: 'Keychain Write Failure'; error: unknown }
  | { event: 'Local Storage Write Failure'; error: unknown }
  | { event: 'Keychain Read Failure'; error: unknown }
  | { event: 'Local Storage Read Failure'; error: unknown }
  | { event: 'Tokens Updated'; tokens: SsoTokens | null }
  | { event: 'Expired lock detected'; lock: Lock }
  | { event: 'Waiting for lock'; lock: Lock; sleepCount: number }
  | { event: 'Lock Error'; step: 'Waiting' | 'Writing' | 'Removing'; error: unknown };

type Listener = (event: SsoEvent) => void;

const listeners = new Set<Listener>();

export const ssoEventEmitter = {
  emit: (event: SsoEvent): void => {
    // Listeners run synchronously, in the order they were added. They must not throw, because an
    // exception would skip the later listeners and reach the caller of `emit`.
    for (const listener of listeners) listener(event);
  },

  /** Returns a function that removes the listener. */
  addListener: (listener: Listener): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
