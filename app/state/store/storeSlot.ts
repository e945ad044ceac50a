import type { AppStore } from './AppStore';

let created: AppStore | undefined;

/** Returns the store, or undefined if it doesn't exist yet. */
export const getStoreIfCreated = (): AppStore | undefined => created;

export const getOrCreateStore = (create: () => AppStore): AppStore => (created ??= create());
