import { useEffect, useLayoutEffect, useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { setFetching } from '~/state/slices/transactionRuleList/setFetching';
import { setLoadedTransactionRules } from '~/state/slices/transactionRuleList/setLoadedTransactionRules';
import { setVisibleTransactionRuleIds } from '~/state/slices/transactionRuleList/setVisibleTransactionRuleIds';
import { equalByValue } from '~/utilities/values/equalByValue';
import { TransactionRulesListDocument } from '../Organize.generated';
import { useTransactionRuleListState } from './useTransactionRuleListState';

/** The rules to list. Saving a rule widens a list of a few to all, through the store. */
export function useTransactionRules({
  transactionRuleIds = 'ALL',
}: {
  transactionRuleIds?: readonly string[] | 'ALL' | undefined;
}) {
  const { visibleTransactionRuleIds: visible, transactionRules: kept } =
    useTransactionRuleListState();
  // Until then the store holds the ids of an earlier visit, or none.
  const [isHandedOver, setIsHandedOver] = useState(false);
  if (!isHandedOver && equalByValue(visible, transactionRuleIds)) setIsHandedOver(true);
  useLayoutEffect(
    () => void setVisibleTransactionRuleIds(transactionRuleIds),
    [transactionRuleIds],
  );

  const [first, setFirst] = useState(20);
  const [{ data, previousData, fetching }] = useQuery({
    query: TransactionRulesListDocument,
    variables: visible === 'ALL' ? { first } : { first, ids: [...visible] },
    pause: !isHandedOver,
    isEssential: true,
  });
  // A longer list is asked for anew, and the rows that there are stay meanwhile.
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
