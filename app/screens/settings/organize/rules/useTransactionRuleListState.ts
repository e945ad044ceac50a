import { useRedux } from '~/state/store/useRedux';
import type { TransactionRulesListQuery } from '../Organize.generated';

type Edge = NonNullable<TransactionRulesListQuery['viewer']>['transactionRules']['edges'][number];

/**
 * Returns the ids of the rules to list, and the last loaded rules, which are shown until the next
 * response.
 */
export function useTransactionRuleListState() {
  const { visibleTransactionRuleIds, loadedTransactionRules } = useRedux(
    (state) => state.transactionRuleList,
  );
  return {
    visibleTransactionRuleIds,
    transactionRules: (Object.values(loadedTransactionRules) as Edge[]).map(({ node }) => node),
  };
}
