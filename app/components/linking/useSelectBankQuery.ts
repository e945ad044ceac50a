import { useEffect, useMemo } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { useQuery } from '~/graphql/useQuery';
import { usePopularInstitutions } from './usePopularInstitutions';
import { SelectBankDocument } from './UseSelectBankQuery.generated';

interface Search {
  /** If empty, the popular institutions are loaded. */
  query?: string | null | undefined;
  institutionConnectPurpose?: InstitutionConnectPurpose | undefined;
  pause?: boolean;
}

/**
 * Returns the institutions that the user can link. The calling screen must show errors itself,
 * because an automatic error page would delete the typed text.
 */
export function useSelectBankQuery({ query, institutionConnectPurpose, pause = false }: Search) {
  const popular = !query;
  const variables = { popular, query: query || null, institutionConnectPurpose };
  const [{ data, previousData, error, fetching, stale }, execute] = useQuery({
    query: SelectBankDocument,
    variables,
    // Reloads the banks even if they are cached, because their status changes and the URLs of their
    // sign-in pages expire.
    requestPolicy: 'cache-and-network',
    pause,
  });

  // Keeps the previous results while the user types.
  const shown = data ?? previousData;
  const known = usePopularInstitutions((state) => state.institutions);
  const answered = useMemo(
    () => shown?.viewer?.institutions.edges.map(({ node }) => node) ?? [],
    [shown],
  );
  const institutions = useMemo(() => {
    if (!popular || !known) return answered;
    // Keeps the order of the list, so nothing moves under the user's finger. Only the details of
    // each bank are updated.
    const latest = new Map(answered.map((institution) => [institution.id, institution]));
    return known.map((institution) => latest.get(institution.id) ?? institution);
  }, [popular, known, answered]);

  const isComplete = popular && !!data && !fetching && !stale;
  useEffect(() => {
    if (isComplete && !known) usePopularInstitutions.setState({ institutions: answered });
  }, [isComplete, known, answered]);

  /**
   * Waits for the service's response if necessary, and returns it. Because the app remembers
   * popular banks, the user can choose one before the response arrives.
   */
  const waitForAnswer = async () =>
    shown ?? (await executeGraphQLQuery(SelectBankDocument, variables)).data;

  return { data, institutions, execute, fetching, error, waitForAnswer };
}
