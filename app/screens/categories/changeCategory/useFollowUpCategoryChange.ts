import { useCallback } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { ChangeTransactionCategoryScreenFragment } from '~/components/categories/ChangeTransactionCategoryScreen.generated';
import { useTransactionChangedToast } from '~/components/transactions/edits/useTransactionChangedToast';
import { createMatchRulesFromTransaction } from '~/models/transactionRules/createMatchRulesFromTransaction';
import type { FlatOperation } from '~/models/transactionRules/FlatRule';
import { maybePromptForReviewClick } from '~/state/slices/nativeReview/maybePromptForReviewClick';
import { runLater } from '~/utilities/timing/runLater';

type Category = NonNullable<FlatOperation['transactionCategory']>;

// The delay before the user is asked to review the app, so that the toast disappears first.
const REVIEW_DELAY_MS = 8000;

/**
 * After the user has changed a transaction's category, offers to create a rule for similar
 * transactions. Later asks for a review of the app.
 */
export function useFollowUpCategoryChange(transaction: ChangeTransactionCategoryScreenFragment) {
  const { show } = useTransactionChangedToast({ transaction });
  return useCallback(
    (transactionCategory: Category): void => {
      const matchRules = createMatchRulesFromTransaction(transaction);
      trackEvent('Category Changed', {
        totalTransactionsChanged: 1,
        newCategoryLabel: transactionCategory.label,
      });
      show({
        newRule: { matchRules, operation: { transactionCategory } },
        toastProps: { variant: 'success', title: 'Category updated' },
      });
      runLater(
        () => void maybePromptForReviewClick({ placement: 'category_changed' }),
        REVIEW_DELAY_MS,
      );
    },
    [transaction, show],
  );
}
