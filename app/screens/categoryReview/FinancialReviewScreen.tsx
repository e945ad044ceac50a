/*
 * Turns one review state into one of three views: a loader, the completion screen or the card
 * stack. Going on is offered on the completion screen only after the first finished stack. Later
 * stacks load from an effect, with the loader covering the gap.
 */
import { useEffect, useEffectEvent } from 'react';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { messaging } from '~/platform/messaging/messaging';
import { ReviewCompleteScreen } from './complete/ReviewCompleteScreen';
import { FinancialReviewCardStack } from './stack/FinancialReviewCardStack';
import { useFinancialReviewState } from './useFinancialReviewState';
import { useIntro } from './useIntro';

export function FinancialReviewScreen() {
  const { loading, stackComplete, reviewComplete, hasPassedFirstStack, loadNextStack, ...stack } =
    useFinancialReviewState();
  const { showIntroAnimation, ...intro } = useIntro();
  useEffect(() => messaging.setCustomUserAttribute('reviewable_transaction_count', 0), []);

  // After pressing "Keep Going" once, the user gets each further stack of cards without being
  // asked.
  const goesOn = stackComplete && hasPassedFirstStack;
  // As an effect event, goOn calls the latest loadNextStack without being a dependency, so a new
  // function identity on some render cannot request another stack.
  const goOn = useEffectEvent(loadNextStack);
  useEffect(() => {
    if (goesOn) goOn();
  }, [goesOn]);

  if (loading || goesOn) return <PageLoader />;
  if (stackComplete || reviewComplete) {
    return (
      <ReviewCompleteScreen
        reviewedTransactionCount={stack.reviewedTransactionCount}
        canKeepReviewing={stackComplete}
        setReviewed10={loadNextStack}
      />
    );
  }
  return <FinancialReviewCardStack {...stack} {...intro} playAnimation={showIntroAnimation} />;
}
