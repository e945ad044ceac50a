/*
 * Loads the user's experiment group, passes it through `useVariantInTime`, and converts the
 * resulting slug to flags.
 */
import { useMemo } from 'react';
import { useVariantInTime } from '~/experiments/useVariantInTime';
import { useQuery } from '~/graphql/useQuery';
import { getSpendMonitorActivation } from './getSpendMonitorActivation';
import { SimpleSpendMonitorActivationCohortDocument } from './SimpleSpendMonitorActivationCohort.generated';

/** Returns whether the app offers the user a spend limit, which depends on an experiment. */
export function useSpendMonitorActivationEligibility() {
  const [state] = useQuery({ query: SimpleSpendMonitorActivationCohortDocument });
  const answer = state.data?.viewer?.ssmActivationCohort.slug;
  const { slug, fetching } = useVariantInTime('spend-monitor-activation', answer, state);
  // The conversion builds a new object each time, so the memo keeps the result stable for effects
  // and memos that depend on it. An undefined slug makes every flag false.
  return useMemo(
    () => ({ fetching, ssmActivationEligibility: getSpendMonitorActivation(slug) }),
    [slug, fetching],
  );
}
