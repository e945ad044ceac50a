import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';

export interface ApplyTagsProps {
  onRequestClose: () => void;
  /** Saves the selected tags and closes the sheet. If saving fails, the sheet stays open. */
  onSubmit: (submission: {
    tags: readonly TransactionTag[];
    onRequestClose: () => void;
  }) => Promise<unknown> | void;
  /** The tags that are selected at first. */
  transactionTags: readonly { id: string }[];
  headerText?: string | undefined;
  buttonText?: string | undefined;
  /**
   * Returns whether the selection differs from the saved one. If missing, every selection counts as
   * a change.
   */
  hasChanges?: ((tags: readonly TransactionTag[]) => boolean) | undefined;
}
