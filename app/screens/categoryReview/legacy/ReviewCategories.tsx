/*
 * Connects the state hook of the legacy review to its views: a loader, the completion screen or
 * the cards in their layout. The hook's result is spread into each view, so its keys have to match
 * their props.
 */
import { PageLoader } from '~/components/pageLoader/PageLoader';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import { ReviewCompleteScreen } from '../complete/ReviewCompleteScreen';
import { ReviewLayout } from '../stack/ReviewLayout';
import { MemoizedTransactionsCardStack } from './TransactionsCardStack';
import { useCategoryReviewState } from './useCategoryReviewState';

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
  const review = useCategoryReviewState(transactionsFromQuery, loadMoreTransactions, paginating);

  // The hook never sets this flag and the next one together. With neither set, there is a current
  // transaction for the stack.
  if (review.loadingTransactions) return <PageLoader />;
  if (review.showReviewCompleteScreen) return <ReviewCompleteScreen {...review} />;
  return (
    <ReviewLayout {...review}>
      <MemoizedTransactionsCardStack {...review} playAnimation={review.showIntroAnimation} />
    </ReviewLayout>
  );
}
