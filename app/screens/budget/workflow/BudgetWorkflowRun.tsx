import { useStore } from 'jotai';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { PossibleSelections } from '~/models/budget/amountOptions';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { useMarkUserJourneyFunnelEntry } from '~/state/dismissibles/useMarkUserJourneyFunnelEntry';
import { billsSelectedStateAtom, budgetSelectionStateAtom } from './state/atoms';
import { useResetBudgetWorkflowSummaryState } from './state/workflowState';
import * as syncs from './sync/chargeSyncs';
import { useSyncGraphqlToState } from './sync/incomeSync';

export interface Presets {
  income: number;
  bills: number;
}

const PRELOAD_OPTIONS = { isEssential: false };

const chosen = (amount: number) => ({
  selection: PossibleSelections.CUSTOM,
  amount,
  customAmount: amount,
});

function Syncs() {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.budgetActivation);
  useSyncGraphqlToState(PRELOAD_OPTIONS);
  syncs.useSyncQuery(PRELOAD_OPTIONS);
  syncs.useSyncUtilitiesToState(PRELOAD_OPTIONS);
  syncs.useSyncSubscriptionsToState('SUBSCRIPTION', PRELOAD_OPTIONS);
  syncs.useSyncSubscriptionsToState('OTHER', PRELOAD_OPTIONS);
  return null;
}

/**
 * Wraps the steps of the budget setup. Clears the choices of an earlier setup, and loads the income
 * and charges for all steps.
 */
export function BudgetWorkflowRun({
  presets,
  children,
}: {
  presets?: Presets | undefined;
  children: ReactNode;
}) {
  const store = useStore();
  const { resetBudgetWorkflowSummaryState } = useResetBudgetWorkflowSummaryState();
  const [first] = useState(presets);

  // Uses a layout effect, because the reset must run before the normal effects that store the
  // loaded data.
  useLayoutEffect(() => {
    resetBudgetWorkflowSummaryState();
    if (!first) return;
    store.set(budgetSelectionStateAtom, chosen(first.income));
    store.set(billsSelectedStateAtom, chosen(first.bills));
  }, [first, resetBudgetWorkflowSummaryState, store]);

  return (
    <>
      <Syncs />
      {children}
    </>
  );
}
