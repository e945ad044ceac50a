/*
 * Opens the tag sheet for a bulk edit. The tags from `useCommonTags` start out checked, and on
 * submit the selected tags are reduced to their ids for `apply`.
 */
import type { BulkEditHandler } from '~/components/transactions/bulkEdit/BulkEditRequest';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';
import { TransactionTagsApplicationSheet } from '../applyTags/TransactionTagsApplicationSheet';
import { useBulkEditSheet } from './useBulkEditSheet';
import { useCommonTags } from './useCommonTags';

interface Props {
  onApplyTags: BulkEditHandler<'tags'>;
  onRequestClose: () => void;
}

export function BulkEditApplyTagsSheet({ onApplyTags, onRequestClose }: Props) {
  // The hook gets `onRequestClose` too, because the submit handler below uses only `tags` and
  // ignores the callback that comes with them.
  const { transactions, apply, applyLabel } = useBulkEditSheet({
    type: 'tags',
    onApply: onApplyTags,
    onRequestClose,
  });
  const { commonTags, hasChanges } = useCommonTags(transactions);
  return (
    <TransactionTagsApplicationSheet
      headerText="Apply tags"
      buttonText={applyLabel}
      transactionTags={commonTags}
      hasChanges={hasChanges}
      onRequestClose={onRequestClose}
      onSubmit={({ tags }: { tags: readonly TransactionTag[] }) =>
        apply({ tagIds: tags.map(({ id }) => id) })
      }
    />
  );
}
