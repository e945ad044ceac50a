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

// Only records and choices are kept. Every total is worked out from them, so none can lag behind.

export type Charge = ChargeRecord<WorkflowChargeFragment>;

export const billsWorkflowAtom = atomForFlow<Records<Charge>>({});
export const billPaymentsWorkflowAtom = atomForFlow<Records<RecentBillTransaction>>({});
export const utilitiesWorkflowAtom = atomForFlow<Records<Charge>>({});
export const subscriptionWorkflowAtom = atomForFlow<Records<Charge>>({});
export const otherSubscriptionWorkflowAtom = atomForFlow<Records<Charge>>({});

/** The ids of those that the user adds on the way: they count, in whichever list they arrive. */
export const addedChargesAtom = atomForFlow<readonly string[]>([]);

/** Outlasts a run of the set-up, until logout. */
export const recentIncomeWorkflowAtom = atomForSession<Records<RecentIncomeTransaction>>({});

/** The day of the oldest transaction that any bank has handed over. */
export const historyStartAtom = atomForSession<DateTime | null>(null);

const NOTHING_CHOSEN: SelectionState = { selection: null, amount: 0, customAmount: 0 };

export const budgetSelectionStateAtom = atomForFlow(NOTHING_CHOSEN);
export const billsSelectedStateAtom = atomForFlow(NOTHING_CHOSEN);
