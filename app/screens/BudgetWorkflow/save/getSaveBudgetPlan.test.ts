/*
 * Checks that one missing deposit does not stop the saving of a budget plan. Both mutations are
 * mocked: the one for categories records the ids that it accepts and rejects a call that holds the
 * missing id, the one for the plan succeeds.
 */
import { CombinedError } from '@urql/core';
import { saveBudgetPlanAndUpdateSubscriptionCategories as savePlan } from '~/mutations/budgets/saveBudgetPlanAndUpdateSubscriptionCategories';
import { setTransactionsCategory } from '~/mutations/transactions/setTransactionsCategory';
import { getSaveBudgetPlan } from './getSaveBudgetPlan';

jest.mock('~/mutations/transactions/setTransactionsCategory', () => ({
  setTransactionsCategory: jest.fn(),
}));
jest.mock('~/mutations/budgets/saveBudgetPlanAndUpdateSubscriptionCategories', () => ({
  saveBudgetPlanAndUpdateSubscriptionCategories: jest.fn(),
}));

test('a deposit that was deleted during the set-up keeps neither the others nor the plan from being saved', async () => {
  const filed: string[] = [];
  jest.mocked(setTransactionsCategory).mockImplementation((async (input: {
    transactionNodeIds: string[];
  }) => {
    // One bad id fails the whole call and files nothing from it. The other ids must therefore
    // reach the mock in calls without it.
    if (input.transactionNodeIds.includes('gone')) {
      const extensions = {
        code: 'VALIDATION_FAILED',
        fieldValidationErrors: { transactionNodeIds: 'Not found' },
      };
      throw new CombinedError({ graphQLErrors: [{ message: 'Not found', extensions }] });
    }
    filed.push(...input.transactionNodeIds);
  }) as never);
  jest.mocked(savePlan).mockResolvedValue({
    data: { saveBudgetPlanAndUpdateSubscriptionCategories: { budgetPlan: { id: 'plan' } } },
  } as never);
  const onContinueAfterSaveBudgetPlan = jest.fn();
  // Four pairs of id and record, all ticked and visible, with the missing one between good ones.
  const records = ['a', 'b', 'gone', 'c'].map((id) => [id, { id, checked: true, visible: true }]);
  // The outer call builds the save function, the trailing one runs it.
  await getSaveBudgetPlan({
    transactionCategories: [{ id: 'income', iconKey: 'income' }],
    incomeTransactions: Object.fromEntries(records),
    budgetCreatedEvent: () => {},
    selectedSubscriptionIds: [],
    deselectedBillsAndUtilities: [],
    incomeAmount: 0,
    billsAmount: 0,
    savingsTargetCents: null,
    entryPoint: undefined,
    userId: null,
    onBeginSave: () => {},
    onEndSave: () => {},
    onContinueAfterSaveBudgetPlan,
  })();
  // Compares order and length too, so an id filed twice would fail.
  expect(filed).toEqual(['a', 'b', 'c']);
  expect(onContinueAfterSaveBudgetPlan).toHaveBeenCalledTimes(1);
});
