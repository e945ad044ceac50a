/*
 * Sets or clears what the selected transactions are ignored from. The value picked in the sheet
 * decides three things in `plan`: which pair of events is used, which label the success toast
 * shows, and what the mutation receives. `useBulkEditAction` then runs the plan and reports its
 * outcome.
 */
import { IGNORE_OPTIONS } from '~/models/transactions/IGNORE_OPTIONS';
import { setTransactionsIgnored } from '~/mutations/transactions/setTransactionsIgnored';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  trackBulkEditIgnoredFromBudget,
  trackBulkEditIgnoredFromEverything,
  trackBulkEditIgnoredRemoved,
  trackBulkEditIgnoreFromBudgetError,
  trackBulkEditIgnoreFromEverythingError,
  trackBulkEditRemoveIgnoredError,
} from './bulkEditEvents';
import { theseTransactions } from './bulkEditWords';
import { useBulkEditAction, type BulkEditAction } from './useBulkEditAction';

/**
 * Holds the events by the value of `ignoredFrom`, with `none` as the key for null, which cannot be
 * looked up itself. A new value needs an entry here, because `plan` destructures the result
 * without a fallback.
 */
const EVENTS = {
  budget: {
    trackSuccess: trackBulkEditIgnoredFromBudget,
    trackError: trackBulkEditIgnoreFromBudgetError,
  },
  everything: {
    trackSuccess: trackBulkEditIgnoredFromEverything,
    trackError: trackBulkEditIgnoreFromEverythingError,
  },
  none: {
    trackSuccess: trackBulkEditIgnoredRemoved,
    trackError: trackBulkEditRemoveIgnoredError,
  },
};

const IGNORE: BulkEditAction<'ignore'> = {
  openSheet: (onIgnore) => openModal(Route.AppModal_BulkEditTransactionsIgnore, { onIgnore }),
  plan: ({ updates: { ignoredFrom } }, ids) => {
    const { trackSuccess, trackError } = EVENTS[ignoredFrom ?? 'none'];
    // Searches for `ignoredFrom` itself, not for the 'none' key, so the label shown after clearing
    // must come from an option with that same null value.
    const label = IGNORE_OPTIONS.find(({ value }) => value === ignoredFrom)?.label ?? '';
    const transactionCount = ids.length;
    return {
      run: async () =>
        (await setTransactionsIgnored({ transactionNodeIds: ids, setIgnored: ignoredFrom })).data
          ?.setTransactionsIgnored,
      trackSuccess: () => trackSuccess({ transactionCount }),
      trackError: (failure: { errorReason: string }) =>
        trackError({ transactionCount, ...failure }),
      success: (transactions) => `Set ${transactions} to "${label}"`,
      errorTitle: 'Error Changing Transaction Ignore Status',
      error: `There was an error changing ignore status for ${theseTransactions(ids.length)}.`,
    };
  },
};

export const useHandleIgnore = () => useBulkEditAction(IGNORE);
