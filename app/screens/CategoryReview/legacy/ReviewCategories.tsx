/*
 * Chooses between the stack of cards, a spinner and the closing screen of a category review. The
 * transactions from the query pass through useTransactionsState, and what remains in its stack
 * decides which one is shown.
 */
import { PageSpinner } from '~/components/pageSpinner/PageSpinner';
import type { CategoryReviewTransaction } from '~/models/categoryReview/CategoryReviewTransaction';
import { LEGACY_NAMING } from '~/models/categoryReview/naming';
import { ReviewCompleteScreen } from '../complete/ReviewCompleteScreen';
import { FinancialReviewCardStack } from '../stack/FinancialReviewCardStack';
import { useApprovals } from '../useApprovals';
import { useIntro } from '../useIntro';
import { useTransactionsState } from './useTransactionsState';

interface Props {
  transactionsFromQuery: CategoryReviewTransaction[];
  loadMoreTransactions: (() => void) | null;
  paginating: boolean;
}

export function ReviewCategories({
  transactionsFromQuery,
  loadMoreTransactions,
  paginating,
}: Props) {
  // The two values taken out are for the closing screen; the rest goes to the card stack as it is.
  const { canKeepReviewing, setReviewed10, ...stack } = useTransactionsState(
    transactionsFromQuery,
    loadMoreTransactions,
  );
  const { approve, isApproving } = useApprovals();
  const intro = useIntro();

  // Comes first, so loading a further page does not hide the cards still left.
  if (stack.transactions.length > 0)
    return (
      <FinancialReviewCardStack
        {...stack}
        {...intro}
        approve={approve}
        naming={LEGACY_NAMING}
        isLegacy
      />
    );
  // An empty stack is not the end while a page or an approval is under way.
  if (paginating || isApproving) return <PageSpinner />;
  return (
    <ReviewCompleteScreen
      reviewedTransactionCount={stack.reviewedTransactionCount}
      canKeepReviewing={canKeepReviewing}
      setReviewed10={setReviewed10}
    />
  );
}
