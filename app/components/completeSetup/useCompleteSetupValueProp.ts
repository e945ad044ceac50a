import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CompleteSetupValuePropDocument } from './CompleteSetupValuePropCohort.generated';

/**
 * Returns the variant of the dashboard's setup card. `off` is a checklist, and all others are
 * layouts of a compact card. The query is not `isEssential`, so its failure does not replace the
 * home screen with an error page.
 */
export function useCompleteSetupValueProp() {
  const [{ data, fetching }] = useQuery({
    query: CompleteSetupValuePropDocument,
  });
  const variant = data?.viewer?.experiment.slug.replace('complete-setup-value-prop_', '') ?? 'off';
  return useMemo(() => ({ fetching, variant }), [fetching, variant]);
}
