import type { DateTime } from 'luxon';
import type { SelectionState } from '~/models/budget/amountOptions';
import type { ChargeRecord } from '~/models/budget/workflowCharges';
import type {
  RecentBillTransaction,
  RecentIncomeTransaction,
  Records,
} from '~/models/budget/workflowRecords';
import { atomForFlow } from '~/state/atoms/atomForFlow';
import { atomForSession } from '~/state/atoms/atomForSession';
import type { WorkflowChargeFragment } from '../sync/workflowQueries.generated';

// These atoms store only the records and the user's choices. Totals are computed from them, so they
// are never out of date.

export type Charge = ChargeRecord<WorkflowChargeFragment>;

export const billsWorkflowAtom = atomForFlow<Records<Charge>>({});
export const billPaymentsWorkflowAtom = atomForFlow<Records<RecentBillTransaction>>({});
export const utilitiesWorkflowAtom = atomForFlow<Records<Charge>>({});
export const subscriptionWorkflowAtom = atomForFlow<Records<Charge>>({});
export const otherSubscriptionWorkflowAtom = atomForFlow<Records<Charge>>({});

/**
 * The ids of charges that the user adds during the setup. Once these charges have loaded, the setup
 * selects them automatically.
 */
export const addedChargesAtom = atomForFlow<readonly string[]>([]);

/**
 * The deposits that the income step lists. Kept until logout, so that the next setup remembers the
 * user's selection.
 */
export const recentIncomeWorkflowAtom = atomForSession<Records<RecentIncomeTransaction>>({});

/** The date of the user's oldest bank transaction. */
export const historyStartAtom = atomForSession<DateTime | null>(null);

const NOTHING_CHOSEN: SelectionState = { selection: null, amount: 0, customAmount: 0 };

export const budgetSelectionStateAtom = atomForFlow(NOTHING_CHOSEN);
export const billsSelectedStateAtom = atomForFlow(NOTHING_CHOSEN);
