import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { getSpendMonitorActivation } from './getSpendMonitorActivation';
import { SimpleSpendMonitorActivationCohortDocument } from './SimpleSpendMonitorActivationCohort.generated';

/** Until the answer nothing is true. */
export function useSpendMonitorActivationEligibility() {
  const [{ data, fetching }] = useQuery({ query: SimpleSpendMonitorActivationCohortDocument });
  const slug = data?.viewer?.ssmActivationCohort.slug;
  return useMemo(
    () => ({ fetching, ssmActivationEligibility: getSpendMonitorActivation(slug) }),
    [slug, fetching],
  );
}
