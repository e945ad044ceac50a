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

const AHEAD = { isEssential: false };

const chosen = (amount: number) => ({
  selection: PossibleSelections.CUSTOM,
  amount,
  customAmount: amount,
});

function Syncs() {
  useMarkUserJourneyFunnelEntry(USER_JOURNEY_STEPS.budgetActivation);
  useSyncGraphqlToState(AHEAD);
  syncs.useSyncQuery(AHEAD);
  syncs.useSyncUtilitiesToState(AHEAD);
  syncs.useSyncSubscriptionsToState('SUBSCRIPTION', AHEAD);
  syncs.useSyncSubscriptionsToState('OTHER', AHEAD);
  return null;
}

/**
 * One run of the set-up, at whichever step it starts: it begins with nothing of the run before,
 * and its lists stay current until it ends.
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

  // Before any step's own effects, which add to what is reset here.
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
