/*
 * Gives the selected transactions one common name, entered in a sheet. The same text goes to the
 * mutation, then to the events and last to the success toast, an order that `useBulkEditAction`
 * keeps.
 */
import { renameTransactions } from '~/mutations/transactions/renameTransactions';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { trackBulkEditRenamed, trackBulkEditRenameError } from './bulkEditEvents';
import { theseTransactions } from './bulkEditWords';
import { useBulkEditAction, type BulkEditAction } from './useBulkEditAction';

const RENAME: BulkEditAction<'rename'> = {
  openSheet: (onRename) => openModal(Route.AppModal_BulkEditTransactionsRename, { onRename }),
  plan: ({ updates: { name } }, ids) => {
    const event = { transactionCount: ids.length, newName: name };
    return {
      // Errors are not caught here, because `useBulkEditAction` needs them to send the error
      // event, show the warning toast and return false to the sheet.
      run: async () =>
        (await renameTransactions({ transactionNodeIds: ids, customName: name })).data
          ?.renameTransactions,
      trackSuccess: () => trackBulkEditRenamed(event),
      trackError: (failure: { errorReason: string }) =>
        trackBulkEditRenameError({ ...event, ...failure }),
      success: (transactions) => `Renamed ${transactions} to "${name}"`,
      errorTitle: 'Error Renaming Transactions',
      error: `There was an error renaming ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleRename = () => useBulkEditAction(RENAME);
