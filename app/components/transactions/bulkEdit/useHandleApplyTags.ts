import { setTransactionTagsForTransactions } from '~/mutations/transactions/setTransactionTagsForTransactions';
import { Route } from '~/navigation/helpers/Route';
import {
  trackBulkEditTagsApplied,
  trackBulkEditTagsApplyError,
  trackBulkEditTagsRemoved,
  trackBulkEditTagsRemoveError,
} from './bulkEditEvents';
import type { BulkEditRequest } from './BulkEditRequest';
import { countOf, theseTransactions } from './bulkEditWords';
import { useBulkEditAction } from './useBulkEditAction';

const APPLY_TAGS = {
  route: Route.AppModal_BulkEditTransactionsApplyTags,
  parameter: 'onApplyTags',
  isUndoAlwaysOffered: true,
  plan: ({ updates: { tagIds } }: BulkEditRequest<'tags'>, ids: string[]) => {
    const event = { transactionCount: ids.length, tagCount: tagIds.length };
    const transactions = countOf(ids.length, 'transaction');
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
      success: isRemoval
        ? `Removed tags from ${transactions}`
        : `Applied ${countOf(tagIds.length, 'tag')} to ${transactions}`,
      errorTitle: isRemoval ? 'Error Removing Tags' : 'Error Applying Tags',
      error: `There was an error ${isRemoval ? 'removing tags from' : 'applying tags to'} ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleApplyTags = () => useBulkEditAction(APPLY_TAGS);
