/*
 * Displays the outcome of a rule's match query, which the caller runs and passes in. A centred
 * panel covers loading, failure and an empty result, and otherwise the transactions fill a
 * scrollable list with the loader for more results in its footer.
 */
import { Box, Link, SafeAreaBox, Spinner, Text } from '~/component-library';
import { SwipeableTransactionListView } from '~/components/transactions/swipeList/SwipeableTransactionListView';
import type { useTransactionsMatchingRule } from './useTransactionsMatchingRule';

interface Props {
  matches: ReturnType<typeof useTransactionsMatchingRule>;
  emptyText: string;
}

export function MatchList({
  matches: { transactions, isLoading, hasFailed, retry, transactionsResultsLoader },
  emptyText,
}: Props) {
  // The order matters: loading hides an earlier error together with its retry link, and an error
  // hides transactions that are already loaded.
  if (isLoading || hasFailed || transactions.length === 0) {
    return (
      <Box flex={1} p={4} gap={2} alignItems="center" justifyContent="center">
        {isLoading ? (
          <Spinner size="large" />
        ) : (
          <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
            {hasFailed ? 'The preview didn’t load just now.' : emptyText}
          </Text.ParagraphLarge>
        )}
        {!isLoading && hasFailed && <Link label="Try again" onPress={retry} />}
      </Box>
    );
  }
  return (
    <Box flex={1}>
      <SwipeableTransactionListView
        transactions={transactions}
        backgroundColor="qz-color-surface-default"
        scrollEnabled
        ListFooterComponent={
          <SafeAreaBox edges={['bottom']}>{transactionsResultsLoader}</SafeAreaBox>
        }
      />
    </Box>
  );
}
