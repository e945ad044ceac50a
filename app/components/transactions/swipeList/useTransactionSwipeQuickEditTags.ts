/*
 * Reads the A/B test for tags in the swipe buttons.
 */
import { useAbTest } from '~/experiments/useAbTest';

export const useTransactionSwipeQuickEditTags = (): boolean =>
  useAbTest('transactionSwipeQuickEditTags');
