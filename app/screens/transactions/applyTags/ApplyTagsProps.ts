import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';

export interface ApplyTagsProps {
  onRequestClose: () => void;
  /** Writes the chosen tags and closes the sheet; it leaves it open when that fails. */
  onSubmit: (submission: {
    tags: readonly TransactionTag[];
    onRequestClose: () => void;
  }) => Promise<unknown> | void;
  /** Chosen at first. */
  transactionTags: readonly { id: string }[];
  headerText?: string | undefined;
  buttonText?: string | undefined;
  /** Without it any choice counts as a change. */
  hasChanges?: ((tags: readonly TransactionTag[]) => boolean) | undefined;
}
