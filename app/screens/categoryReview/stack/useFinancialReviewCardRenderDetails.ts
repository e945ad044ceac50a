/*
 * Derives a card's icon, color, name and layout from the transaction and the cohort of the A/B
 * test. Without a transaction the first three are undefined and `v2UI` is false, so callers can
 * use the hook for an empty pile too.
 */
import { useAbTest } from '~/experiments/useAbTest';
import { hasV2UI, type Naming, SWIPE_NAMING } from '~/models/categoryReview/naming';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';

export function useFinancialReviewCardRenderDetails(
  transaction: CategoryReviewTransaction | undefined,
  naming: Naming = SWIPE_NAMING,
) {
  const categoryReviewV2Cohort = useAbTest('categoryReviewV2');
  return {
    iconKey: transaction?.category.iconKey,
    iconColor: transaction?.category.color,
    displayedShortName: transaction && naming.displayedName(transaction, categoryReviewV2Cohort),
    v2UI: transaction !== undefined && hasV2UI(naming, transaction, categoryReviewV2Cohort),
    categoryReviewV2Cohort,
  };
}
