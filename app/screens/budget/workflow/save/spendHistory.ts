/*
 * Loads the spend history together with the suggested savings target and spending budget for given
 * income and expense amounts. A second hook reuses the same query with zero amounts and returns
 * only the history, or null as long as there is none.
 */
import { useQuery } from '~/graphql/useQuery';
import { ensureIntegerFields } from '~/utilities/money/ensureIntegerFields';
import { SpendHistoryAndDefaultSavingsTargetForBudgetActivationDocument as Document } from './saveQueries.generated';

const LOGGING = {
  shouldLog: true,
  logPrefix: 'SpendHistoryAndDefaultSavingsTargetForBudgetActivation',
};

export function useSpendHistoryAndDefaultSavingsTargetForBudgetActivation(
  amounts: { customIncomeCents: number; everythingElseAmountCents: number },
  isEssential = true,
) {
  // Both amounts pass through ensureIntegerFields before they become query variables, and LOGGING
  // gives it the prefix for its messages.
  const [{ data, fetching }] = useQuery({
    query: Document,
    variables: ensureIntegerFields(
      amounts,
      ['customIncomeCents', 'everythingElseAmountCents'],
      LOGGING,
    ),
    isEssential,
  });
  // Until an answer arrives this is undefined, and so are the three values taken from it; callers
  // must allow for that.
  const answer = data?.viewer?.spendHistoryAndDefaultSavingsTargetForBudgetActivation;
  return {
    loading: fetching,
    spendHistory: answer?.spendHistory,
    defaultSavingsTarget: answer?.defaultSavingsTarget,
    calculatedSpendBudgetCents: answer?.calculatedSpendingBudgetCents,
  };
}

/**
 * Loads the spend history for analytics. If this fails, the setup continues instead of showing an
 * error page.
 */
export const useSpendHistoryForBudgetActivation = () =>
  useSpendHistoryAndDefaultSavingsTargetForBudgetActivation(
    { customIncomeCents: 0, everythingElseAmountCents: 0 },
    false,
  ).spendHistory ?? null;
