/*
 * Merges the list of transactions, the approvals, the intro and the card actions into one object
 * for the screen. The first transaction of the list is the current one, and the text and actions
 * follow from it. Approving and moving through the list stay separate, and the card actions
 * receive both.
 */
import { LEGACY_NAMING } from '~/models/categoryReview/naming';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import { useFinancialReviewCardActions } from '../stack/useFinancialReviewCardActions';
import { useFinancialReviewCardRenderDetails } from '../stack/useFinancialReviewCardRenderDetails';
import { useApprovals } from '../useApprovals';
import { useIntro } from '../useIntro';
import { useTransactionsState } from './useTransactionsState';

export function useCategoryReviewState(
  transactionsFromQuery: CategoryReviewTransaction[],
  loadMoreTransactions: (() => void) | null,
  paginating: boolean,
) {
  // Takes the two functions out of list, so they go to the card actions instead of being spread
  // below.
  const { nextTransaction, returnTransaction, ...list } = useTransactionsState(
    transactionsFromQuery,
    loadMoreTransactions,
  );
  const { approve, isApproving } = useApprovals();
  // Undefined when the list is empty, which means either loading or finished.
  const [currentTransaction] = list.transactions;
  // The review is not over yet if the next page can still add a card, or a failed approval can
  // return one.
  const loadingTransactions = !currentTransaction && (paginating || isApproving);

  return {
    ...list,
    ...useIntro(),
    ...useFinancialReviewCardRenderDetails(currentTransaction, LEGACY_NAMING),
    ...useFinancialReviewCardActions(currentTransaction, LEGACY_NAMING, {
      approve,
      nextTransaction,
      returnTransaction,
    }),
    currentTransaction,
    loadingTransactions,
    showReviewCompleteScreen: !currentTransaction && !loadingTransactions,
  };
}
