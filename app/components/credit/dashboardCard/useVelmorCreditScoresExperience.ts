import { useQuery } from '~/graphql/useQuery';
import { VelmorCreditScoresExperienceStatusDocument } from './VelmorCreditScoresExperienceStatus.generated';

/**
 * Returns whether the user must migrate their credit score. `isUnknown` is true until the response
 * arrives.
 */
export function useVelmorCreditScoresExperience({ isEssential = false } = {}) {
  const [{ data }] = useQuery({ query: VelmorCreditScoresExperienceStatusDocument, isEssential });
  const subscription = data?.viewer?.experianSubscription;
  return {
    requiresVelmorCreditMigration: subscription?.requiresVelmorCreditMigration,
    subscriptionSource: subscription?.subscriptionSource,
    isUnknown: !data,
  };
}
