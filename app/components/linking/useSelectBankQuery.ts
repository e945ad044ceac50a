import { useEffect, useMemo } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { useQuery } from '~/graphql/useQuery';
import { usePopularInstitutions } from './usePopularInstitutions';
import { SelectBankDocument } from './UseSelectBankQuery.generated';

interface Search {
  /** Without a text the popular ones are asked for. */
  query?: string | null | undefined;
  institutionConnectPurpose?: InstitutionConnectPurpose | undefined;
  pause?: boolean;
}

/** The institutions that can be linked. A failure is left to the screen, which holds a typed text. */
export function useSelectBankQuery({ query, institutionConnectPurpose, pause = false }: Search) {
  const popular = !query;
  const variables = { popular, query: query || null, institutionConnectPurpose };
  const [{ data, previousData, error, fetching, stale }, execute] = useQuery({
    query: SelectBankDocument,
    variables,
    // Banks go down and come back, and the addresses of their own pages run out.
    requestPolicy: 'cache-and-network',
    pause,
  });

  // While the user types, what the last text found stays.
  const shown = data ?? previousData;
  const known = usePopularInstitutions((state) => state.institutions);
  const answered = useMemo(
    () => shown?.viewer?.institutions.edges.map(({ node }) => node) ?? [],
    [shown],
  );
  const institutions = useMemo(() => {
    if (!popular || !known) return answered;
    // The list keeps its order under the user's finger; what it tells of a bank is the newest.
    const latest = new Map(answered.map((institution) => [institution.id, institution]));
    return known.map((institution) => latest.get(institution.id) ?? institution);
  }, [popular, known, answered]);

  const isComplete = popular && !!data && !fetching && !stale;
  useEffect(() => {
    if (isComplete && !known) usePopularInstitutions.setState({ institutions: answered });
  }, [isComplete, known, answered]);

  /** For what any search tells. The popular ones are shown before the first has an answer. */
  const waitForAnswer = async () =>
    shown ?? (await executeGraphQLQuery(SelectBankDocument, variables)).data;

  return { data, institutions, execute, fetching, error, waitForAnswer };
}
