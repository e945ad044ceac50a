import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { createInsightCards, NO_COUNTS } from '~/models/onboarding/createInsightCards';
import { getStore } from '~/state/store/getStore';
import { InsightTeaserDocument } from './InsightTeaser.generated';
import { OnboardingTeaserScreenNoDataDocument } from './OnboardingCohorts.generated';

/**
 * Returns whether to show the insights teaser. Users without insights see a general version, at
 * most once and only if an experiment enables it.
 */
export async function determineInsightTeaserEligibility(): Promise<boolean> {
  if (getStore().getState().dismissables.noDataTeaserScreenShown) return false;
  const teaser = await executeGraphQLQuery(InsightTeaserDocument);
  const counts = teaser.data?.viewer?.subscriptionGroupCounts ?? NO_COUNTS;
  if (createInsightCards(counts).length > 0) return true;
  const { data } = await executeGraphQLQuery(OnboardingTeaserScreenNoDataDocument);
  return data?.viewer?.experiment.slug === 'onboarding-teaser-screen-no-data_on';
}
