import { useQuery } from '~/graphql/useQuery';
import { VelmorCreditScoresExperienceStatusDocument } from './VelmorCreditScoresExperienceStatus.generated';

/**
 * Returns whether the user still has the old type of credit score and must switch to the new one.
 * `isUnknown` is true until the response arrives.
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
