/*
 * Lists the transaction rules, with a loader for further pages and a reset link at the end.
 * `useTransactionRules` supplies the rules and the paging state, and `useMoreResultsLoader` turns
 * that state into the element shown below the list.
 */
import { Box, ScrollBox, Spinner } from '~/component-library';
import { useMoreResultsLoader } from '~/components/transactionRules/useMoreResultsLoader';
import { CreateRuleIcon, EmptyList } from '../EmptyList';
import { AdditionalActions } from './AdditionalActions';
import { TransactionRule } from './TransactionRule';
import { useTransactionRules } from './useTransactionRules';
import { useCreateNewTransactionRule } from './useCreateNewTransactionRule';

function TransactionRulesListEmptyView() {
  const { createNewTransactionRule } = useCreateNewTransactionRule();
  return (
    <EmptyList
      picture={<CreateRuleIcon />}
      text="Set up a rule and we’ll automatically edit your transactions, like change categories, rename, ignore, or mark as recurring."
      label="New Rule"
      onCreate={createNewTransactionRule}
    />
  );
}

export function ManageTransactionRulesScreen({
  transactionRuleIds,
}: {
  /**
   * Limits the list to these ids; undefined means all rules.
   */
  transactionRuleIds?: readonly string[] | undefined;
}) {
  const { transactionRules, fetching, hasNextPage, setFirst } = useTransactionRules({
    transactionRuleIds,
  });
  const { resultsLoader } = useMoreResultsLoader({
    numResultsLoaded: transactionRules.length,
    hasNextPage,
    fetching,
    setFirst,
    analyticsName: 'Transaction Rules',
    label: 'See more',
  });

  // Checked before `fetching`, so rules already on screen stay there while more of them load.
  if (transactionRules.length > 0) {
    return (
      <ScrollBox flex={1} safeBottom p={2} gap={1.5}>
        {transactionRules.map((rule) => (
          <TransactionRule key={rule.id} rule={rule} />
        ))}
        {resultsLoader}
        <AdditionalActions />
      </ScrollBox>
    );
  }
  // The hook also reports `fetching` while it has no answer yet. The invitation to create a rule
  // thus appears only once an answer has come back without rules to show.
  return fetching ? (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Spinner size="large" accessibilityLabel="Loading transaction rules" />
    </Box>
  ) : (
    <TransactionRulesListEmptyView />
  );
}
