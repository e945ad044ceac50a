import { useRedux } from '~/state/store/useRedux';
import type { TransactionRulesListQuery } from '../Organize.generated';

type Edge = NonNullable<TransactionRulesListQuery['viewer']>['transactionRules']['edges'][number];

/**
 * `transactionRules` contains the rules from the last response. The list shows them until the next
 * response arrives.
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
