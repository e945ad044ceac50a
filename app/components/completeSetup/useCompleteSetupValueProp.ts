import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CompleteSetupValuePropDocument } from './CompleteSetupValuePropCohort.generated';

/**
 * Returns `off` for the checklist, or else the layout of the compact card. Does not set
 * `isEssential`, because a failed request would then replace the whole home screen with an error
 * page.
 */
export function useCompleteSetupValueProp() {
  const [{ data, fetching }] = useQuery({
    query: CompleteSetupValuePropDocument,
  });
  const variant = data?.viewer?.experiment.slug.replace('complete-setup-value-prop_', '') ?? 'off';
  return useMemo(() => ({ fetching, variant }), [fetching, variant]);
}
