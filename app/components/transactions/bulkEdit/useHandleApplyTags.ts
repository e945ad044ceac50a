/*
 * Applies tags to the selected transactions, or removes their tags, through one sheet and one
 * mutation. `useBulkEditAction` opens the sheet and calls `plan` with the submitted tag ids, and
 * the plan supplies the request, the events and the texts. An empty list of tags counts as a
 * removal, which switches the events and the texts but not the mutation.
 */
import { setTransactionTagsForTransactions } from '~/mutations/transactions/setTransactionTagsForTransactions';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  trackBulkEditTagsApplied,
  trackBulkEditTagsApplyError,
  trackBulkEditTagsRemoved,
  trackBulkEditTagsRemoveError,
} from './bulkEditEvents';
import { countOf, theseTransactions } from './bulkEditWords';
import { useBulkEditAction, type BulkEditAction } from './useBulkEditAction';

const APPLY_TAGS: BulkEditAction<'tags'> = {
  openSheet: (onApplyTags) =>
    openModal(Route.AppModal_BulkEditTransactionsApplyTags, { onApplyTags }),
  isUndoAlwaysOffered: true,
  plan: ({ updates: { tagIds } }, ids) => {
    const event = { transactionCount: ids.length, tagCount: tagIds.length };
    // For 3 transactions, 2 tag ids lead to "Applied 2 tags to 3 transactions", and an empty list
    // leads to "Removed tags from 3 transactions".
    const isRemoval = tagIds.length === 0;
    return {
      run: async () => {
        const { data } = await setTransactionTagsForTransactions({
          transactionIds: ids,
          transactionTagIds: [...tagIds],
        });
        return data?.setTransactionTagsForTransactions;
      },
      trackSuccess: () => (isRemoval ? trackBulkEditTagsRemoved : trackBulkEditTagsApplied)(event),
      trackError: (failure: { errorReason: string }) =>
        (isRemoval ? trackBulkEditTagsRemoveError : trackBulkEditTagsApplyError)({
          ...event,
          ...failure,
        }),
      success: (transactions) =>
        isRemoval
          ? `Removed tags from ${transactions}`
          : `Applied ${countOf(tagIds.length, 'tag')} to ${transactions}`,
      errorTitle: isRemoval ? 'Error Removing Tags' : 'Error Applying Tags',
      error: `There was an error ${isRemoval ? 'removing tags from' : 'applying tags to'} ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleApplyTags = () => useBulkEditAction(APPLY_TAGS);
