import * as SecureStore from 'expo-secure-store';
import type { Credentials, SecureStorage } from './types';

const GENERIC_PASSWORD_KEY = 'generic-password';

// `server` is an address, but keys may contain only letters, digits, ".", "-" and "_".
const keyOf = (server: string) => `internet.${server.replace(/[^A-Za-z0-9.-]/g, '_')}`;

export const secureStorage: SecureStorage = {
  isLasting: true,
  async setInternetCredentials(server, username, password) {
    await SecureStore.setItemAsync(keyOf(server), JSON.stringify({ username, password }));
    return true;
  },
  async getInternetCredentials(server) {
    const stored = await SecureStore.getItemAsync(keyOf(server));
    if (stored === null) return null;
    try {
      return JSON.parse(stored) as Credentials;
    } catch {
      // Replaces the JSON error, because its message would quote the secret.
      throw new Error('The stored credentials are unreadable');
    }
  },
  resetInternetCredentials: (server) => SecureStore.deleteItemAsync(keyOf(server)),
  resetGenericPassword: () => SecureStore.deleteItemAsync(GENERIC_PASSWORD_KEY),
};
