/*
 * Stores the id of the last reviewed transaction; null clears it.
 */
import { useTransactionReviewStore } from './useTransactionReviewStore';

export const setLastReviewedTransactionId = (lastReviewedTransactionId: string | null): void =>
  useTransactionReviewStore.setState({ lastReviewedTransactionId });
