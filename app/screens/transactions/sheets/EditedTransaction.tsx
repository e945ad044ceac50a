/*
 * Loads one transaction and passes it to the render function in `children`, so that forms start
 * with loaded values. A loader fills the time until there is an answer.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { useFirst } from '~/utilities/react/useFirst';
import {
  EditedTransactionDocument,
  type EditedTransactionQuery,
} from './EditedTransaction.generated';

/**
 * The member of the union with this `__typename`, so `children` need not handle null.
 */
type Transaction = Extract<EditedTransactionQuery['transaction'], { __typename: 'Transaction' }>;

interface Props {
  id: string;
  children: (transaction: Transaction) => ReactNode;
}

/**
 * Loads the transaction that a form edits. Later changes to the transaction do not affect the open
 * form.
 */
export function EditedTransaction({ id, children }: Props) {
  const [{ data }] = useFormQuery({ query: EditedTransactionDocument, variables: { id } });
  const transaction = useFirst(narrowNodeType(data?.transaction, 'Transaction'));
  if (transaction) return children(transaction);
  // Without `data` the answer is still pending. An answer with no transaction, or with another
  // type of node, falls through to the message below.
  if (!data) return <PageLoader />;
  return (
    <Box p={4}>
      <Text.ParagraphLarge align="center">
        This transaction is no longer available.
      </Text.ParagraphLarge>
    </Box>
  );
}
