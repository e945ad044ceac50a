import type { AppStore } from './AppStore';

let created: AppStore | undefined;

/** The store if there is one already; asking never makes it. */
export const getStoreIfCreated = (): AppStore | undefined => created;

export const getOrCreateStore = (create: () => AppStore): AppStore => (created ??= create());
