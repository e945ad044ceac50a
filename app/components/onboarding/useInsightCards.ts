/*
 * Loads the insight teaser and derives cards, institution names and experiment cohorts from it.
 * While data is missing, fallbacks keep each field usable, such as `NO_COUNTS` and an empty list
 * of institutions.
 */
import { useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { createInsightCards, NO_COUNTS } from '~/models/onboarding/createInsightCards';
import { InsightTeaserDocument } from './InsightTeaser.generated';

const REDESIGNS = ['unlock', 'we-can-help'] as const;

export function useInsightCards() {
  const [{ data, fetching, stale }] = useQuery({
    query: InsightTeaserDocument,
    requestPolicy: 'network-only',
  });
  // Once is enough: a later refetch must not take the screen back to its loader.
  const [hasAnswered, setHasAnswered] = useState(false);
  // Setting state while rendering makes React render again at once, and the `hasAnswered` check
  // prevents a loop. A failed request also counts as an answer, so the loader does not stay
  // forever.
  if (!hasAnswered && !fetching && !stale) setHasAnswered(true);

  const viewer = data?.viewer;
  const subscriptionGroupCounts = viewer?.subscriptionGroupCounts ?? NO_COUNTS;
  // The suffix picks the cohort: `onboarding-teaser-screen-redesign_unlock` gives `unlock`, and an
  // unlisted or missing slug gives `off`.
  const redesign = viewer?.onboardingTeaserRedesignExperiment.slug;
  return {
    fetching: !hasAnswered,
    insightCards: createInsightCards(subscriptionGroupCounts),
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
