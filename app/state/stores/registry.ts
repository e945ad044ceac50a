import type { StoreApi } from 'zustand';

export type RegisteredStore = StoreApi<object>;

export const registeredStores = new Map<string, RegisteredStore>();

export const logoutResets = new Map<string, () => void>();

/** The fields of each store that must not appear in the log or the debug menu. */
export const redactedFields = new Map<string, readonly PropertyKey[]>();
