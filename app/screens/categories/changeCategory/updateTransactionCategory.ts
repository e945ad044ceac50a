import { trackEvent } from '~/analytics/trackEvent';
import { handleMutationError } from '~/graphql/handleMutationError';
import type { TransactionCategoryType } from '~/graphql/schema.generated';
import { setTransactionCategory } from '~/mutations/transactions/setTransactionCategory';
import { showAlert } from '~/navigation/helpers/showAlert';
import { getConfirmationMessage } from './getConfirmationMessage';

interface Options {
  transaction: {
    id: string;
    /** In cents. */
    amount: number;
    date: string;
    category: { label: string } | null;
  };
  transactionCategory: { id: string; label: string; categoryType: TransactionCategoryType };
  onTransactionCategoryChange?: (() => void) | undefined;
  /**
   * Called after the confirmation has closed or the change has failed. The user can then choose a
   * category again.
   */
  onDismiss?: (() => void) | undefined;
  aiRecommendedCategory?: boolean | undefined;
  fromCategoryReview?: boolean | undefined;
  feedbackSource?: string | undefined;
  categoryReviewEventData?: Record<string, unknown> | undefined;
}

/** Returns whether the change was made. If not, the user has already seen why. */
async function changeCategory({
  transaction,
  transactionCategory,
  onTransactionCategoryChange,
  aiRecommendedCategory,
  fromCategoryReview = false,
  feedbackSource,
  categoryReviewEventData,
}: Options): Promise<boolean> {
  if (fromCategoryReview) {
    trackEvent('Category Review Overridden', {
      transactionId: transaction.id,
      oldCategoryLabel: transaction.category?.label,
      newCategoryLabel: transactionCategory.label,
      newCategoryId: transactionCategory.id,
      ...categoryReviewEventData,
    });
  }
  try {
    const { data } = await setTransactionCategory({
      transactionNodeId: transaction.id,
      transactionCategoryNodeId: transactionCategory.id,
      aiRecommendedCategory,
      feedbackSource,
    });
    // In demo mode, the app shows an alert instead of sending the request, so there is no data.
    if (!data) return false;
  } catch (error) {
    handleMutationError(error);
    return false;
  }
  onTransactionCategoryChange?.();
  return true;
}

/**
 * Moves a transaction to another category. Asks for a confirmation if `getConfirmationMessage`
 * returns a warning. Shows errors instead of throwing them.
 */
export async function updateTransactionCategory(options: Options): Promise<void> {
  const { transaction, transactionCategory, onDismiss } = options;
  const { label, categoryType } = transactionCategory;
  const { amount, date } = transaction;
  const message = getConfirmationMessage({ amount, date, label, categoryType });
  if (!message) {
    const isChanged = await changeCategory(options);
    if (!isChanged) onDismiss?.();
    return;
  }
  try {
    await showAlert({
      title: `Move to the ${label} category?`,
      message,
      onDismiss,
      buttons: [
        { text: 'No, thanks', variant: 'primary' },
        {
          text: `Yes, move to ${label}`,
          variant: 'secondary',
          onPress: () => changeCategory(options),
        },
      ],
    });
  } catch (error) {
    handleMutationError(error);
  }
}
