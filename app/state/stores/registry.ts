import type { StoreApi } from 'zustand';

export type RegisteredStore = StoreApi<object>;

export const registeredStores = new Map<string, RegisteredStore>();

export const logoutResets = new Map<string, () => void>();

/** By store: the fields that neither the log nor the debug menu may show. */
export const redactedFields = new Map<string, readonly PropertyKey[]>();
