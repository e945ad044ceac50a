import { useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { createInsightCards, NO_COUNTS } from '~/models/onboarding/createInsightCards';
import { useOnboardingTestingStore } from '~/state/stores/onboardingTesting/useOnboardingTestingStore';
import { InsightTeaserDocument } from '~/components/onboarding/InsightTeaser.generated';

const REDESIGNS = ['unlock', 'we-can-help'] as const;

/**
 * Always returns null. The teaser shows the user's own subscriptions, even if a test case is
 * selected in the debug menu.
 */
const useMockSubscriptionGroupCounts = (): typeof NO_COUNTS | null =>
  useOnboardingTestingStore(() => null);

export function useInsightCards() {
  const mockCounts = useMockSubscriptionGroupCounts();
  const [{ data, fetching, stale }] = useQuery({
    query: InsightTeaserDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Remembers the first response, so that reloading the data does not show the loader again.
  const [hasAnswered, setHasAnswered] = useState(false);
  if (!hasAnswered && !fetching && !stale) setHasAnswered(true);

  const viewer = data?.viewer;
  const subscriptionGroupCounts = viewer?.subscriptionGroupCounts ?? NO_COUNTS;
  const redesign = viewer?.onboardingTeaserRedesignExperiment.slug;
  return {
    fetching: !hasAnswered,
    insightCards: createInsightCards(mockCounts ?? subscriptionGroupCounts),
    subscriptionGroupCounts,
    userInstitutions: [
      ...new Set(viewer?.masterAccounts.edges.map(({ node }) => node.institution.name)),
    ],
    inOnboardingTeaserScreenNoDataExperiment:
      viewer?.onboardingTeaserScreenNoData.slug === 'onboarding-teaser-screen-no-data_on',
    onboardingTeaserRedesignExperimentCohort:
      REDESIGNS.find((name) => redesign === `onboarding-teaser-screen-redesign_${name}`) ??
      ('off' as const),
  };
}
