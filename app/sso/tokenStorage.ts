import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import {
  getSsoTokensFromKeychain,
  KEYCHAIN_KEY,
  parseKeychainPassword,
  serializeSsoTokens,
  writeSsoTokensToKeychain,
} from './keychain';
import { ssoEventEmitter } from './ssoEventEmitter';
import type { SsoTokens } from './SsoTokens';

let lastOperation: Promise<unknown> = Promise.resolve();

/**
 * Runs operations one after the other, so that a slow write of old tokens can't undo a later
 * deletion.
 */
function inOrder<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = lastOperation.then(operation, operation);
  lastOperation = result;
  return result;
}

async function write(tokens: SsoTokens | null): Promise<void> {
  try {
    await writeSsoTokensToKeychain(tokens);
    return;
  } catch (error) {
    ssoEventEmitter.emit({ event: 'Keychain Write Failure', error });
  }
  // Falls back to the unprotected storage only to record a logout. Tokens are never written there,
  // because other apps might read them.
  if (tokens) return;
  try {
    await keyValueStorage.setItem(KEYCHAIN_KEY, serializeSsoTokens(null));
  } catch (error) {
    ssoEventEmitter.emit({ event: 'Local Storage Write Failure', error });
  }
}

async function read(): Promise<SsoTokens | null> {
  try {
    const tokens = await getSsoTokensFromKeychain();
    if (tokens) return tokens;
  } catch (error) {
    ssoEventEmitter.emit({ event: 'Keychain Read Failure', error });
  }
  try {
    return parseKeychainPassword(await keyValueStorage.getItem(KEYCHAIN_KEY));
  } catch (error) {
    ssoEventEmitter.emit({ event: 'Local Storage Read Failure', error });
    return null;
  }
}

/** The stored copy of the tokens, which survives a restart of the app. Its functions never fail. */
export const tokenStorage = {
  read: (): Promise<SsoTokens | null> => inOrder(read),
  write: (tokens: SsoTokens | null): Promise<void> => inOrder(() => write(tokens)),
};
