import { useEffect, useLayoutEffect, useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { setFetching } from '~/state/slices/transactionRuleList/setFetching';
import { setLoadedTransactionRules } from '~/state/slices/transactionRuleList/setLoadedTransactionRules';
import { setVisibleTransactionRuleIds } from '~/state/slices/transactionRuleList/setVisibleTransactionRuleIds';
import { equalByValue } from '~/utilities/values/equalByValue';
import { TransactionRulesListDocument } from '../Organize.generated';
import { useTransactionRuleListState } from './useTransactionRuleListState';

/**
 * Returns the rules with the given ids, or all rules by default. After the user saves a rule,
 * returns all, because the given ids may not include that rule.
 */
export function useTransactionRules({
  transactionRuleIds = 'ALL',
}: {
  transactionRuleIds?: readonly string[] | 'ALL' | undefined;
}) {
  const { visibleTransactionRuleIds: visible, transactionRules: kept } =
    useTransactionRuleListState();
  // The store may still contain the ids of an earlier visit. The query waits until this screen's
  // `transactionRuleIds` have replaced them.
  const [hasOwnIds, setHasOwnIds] = useState(false);
  if (!hasOwnIds && equalByValue(visible, transactionRuleIds)) setHasOwnIds(true);
  useLayoutEffect(
    () => void setVisibleTransactionRuleIds(transactionRuleIds),
    [transactionRuleIds],
  );

  const [first, setFirst] = useState(20);
  const [{ data, previousData, fetching }] = useQuery({
    query: TransactionRulesListDocument,
    variables: visible === 'ALL' ? { first } : { first, ids: [...visible] },
    pause: !hasOwnIds,
    isEssential: true,
  });
  // Keeps showing the current rules while more rules load.
  const answer = (data ?? previousData)?.viewer?.transactionRules;
  useEffect(() => void setFetching(fetching), [fetching]);
  useEffect(() => {
    if (answer) setLoadedTransactionRules(answer.edges);
  }, [answer]);

  const rules = answer?.edges.map(({ node }) => node) ?? kept;
  return {
    transactionRules:
      visible === 'ALL' ? rules : visible.flatMap((id) => rules.filter((rule) => rule.id === id)),
    fetching: fetching || !answer,
    hasNextPage: answer?.pageInfo.hasNextPage,
    setFirst,
  };
}
