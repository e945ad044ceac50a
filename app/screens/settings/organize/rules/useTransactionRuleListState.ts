import { useRedux } from '~/state/store/useRedux';
import type { TransactionRulesListQuery } from '../Organize.generated';

type Edge = NonNullable<TransactionRulesListQuery['viewer']>['transactionRules']['edges'][number];

/**
 * `transactionRules` contains the rules from the last response, so that the screen can show them
 * while it waits for a new response.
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
