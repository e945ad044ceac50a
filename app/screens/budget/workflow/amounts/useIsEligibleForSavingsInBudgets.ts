/*
 * Asks the server, bypassing the cache, whether the amount left after bills allows savings in the
 * budget. `loading` means that no answer is present yet; a `false` answer ends it just as `true`
 * does.
 */
import { useQuery } from '~/graphql/useQuery';
import { IsEligibleForSavingsInBudgetsDocument } from './IsEligibleForSavingsInBudgets.generated';

export function useIsEligibleForSavingsInBudgets(everythingElseBudget = 0) {
  const [{ data }] = useQuery({
    query: IsEligibleForSavingsInBudgetsDocument,
    variables: { everythingElseBudget },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const isEligible = data?.viewer?.isEligibleForSavingsInBudgets;
  return { loading: isEligible === undefined, isEligibleForSavingsInBudgets: isEligible };
}
