import { renameTransactions } from '~/mutations/transactions/renameTransactions';
import { Route } from '~/navigation/helpers/Route';
import { trackBulkEditRenamed, trackBulkEditRenameError } from './bulkEditEvents';
import type { BulkEditRequest } from './BulkEditRequest';
import { countOf, theseTransactions } from './bulkEditWords';
import { useBulkEditAction } from './useBulkEditAction';

const RENAME = {
  route: Route.AppModal_BulkEditTransactionsRename,
  parameter: 'onRename',
  plan: ({ updates: { name } }: BulkEditRequest<'rename'>, ids: string[]) => {
    const event = { transactionCount: ids.length, newName: name };
    return {
      run: async () =>
        (await renameTransactions({ transactionNodeIds: ids, customName: name })).data
          ?.renameTransactions,
      trackSuccess: () => trackBulkEditRenamed(event),
      trackError: (failure: { errorReason: string }) =>
        trackBulkEditRenameError({ ...event, ...failure }),
      success: `Renamed ${countOf(ids.length, 'transaction')} to "${name}"`,
      errorTitle: 'Error Renaming Transactions',
      error: `There was an error renaming ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleRename = () => useBulkEditAction(RENAME);
