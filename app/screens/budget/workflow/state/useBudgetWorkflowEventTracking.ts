/*
 * Keeps one record of counts and choices for the whole setup in an atom. Steps send actions
 * through `dispatch`, `reduce` applies them to the latest record, and the analytics hook reads the
 * result as `events`.
 */
import { useAtom } from 'jotai';
import { useCallback } from 'react';
import type { PossibleSelections } from '~/models/budget/amountOptions';
import { atomForFlow } from '~/state/atoms/atomForFlow';

export type Counter =
  | 'uncheckedIncomeTransactions'
  | 'checkedFromFindTransactions'
  | 'uncheckedBills'
  | 'uncheckedUtils'
  | 'checkedSubs'
  | 'checkedRecurringPayments';

/**
 * Null means that nothing was recorded, unlike a count of 0.
 */
export type BudgetWorkflowEvents = Record<Counter, number | null> & {
  haveIncomeTransactions: boolean | null;
  incomeBudgetSelected: PossibleSelections | null;
  billsBudgetSelected: PossibleSelections | null;
};

type Field = keyof BudgetWorkflowEvents;

/**
 * The action names are built from the field names, as in `inc_uncheckedBills`. A field name must
 * not contain an underscore, because `reduce` splits the name there.
 */
export type EventAction =
  | { type: `${'inc' | 'dec'}_${Counter}` }
  | { type: `set_${Field}`; to: BudgetWorkflowEvents[Field] };

export const budgetWorkflowEventsAtom = atomForFlow<BudgetWorkflowEvents>({
  haveIncomeTransactions: null,
  uncheckedIncomeTransactions: null,
  checkedFromFindTransactions: null,
  incomeBudgetSelected: null,
  uncheckedBills: null,
  uncheckedUtils: null,
  checkedSubs: null,
  checkedRecurringPayments: null,
  billsBudgetSelected: null,
});

function reduce(events: BudgetWorkflowEvents, action: EventAction): BudgetWorkflowEvents {
  const [verb, field] = action.type.split('_') as [string, Field];
  // `Number(null)` is 0, so the first `inc` gives 1. A `dec` at 0 stays at 0.
  const value =
    'to' in action ? action.to : Math.max(Number(events[field]) + (verb === 'inc' ? 1 : -1), 0);
  // Returning the same object when nothing changed avoids a needless render.
  return events[field] === value ? events : { ...events, [field]: value };
}

/** Records what the user does during the setup, for the analytics events at its end. */
export function useBudgetWorkflowEventTracking() {
  const [events, setEvents] = useAtom(budgetWorkflowEventsAtom);
  // Must keep its identity between renders: the focus effects that set a counter to 0 depend on it
  // and would otherwise run again.
  const dispatch = useCallback(
    (action: EventAction) => setEvents((before) => reduce(before, action)),
    [setEvents],
  );
  return { events, dispatch };
}
