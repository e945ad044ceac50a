/*
 * Decides for the spending and recurring tabs whether to show the card about unlinked accounts,
 * from the experiment's slug and what the user has dismissed.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { BlurredInsightsCardExperiment_ViewerFragmentDoc } from './BlurredInsightsCardExperiment.generated';

export function useBlurredCardExperiment(
  viewer: FragmentType<typeof BlurredInsightsCardExperiment_ViewerFragmentDoc> | null | undefined,
) {
  const slug = getFragment(BlurredInsightsCardExperiment_ViewerFragmentDoc, viewer)?.blurredInsights
    .slug;
  const isSpendingDismissed = useDismissedValue('blurredInsightsSpending');
  const isRecurringDismissed = useDismissedValue('blurredInsightsRecurring');
  // For example, 'blurred-insights_combined' covers both tabs and 'blurred-insights_spending' only
  // one. Without a viewer the slug is undefined and covers neither.
  const covers = (tab: string) =>
    slug === `blurred-insights_${tab}` || slug === 'blurred-insights_combined';
  return {
    showBlurredSpending: covers('spending') && !isSpendingDismissed,
    showBlurredRecurring: covers('recurring') && !isRecurringDismissed,
  };
}
