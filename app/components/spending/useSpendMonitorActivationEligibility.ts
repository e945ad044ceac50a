import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { SimpleSpendMonitorActivationCohortDocument } from './SimpleSpendMonitorActivationCohort.generated';

/** Whether, and by which way, the user gets a spend limit. Until the answer nothing is true. */
export function useSpendMonitorActivationEligibility() {
  const [{ data, fetching }] = useQuery({ query: SimpleSpendMonitorActivationCohortDocument });
  const slug = data?.viewer?.ssmActivationCohort.slug;

  return useMemo(() => {
    const is = (variant: string) => slug === `spend-monitor-activation_${variant}`;
    const deoActivation = is('dynamic-extended-onboarding');
    const inAppNoActivationFlow = is('in-app-no-activation');
    const inAppWithActivationFlow = is('in-app-with-activation');
    const standaloneOnboarding = is('standalone-onboarding');
    const showInAppActivationFlow =
      deoActivation || inAppWithActivationFlow || standaloneOnboarding;
    return {
      fetching,
      ssmActivationEligibility: {
        deoActivation,
        inAppNoActivationFlow,
        inAppWithActivationFlow,
        standaloneOnboarding,
        showInAppActivationFlow,
        inAnyActivationCohort: showInAppActivationFlow || inAppNoActivationFlow,
      },
    };
  }, [slug, fetching]);
}
