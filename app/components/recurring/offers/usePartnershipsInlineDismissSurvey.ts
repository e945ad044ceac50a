import { useQuery } from '~/graphql/useQuery';

import { PartnershipsInlineDismissSurveyDocument } from './PartnershipsInlineDismissSurvey.generated';

/** If `enabled` is true, the app asks users why they dismiss an offer. */
export function usePartnershipsInlineDismissSurvey(): { fetching: boolean; enabled: boolean } {
  const [{ data, fetching, error }] = useQuery({
    query: PartnershipsInlineDismissSurveyDocument,
  });
  const slug = data?.viewer?.experiment?.slug ?? '';
  return { fetching, enabled: !fetching && !error && slug.endsWith('_on') };
}
