import { useQuery } from '~/graphql/useQuery';
import { VelmorCreditScoresExperienceStatusDocument } from './VelmorCreditScoresExperienceStatus.generated';

/** While it is unknown whether the score has to be moved over, nobody counts as moved. */
export function useVelmorCreditScoresExperience({ isEssential = false } = {}) {
  const [{ data }] = useQuery({ query: VelmorCreditScoresExperienceStatusDocument, isEssential });
  const subscription = data?.viewer?.experianSubscription;
  return {
    requiresVelmorCreditMigration: subscription?.requiresVelmorCreditMigration,
    subscriptionSource: subscription?.subscriptionSource,
    isUnknown: !data,
  };
}
