import { useState } from 'react';
import { useMoreResultsLoader } from '~/components/transactionRules/useMoreResultsLoader';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import type { RuleState } from '~/models/transactionRules/RuleState';
import { serializeRule } from '~/models/transactionRules/serializeRule';
import {
  TransactionsMatchingRuleDocument,
  type TransactionsMatchingRuleQuery,
} from './TransactionsMatchingRule.generated';

export type MatchingTransaction = NonNullable<
  TransactionsMatchingRuleQuery['viewer']
>['ruleTransactions']['transactions']['edges'][number]['node'];

interface Options {
  /**
   * If true, a failed request replaces the whole screen with an error. Pass false on a screen with
   * input fields, to keep the user's input.
   */
  isEssential?: boolean;
}

/**
 * Loads the transactions that a rule matches. Never uses the cache, because the preview must show
 * what saving will change.
 */
export function useTransactionsMatchingRule(rule: RuleState, { isEssential = true }: Options = {}) {
  const [first, setFirst] = useState(10);
  const { matchRules } = serializeRule(rule);
  const [{ data, previousData, fetching, error, operation }, refetch] = useQuery({
    query: TransactionsMatchingRuleDocument,
    variables: { matchRules, first },
    requestPolicy: 'network-only',
    isEssential,
  });
  // Keeps showing the current matches while more of them load.
  const matches = (data ?? previousData)?.viewer?.ruleTransactions;
  const transactions = useMemoizedNodesFromConnection(matches?.transactions);
  const numMatchingTransactions = matches?.numMatchingTransactions ?? 0;
  const { resultsLoader, loadingMoreResults } = useMoreResultsLoader({
    numResultsLoaded: transactions.length,
    numMatchingResults: numMatchingTransactions,
    fetching,
    setFirst,
    analyticsName: 'Transactions Matching',
  });
  const isOfThisRule =
    JSON.stringify(operation?.variables.matchRules) === JSON.stringify(matchRules);
  return {
    transactions,
    numMatchingTransactions,
    isLoading: (!matches && !error) || (fetching && !(loadingMoreResults && isOfThisRule)),
    hasFailed: Boolean(error),
    retry: () => refetch(),
    transactionsResultsLoader: resultsLoader,
  };
}
