import { getConfig } from '~/config/getConfig';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { secureStorage } from '~/platform/secureStorage/secureStorage';
import { readPatiently } from '~/state/storage/readStored';
import type { SsoTokens } from './SsoTokens';
import { TokenJSONParseError } from './TokenJSONParseError';

/** The name of the tokens' entry in the secure storage. */
export const KEYCHAIN_KEY = getConfig('keychainKey');

const USER_NAME = 'redux-store';

interface StoredSession {
  session?: { ssoTokens?: SsoTokens | null };
}

export const serializeSsoTokens = (ssoTokens: SsoTokens | null): string =>
  JSON.stringify({ session: { ssoTokens } });

/** Returns false if the storage did not keep the tokens, and throws if it reported an error. */
export async function writeSsoTokensToKeychain(ssoTokens: SsoTokens | null): Promise<boolean> {
  const password = serializeSsoTokens(ssoTokens);
  const write = () => secureStorage.setInternetCredentials(KEYCHAIN_KEY, USER_NAME, password);
  if (await write()) return true;
  // Tries again without the old entry, because some devices refuse to replace an entry that they
  // can no longer read.
  await secureStorage.resetInternetCredentials(KEYCHAIN_KEY);
  return write();
}

export function parseKeychainPassword(password: string | null): SsoTokens | null {
  if (password === null) return null;
  // Cuts off the padding that some devices add at the end.
  const text = password.slice(0, password.lastIndexOf('}') + 1) || password;
  let stored: StoredSession | null;
  try {
    stored = JSON.parse(text) as StoredSession | null;
  } catch {
    throw new TokenJSONParseError();
  }
  return stored?.session?.ssoTokens ?? null;
}

export async function getSsoTokensFromKeychain(): Promise<SsoTokens | null> {
  const credentials = await readPatiently(() => secureStorage.getInternetCredentials(KEYCHAIN_KEY));
  return parseKeychainPassword(credentials?.password ?? null);
}

/** Deletes the user's tokens from the secure storage. */
export async function resetWidgetKeychains(): Promise<void> {
  await secureStorage.resetGenericPassword();
  await secureStorage.resetInternetCredentials(KEYCHAIN_KEY);
  CarvolinManager.resetWidgetTimeline();
}
