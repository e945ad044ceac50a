import { useRedux } from '~/state/store/useRedux';
import type { TransactionRulesListQuery } from '../Organize.generated';

type Edge = NonNullable<TransactionRulesListQuery['viewer']>['transactionRules']['edges'][number];

/** Which rules are to be listed, and those of the last answer, which stand in until the next. */
export function useTransactionRuleListState() {
  const { visibleTransactionRuleIds, loadedTransactionRules } = useRedux(
    (state) => state.transactionRuleList,
  );
  return {
    visibleTransactionRuleIds,
    transactionRules: (Object.values(loadedTransactionRules) as Edge[]).map(({ node }) => node),
  };
}
