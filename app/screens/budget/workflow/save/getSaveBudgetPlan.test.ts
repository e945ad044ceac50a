/*
 * Tests the save with both mutations mocked, looking at which deposits are sent for categorizing
 * and what the plan contains. One test covers a deposit that has been deleted, the other covers
 * repeated saves. Each starts from the same neutral input and overrides only what it needs.
 */
import { CombinedError } from '@urql/core';
import { DateTime } from 'luxon';
import {
  addNewRecordsToDict,
  createRecentIncomeTransaction,
  markCheckedAsIncome,
  type RecentIncomeTransaction,
  toggleCheckedStateOfWorkflowRecordInDict as toggle,
} from '~/models/budget/workflowRecords';
import { saveBudgetPlanAndUpdateSubscriptionCategories as savePlan } from '~/mutations/budget/saveBudgetPlanAndUpdateSubscriptionCategories';
import { setTransactionsCategory } from '~/mutations/transactions/setTransactionsCategory';
import { getSaveBudgetPlan } from './getSaveBudgetPlan';

jest.mock('~/mutations/transactions/setTransactionsCategory', () => ({
  setTransactionsCategory: jest.fn(),
}));
jest.mock('~/mutations/budget/saveBudgetPlanAndUpdateSubscriptionCategories', () => ({
  saveBudgetPlanAndUpdateSubscriptionCategories: jest.fn(),
}));

/**
 * Each category's id equals its iconKey, so an expected id of "income" shows directly that the
 * right category was chosen.
 */
const SAVE = {
  transactionCategories: ['income', 'other'].map((id) => ({ id, iconKey: id })),
  incomeTransactions: {},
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
  onContinueAfterSaveBudgetPlan: () => {},
};

/**
 * The defaults come before the spread, so a test can override each of them. Without a checked
 * value, a record counts as selected.
 */
const records = (all: (Partial<RecentIncomeTransaction> & { id: string })[]) =>
  addNewRecordsToDict(
    {},
    all.map((record) =>
      createRecentIncomeTransaction({
        date: DateTime.fromISO('2027-01-15'),
        amount: -1,
        name: '',
        pending: false,
        ...record,
      }),
    ),
  );

// The answer must hold a plan, because savePlan treats an answer without one as a failure and the
// continue callback would not run.
beforeEach(() =>
  jest.mocked(savePlan).mockResolvedValue({
    data: { saveBudgetPlanAndUpdateSubscriptionCategories: { budgetPlan: { id: 'plan' } } },
  } as never),
);

test('if a deposit selected as income no longer exists, the rest of the budget setup is still saved', async () => {
  const filed: string[] = [];
  jest.mocked(setTransactionsCategory).mockImplementation((async (input: {
    transactionNodeIds: string[];
  }) => {
    // Rejects the whole request if it contains the deleted deposit, with an error that names
    // transactionNodeIds. Only this kind of error makes the code split the list.
    if (input.transactionNodeIds.includes('gone')) {
      const extensions = {
        code: 'VALIDATION_FAILED',
        fieldValidationErrors: { transactionNodeIds: 'Not found' },
      };
      throw new CombinedError({ graphQLErrors: [{ message: 'Not found', extensions }] });
    }
    filed.push(...input.transactionNodeIds);
  }) as never);
  const onContinueAfterSaveBudgetPlan = jest.fn();
  const found = ['a', 'b', 'gone', 'c'].map((id) => ({ id, transactionCategory: 'gift' }));
  await getSaveBudgetPlan({
    ...SAVE,
    incomeTransactions: records(found),
    selectedSubscriptionIds: ['rent'],
    deselectedBillsAndUtilities: ['tv'],
    incomeAmount: 500_000.5,
    billsAmount: 150_000.5,
    savingsTargetCents: 60_000,
    onContinueAfterSaveBudgetPlan,
  })();
  // The four ids fail together and are split. The half with a and b succeeds, the half with gone
  // and c fails and is split again. Then gone is dropped alone and c succeeds.
  expect(filed).toEqual(['a', 'b', 'c']);
  // The half cents of income and bills are rounded down, and the savings target is sent unchanged.
  expect(savePlan).toHaveBeenLastCalledWith({
    subscriptionIdsBillsAndUtilities: ['rent'],
    subscriptionIdsUncategorized: ['tv'],
    custom_income: 500_000,
    custom_bills: 150_000,
    savings_target: 60_000,
    month: DateTime.now().startOf('month').toISODate(),
  });
  expect(onContinueAfterSaveBudgetPlan).toHaveBeenCalledTimes(1);
});

test('each deposit that the user adds as income is categorized once, even if the budget is saved again', async () => {
  const filed: string[][] = [];
  jest.mocked(setTransactionsCategory).mockImplementation((async (input: {
    transactionNodeIds: string[];
    transactionCategoryNodeId: string;
  }) => {
    filed.push([input.transactionCategoryNodeId, ...input.transactionNodeIds]);
  }) as never);
  // Only found is both selected and not yet income. pay and refund have no other category, and
  // mistake is deselected.
  const income = records([
    { id: 'pay', checked: true },
    { id: 'refund', checked: false },
    { id: 'found', checked: true, transactionCategory: 'savings_transfer' },
    { id: 'mistake', checked: false, transactionCategory: 'savings_transfer' },
  ]);
  const save = (incomeTransactions: typeof income) =>
    getSaveBudgetPlan({ ...SAVE, incomeTransactions })();

  await save(income);
  // Marking makes found count as income, so the second save sends nothing.
  await save(markCheckedAsIncome(income));
  // Deselecting found after it was marked sends nothing either: its category is not taken back.
  await save(toggle(markCheckedAsIncome(income), 'found'));
  expect(filed).toEqual([['income', 'found']]);
});
