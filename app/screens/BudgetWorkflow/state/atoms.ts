import type { DateTime } from 'luxon';
import type { SelectionState } from '~/models/budget/amountOptions';
import type { ChargeRecord } from '~/models/budget/workflowCharges';
import type {
  RecentBillTransaction,
  RecentIncomeTransaction,
  Records,
} from '~/models/budget/workflowRecords';
import { atomForSession } from '~/state/atoms/atomForSession';
import type { WorkflowChargeFragment } from '../sync/workflowQueries.generated';

// Only records and choices are kept. Every total is worked out from them, so none can lag behind.

export type Charge = ChargeRecord<WorkflowChargeFragment>;

export const billsWorkflowAtom = atomForSession<Records<Charge>>({});
export const billPaymentsWorkflowAtom = atomForSession<Records<RecentBillTransaction>>({});
export const utilitiesWorkflowAtom = atomForSession<Records<Charge>>({});
export const subscriptionWorkflowAtom = atomForSession<Records<Charge>>({});
export const otherSubscriptionWorkflowAtom = atomForSession<Records<Charge>>({});

/** The ids of those that the user adds on the way: they count, in whichever list they arrive. */
export const addedChargesAtom = atomForSession<readonly string[]>([]);

/** Outlasts a run of the set-up, until logout. */
export const recentIncomeWorkflowAtom = atomForSession<Records<RecentIncomeTransaction>>({});

/** The day of the oldest transaction that any bank has handed over. */
export const historyStartAtom = atomForSession<DateTime | null>(null);

const NOTHING_CHOSEN: SelectionState = { selection: null, amount: 0, customAmount: 0 };

export const budgetSelectionStateAtom = atomForSession(NOTHING_CHOSEN);
export const billsSelectedStateAtom = atomForSession(NOTHING_CHOSEN);
