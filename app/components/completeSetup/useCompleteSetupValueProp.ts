import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CompleteSetupValuePropDocument } from './CompleteSetupValuePropCohort.generated';

/**
 * Returns `off` for the checklist, or else the layout of the compact card. The query is not
 * essential. Otherwise, an error page would replace the whole home screen if the request failed.
 */
export function useCompleteSetupValueProp() {
  const [{ data, fetching }] = useQuery({
    query: CompleteSetupValuePropDocument,
  });
  const variant = data?.viewer?.experiment.slug.replace('complete-setup-value-prop_', '') ?? 'off';
  return useMemo(() => ({ fetching, variant }), [fetching, variant]);
}
