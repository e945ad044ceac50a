/*
 * Loads a transaction by its id and shows a spinner, a notice or the details. The details appear
 * only once the loaded id equals the requested one, so data of a previous transaction is not shown
 * under a new id.
 */
import { Box, Button, Spinner, Text } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import {
  TransactionDetail_TransactionFragmentDoc,
  TransactionDetailDocument,
} from './TransactionDetail.generated';
import { TransactionDetailBody } from './TransactionDetailBody';
import type { TransactionNavigation } from './TransactionNavigation';

interface Props extends TransactionNavigation {
  transactionId: string;
  isIncome?: boolean | undefined;
}

export function TransactionDetailScreen({ transactionId, isIncome, ...navigation }: Props) {
  const [{ data, fetching, stale }, refetch] = useQuery({
    query: TransactionDetailDocument,
    variables: { transactionId },
    isEssential: true,
  });
  const node = data?.transaction;

  // Shows a spinner while the transaction loads, or a notice if it has been deleted.
  if (node?.id !== transactionId) {
    // Null means that the server found no transaction, while undefined means that there is no
    // answer yet. A null that is stale or still being fetched may be outdated, so the spinner
    // stays until it is confirmed.
    const isGone = data?.transaction === null && !fetching && !stale;
    return (
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        gap={3}
        p={3}
        backgroundColor="qz-color-surface-subtle"
      >
        {isGone ? (
          <>
            <Text.ParagraphLarge align="center">
              This transaction is no longer available.
            </Text.ParagraphLarge>
            <Button variant="secondary" label="Go back" onPress={navigation.goBack} />
          </>
        ) : (
          <Spinner size="large" accessibilityLabel="Loading" />
        )}
      </Box>
    );
  }
  // Narrows the type for the fragment below, and fails loudly if the id belongs to another kind of
  // object.
  if (node.__typename !== 'Transaction') {
    throw new Error(`Expected Transaction, got ${node.__typename}`);
  }
  return (
    <TransactionDetailBody
      // Discards unfinished edits when the screen changes to another transaction.
      key={node.id}
      transaction={getFragment(TransactionDetail_TransactionFragmentDoc, node)}
      isIncome={isIncome}
      refetch={refetch}
      {...navigation}
    />
  );
}
