import { useQuery } from '~/graphql/useQuery';
import { VelmorCreditScoresExperienceStatusDocument } from './VelmorCreditScoresExperienceStatus.generated';

/**
 * `requiresVelmorCreditMigration` is true if the user must switch from the old type of credit score
 * to the new one. `isUnknown` is true until the response arrives.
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
