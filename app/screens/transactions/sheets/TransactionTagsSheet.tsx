/*
 * Connects the sheet for choosing tags to a loaded transaction. The visible tags of the
 * transaction become the preselection, and the submission goes back to the caller together with
 * them.
 */
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import type { TransactionTagsSetFragmentDoc } from '~/components/transactions/tags/TransactionTagsSet.generated';
import { useVisibleTransactionTags } from '~/components/transactions/tags/useVisibleTransactionTags';
import type { FragmentType } from '~/graphql/getFragment';
import { TransactionTagsApplicationSheet } from '../applyTags/TransactionTagsApplicationSheet';
import { EditedTransaction } from './EditedTransaction';

interface Props {
  transactionId: string;
  /** Saves the tags, and closes the sheet if that succeeds. */
  onSubmit: (submission: {
    transactionTags: readonly TransactionTag[];
    tags: readonly TransactionTag[];
    onRequestClose: () => void;
  }) => Promise<unknown>;
  onRequestClose: () => void;
}

function TagsForm({
  transaction,
  onSubmit,
  onRequestClose,
}: Omit<Props, 'transactionId'> & {
  transaction: FragmentType<typeof TransactionTagsSetFragmentDoc>;
}) {
  // The same array serves as the preselection and as `transactionTags` in the submission. The
  // caller can therefore compare the tags from before with the chosen `tags`. While there are no
  // tags to read, the list is empty.
  const transactionTags = useVisibleTransactionTags(transaction).tags ?? [];
  return (
    <TransactionTagsApplicationSheet
      transactionTags={transactionTags}
      onSubmit={(submission) => onSubmit({ ...submission, transactionTags })}
      onRequestClose={onRequestClose}
    />
  );
}

export const TransactionTagsSheet = ({ transactionId, ...form }: Props) => (
  <EditedTransaction id={transactionId}>
    {(transaction) => <TagsForm {...form} transaction={transaction} />}
  </EditedTransaction>
);
