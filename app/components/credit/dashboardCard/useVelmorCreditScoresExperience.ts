import { useQuery } from '~/graphql/useQuery';
import { VelmorCreditScoresExperienceStatusDocument } from './VelmorCreditScoresExperienceStatus.generated';

export function useVelmorCreditScoresExperience() {
  const [{ data, fetching }] = useQuery({ query: VelmorCreditScoresExperienceStatusDocument });
  const subscription = data?.viewer?.experianSubscription;
  return {
    requiresVelmorCreditMigration: subscription?.requiresVelmorCreditMigration,
    subscriptionSource: subscription?.subscriptionSource,
    fetching,
  };
}
