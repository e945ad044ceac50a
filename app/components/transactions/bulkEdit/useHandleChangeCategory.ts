/*
 * Changes the category of the selected transactions. The sheet hands the user's choice to the
 * handler from `useBulkEditAction`, which calls `plan`, runs the mutation, and then sends the
 * events and shows the toast that the plan describes.
 */
import { setTransactionsCategory } from '~/mutations/transactions/setTransactionsCategory';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { trackBulkEditCategoryChanged, trackBulkEditCategoryChangeError } from './bulkEditEvents';
import { theseTransactions } from './bulkEditWords';
import { useBulkEditAction, type BulkEditAction } from './useBulkEditAction';

const CHANGE_CATEGORY: BulkEditAction<'category'> = {
  openSheet: (onChangeCategory) =>
    openModal(Route.AppModal_BulkEditTransactionsChangeCategory, { onChangeCategory }),
  plan: ({ updates }, ids) => {
    // The id goes to the mutation and the events, while `updates.label` is used only in the
    // success toast.
    const event = { transactionCount: ids.length, newCategoryId: updates.category_id };
    return {
      run: async () => {
        const { data } = await setTransactionsCategory({
          transactionNodeIds: ids,
          transactionCategoryNodeId: updates.category_id,
        });
        // Without data this returns undefined. `useBulkEditAction` then reports the number of ids
        // sent and offers no undo.
        return data?.setTransactionsCategory;
      },
      trackSuccess: () => trackBulkEditCategoryChanged(event),
      trackError: (failure: { errorReason: string }) =>
        trackBulkEditCategoryChangeError({ ...event, ...failure }),
      success: (transactions) => `Changed category to "${updates.label}" for ${transactions}`,
      errorTitle: 'Error Changing Transaction Categories',
      error: `There was an error changing the category for ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleChangeCategory = () => useBulkEditAction(CHANGE_CATEGORY);
