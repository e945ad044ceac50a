import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CompleteSetupValuePropDocument } from './CompleteSetupValuePropCohort.generated';

/**
 * "off" for the checklist; otherwise how the compact card shows its tasks. The home asks as well, and a
 * question that fails must not take its tabs away.
 */
export function useCompleteSetupValueProp() {
  const [{ data, fetching }] = useQuery({
    query: CompleteSetupValuePropDocument,
  });
  const variant = data?.viewer?.experiment.slug.replace('complete-setup-value-prop_', '') ?? 'off';
  return useMemo(() => ({ fetching, variant }), [fetching, variant]);
}
