/*
 * Sends the cohort queries of two agent tier experiments; `handleNextStep` awaits the first and
 * sends the second only if the answer carries the slug ending in `_on`.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import {
  GetAgentTierMvp0426CohortDocument,
  GetAgentTierOnboardingIteration0526CohortDocument,
} from './OnboardingNavigator.generated';

export async function joinAgentTierMvpExperiment(): Promise<boolean> {
  const { data } = await executeGraphQLQuery(GetAgentTierMvp0426CohortDocument);
  return data?.viewer?.cohort.slug === 'agent-tier-mvp-04-26_on';
}

export async function joinAgentTierOnboardingIterationExperiment(): Promise<void> {
  await executeGraphQLQuery(GetAgentTierOnboardingIteration0526CohortDocument);
}
