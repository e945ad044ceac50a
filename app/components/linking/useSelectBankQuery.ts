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
 * Returns the institutions that the user can link. An error does not replace the screen, because
 * the user would lose the typed text. The screen must show the error itself.
 */
export function useSelectBankQuery({ query, institutionConnectPurpose, pause = false }: Search) {
  const popular = !query;
  const variables = { popular, query: query || null, institutionConnectPurpose };
  const [{ data, previousData, error, fetching, stale }, execute] = useQuery({
    query: SelectBankDocument,
    variables,
    // Reloads cached banks, too, because their status changes and the URLs of their own sign-in
    // pages expire.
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
   * Waits for the service's response and returns it. The user may choose a bank before the response
   * arrives, because the app remembers the popular banks.
   */
  const waitForAnswer = async () =>
    shown ?? (await executeGraphQLQuery(SelectBankDocument, variables)).data;

  return { data, institutions, execute, fetching, error, waitForAnswer };
}
