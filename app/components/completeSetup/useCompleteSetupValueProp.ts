import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CompleteSetupValuePropDocument } from './CompleteSetupValuePropCohort.generated';

/**
 * Returns the variant of the dashboard's setup card. `off` is a checklist, and the other variants
 * are compact cards. If the request fails, the dashboard shows the checklist instead of an error
 * page.
 */
export function useCompleteSetupValueProp() {
  const [{ data, fetching }] = useQuery({
    query: CompleteSetupValuePropDocument,
  });
  const variant = data?.viewer?.experiment.slug.replace('complete-setup-value-prop_', '') ?? 'off';
  return useMemo(() => ({ fetching, variant }), [fetching, variant]);
}
