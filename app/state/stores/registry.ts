import type { StoreApi } from 'zustand';

export type RegisteredStore = Pick<StoreApi<unknown>, 'getState' | 'subscribe'>;

export const registeredStores = new Map<string, RegisteredStore>();

export const logoutResets = new Map<string, () => void>();
