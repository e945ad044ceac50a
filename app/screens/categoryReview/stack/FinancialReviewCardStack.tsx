/*
 * Builds the review screen around the first transaction of the pile. Its details and actions are
 * merged with the props into one object, which feeds both the layout with the buttons and the
 * pile, so both show the same highlighted button.
 */
import { SWIPE_NAMING } from '~/models/categoryReview/naming';
import { CardPile, type Pile } from './CardPile';
import { MemoizedFinancialReviewCard } from './FinancialReviewCard';
import { type Intro, ReviewLayout } from './ReviewLayout';
import { type ReviewActions, useFinancialReviewCardActions } from './useFinancialReviewCardActions';
import { useFinancialReviewCardRenderDetails } from './useFinancialReviewCardRenderDetails';

export function FinancialReviewCardStack(props: Pile & Intro & ReviewActions) {
  // Undefined once the pile is empty, which both hooks accept.
  const [currentTransaction] = props.transactions;
  const details = useFinancialReviewCardRenderDetails(currentTransaction);
  const actions = useFinancialReviewCardActions(currentTransaction, SWIPE_NAMING, props);
  const review = { ...props, ...details, ...actions };

  return (
    <ReviewLayout {...review} currentTransaction={currentTransaction}>
      <CardPile {...review} renderCard={(card) => <MemoizedFinancialReviewCard {...card} />} />
    </ReviewLayout>
  );
}
