/*
 * Tells tests that the prompt can appear, but shows none.
 */
import { createFake } from '../testing/createFake';
import type { StoreReview } from './types';

export const storeReview = createFake<StoreReview>(() => ({
  isAvailable: async () => true,
  requestReview: async () => {},
}));
