/*
 * Keeps credentials in a map that belongs to the returned object, so two storages share nothing,
 * and a restart loses the entries.
 */
import type { Credentials, SecureStorage } from './types';

export function createMemorySecureStorage(): SecureStorage {
  const entries = new Map<string, Credentials>();
  return {
    isLasting: false,
    async setInternetCredentials(server, username, password) {
      // A second call for the same server replaces the earlier entry.
      entries.set(server, { username, password });
      return true;
    },
    getInternetCredentials: async (server) => entries.get(server) ?? null,
    resetInternetCredentials: async (server) => void entries.delete(server),
    resetGenericPassword: async () => {},
  };
}
