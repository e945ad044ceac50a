/*
 * Keeps the id of the last reviewed transaction on the device. `resetOnLogout` is left out, so a
 * logout sets it back to null.
 */
import { nullable, string } from 'zod/mini';

import { createStore } from '../createStore';

export const TRANSACTION_REVIEW_STORE_SCHEMA_SHAPE = {
  lastReviewedTransactionId: nullable(string()),
};

export const useTransactionReviewStore = createStore<{ lastReviewedTransactionId: string | null }>(
  {
    id: 'transactionReview',
    persistToDeviceStorage: true,
    schema: TRANSACTION_REVIEW_STORE_SCHEMA_SHAPE,
  },
  () => ({ lastReviewedTransactionId: null }),
);
