/*
 * Asks the service how many transactions fit a flat set of rule conditions. The conditions are
 * copied one by one into the v1 input, so a new condition has no effect on the count until it is
 * added here too.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { FlatMatchRules } from '~/models/transactionRules/FlatRule';
import { NumMatchingTransactionsDocument } from './NumMatchingTransactions.generated';

/** Returns how many transactions a rule would change, or 0 if that is unknown. */
export async function getNumMatchingTransactions({
  matchRules,
}: {
  matchRules: FlatMatchRules;
}): Promise<number> {
  const { data } = await executeGraphQLQuery(NumMatchingTransactionsDocument, {
    first: 10,
    matchRules: {
      v1: {
        transactionNameIs: matchRules.transactionNameIs,
        transactionNameContains: matchRules.transactionNameContains,
        serviceIdIs: matchRules.service?.id,
        amountIs: matchRules.amountIs,
        amountIsLess: matchRules.amountIsLess,
        amountIsGreater: matchRules.amountIsGreater,
        amountBetween: matchRules.amountBetween,
        accountIdIsIn: matchRules.accountIdIsIn as string[] | undefined,
      },
    },
  });
  // A rule that matches nothing gives 0 as well, so callers cannot tell that case from a missing
  // answer.
  return data?.viewer?.ruleTransactions.numMatchingTransactions ?? 0;
}
