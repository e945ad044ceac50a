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
  /** The user is back at the choice: the question is closed, or the change has failed. */
  onDismiss?: (() => void) | undefined;
  aiRecommendedCategory?: boolean | undefined;
  fromCategoryReview?: boolean | undefined;
  feedbackSource?: string | undefined;
  categoryReviewEventData?: Record<string, unknown> | undefined;
}

/** Answers whether the change was made. A failure has been shown. */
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
    // Demo mode sends nothing, and says so itself.
    if (!data) return false;
  } catch (error) {
    handleMutationError(error);
    return false;
  }
  onTransactionCategoryChange?.();
  return true;
}

/**
 * Gives a transaction another category, after a question where that moves money between spending,
 * earnings and what is ignored. Never raises.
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
