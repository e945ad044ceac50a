/*
 * Shows either the swipe review or the legacy review, depending on an experiment. What both share
 * happens here: the entry in the user journey and the hold on the financial review.
 */
import { useEffect } from 'react';
import { useAbTest } from '~/experiments/useAbTest';
import { holdFinancialReview } from '~/graphql/cache/invalidateFinancialReview';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { FinancialReviewScreen } from './FinancialReviewScreen';
import { LegacyCategoriesConnection } from './legacy/LegacyCategoriesConnection';

export function ReviewCategoriesConnection() {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.categoryReview);
  // Runs once per visit. Whatever the call returns becomes the cleanup that React runs on leaving.
  useEffect(() => holdFinancialReview(), []);
  return useAbTest('financialReviewSwipeyCards') ? (
    <FinancialReviewScreen />
  ) : (
    <LegacyCategoriesConnection />
  );
}
