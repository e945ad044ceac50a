/*
 * Returns a copy of the registry, so callers can't add or remove entries, though the stores in it
 * are shared.
 */
import { registeredStores, type RegisteredStore } from './registry';

export const getRegisteredStores = (): Map<string, RegisteredStore> => new Map(registeredStores);
