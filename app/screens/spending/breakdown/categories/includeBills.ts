/*
 * Keeps the choice to include bills in a store that is persisted on the device. It starts as true,
 * and components follow it through the hook.
 */
import { boolean } from 'zod/mini';
import { createStore } from '~/state/stores/createStore';

const useSpendingBreakdownStore = createStore<{ includeBills: boolean }>(
  { id: 'spendingBreakdown', persistToDeviceStorage: true, schema: { includeBills: boolean() } },
  () => ({ includeBills: true }),
);

export const useIncludeBills = (): boolean =>
  useSpendingBreakdownStore((state) => state.includeBills);

/**
 * Starts from the store's current value, so callers don't pass one in.
 */
export const toggleIncludeBills = (): void =>
  useSpendingBreakdownStore.setState(({ includeBills }) => ({ includeBills: !includeBills }));
