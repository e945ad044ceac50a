/*
 * Keeps a single Redux store in a module variable: the first `getOrCreateStore` call builds it,
 * and later calls ignore their `create` argument.
 */
import type { AppStore } from './AppStore';

let created: AppStore | undefined;

export const getStoreIfCreated = (): AppStore | undefined => created;

export const getOrCreateStore = (create: () => AppStore): AppStore => (created ??= create());
