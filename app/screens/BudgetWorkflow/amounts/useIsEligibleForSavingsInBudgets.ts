/*
 * Asks the server, not the cache, whether the viewer is eligible with the given amount, and
 * reports loading until an answer for that amount is there.
 */
import { useQuery } from '~/graphql/useQuery';
import { IsEligibleForSavingsInBudgetsDocument } from './IsEligibleForSavingsInBudgets.generated';

export function useIsEligibleForSavingsInBudgets(everythingElseBudget = 0) {
  const [{ data, operation }] = useQuery({
    query: IsEligibleForSavingsInBudgetsDocument,
    variables: { everythingElseBudget },
    requestPolicy: 'network-only',
  });
  // An answer for another amount is none.
  const isAnswered = operation?.variables.everythingElseBudget === everythingElseBudget;
  const isEligible = isAnswered ? data?.viewer?.isEligibleForSavingsInBudgets : undefined;
  // Null counts as an answer, since only undefined means loading.
  return { loading: isEligible === undefined, isEligibleForSavingsInBudgets: isEligible };
}
