/*
 * Checks how the income step merges a list stored by an earlier setup with a fresh answer from the
 * service. A wrapper component fills the store, the screen is rendered with a faked response, and
 * the checkboxes are compared with the expected rows.
 */
import { screen } from '@testing-library/react-native';
import { useStore } from 'jotai';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { createRecentIncomeTransaction } from '~/models/budget/workflowRecords';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { recentIncomeWorkflowAtom } from '../state/atoms';
import { BudgetWorkflowIdentifyIncome } from './BudgetWorkflowIdentifyIncome';

const monthsAgo = (months: number) => DateTime.now().startOf('month').minus({ months });

/**
 * Only Pay is also in the answer, and it stays deselected. Found is missing there but stays, as a
 * recent deposit with a category of its own. Found before has such a category too but is four
 * months old, so it goes, as do Ended and Filed elsewhere.
 */
const BEFORE = {
  Ended: { date: monthsAgo(4) },
  Pay: { date: monthsAgo(3), checked: false },
  'Filed elsewhere': { date: monthsAgo(2) },
  'Found before': { date: monthsAgo(4), transactionCategory: 'gift' },
  Found: { date: monthsAgo(1), transactionCategory: 'gift' },
};

/**
 * Opens the income step for a user who already did the budget setup in an earlier month. The income
 * list from that setup is still stored.
 */
function LaterSetUp() {
  const store = useStore();
  // The initializer of useState runs during the first render of this component, before its child
  // renders, so the screen finds the stored list on its first read.
  useState(() =>
    store.set(
      recentIncomeWorkflowAtom,
      Object.fromEntries(
        Object.entries(BEFORE).map(([id, record]) => [
          id,
          createRecentIncomeTransaction({ id, name: id, amount: 1, pending: false, ...record }),
        ]),
      ),
    ),
  );
  const nothing = () => {};
  return (
    <BudgetWorkflowIdentifyIncome
      onContinue={nothing}
      onMissingIncome={nothing}
      onSetEarningsManually={nothing}
    />
  );
}

test('repeating the budget setup in a later month updates the income list but keeps the selections', async () => {
  const node = { amount: -100, pending: false, transactionType: null };
  const pay = [
    { ...node, id: 'Pay', shortName: 'Pay', date: monthsAgo(3).toISODate() },
    { ...node, id: 'New', shortName: 'New', date: monthsAgo(1).toISODate() },
  ];
  await renderScreen(LaterSetUp, {
    route: Route.Budget_Workflow_Identify_Income,
    api: {
      BudgetWorkflowIncome: {
        viewer: { historyStart: null, transactions: { edges: pay.map((one) => ({ node: one })) } },
      },
    },
  });
  // New exists only in the answer, so once its row appears the merge has happened and the rows can
  // be read.
  await screen.findByRole('checkbox', { name: /^New/ });
  const rows = screen
    .getAllByRole('checkbox')
    .map((row) => [
      String(row.props['accessibilityLabel']).split(',')[0],
      row.props['accessibilityState'].checked,
    ]);
  expect(Object.fromEntries(rows)).toEqual({ Pay: false, Found: true, New: true });
});
