import { renderHook } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { getBudgetAmountOf, getExistingBudget, getShouldShowBudgets } from './categoryBudget';
import { useBudgetCardProps } from './categoryCard/useBudgetCard';

beforeEach(() => {
  Settings.now = () => new Date(2024, 3, 30, 23).getTime();
});
afterEach(() => {
  Settings.now = Date.now;
});

const month = (number: number) =>
  createStandardTimePeriod({ type: 'month', dateParts: DateTime.local(2024, number, 1) });

test.each([
  ['this month', 4, true, 'view'],
  ['this month', 4, false, 'create'],
  ['a past month', 3, true, 'view'],
  ['a past month', 3, false, 'none'],
])(
  'in %s (month %i, budget exists: %s), the budget section offers "%s"',
  (_, number, hasBudget, expected) => {
    expect(getShouldShowBudgets(month(number), true, hasBudget)).toBe(expected);
    expect(getShouldShowBudgets(month(number), false, hasBudget)).toBe('none');
  },
);

test.each([
  [null, 4, false],
  [null, 3, true],
  ['2024-04-30', 3, false],
  ['2024-04-29', 4, true],
])(
  'with the filter’s end date %s and the month %i, the budget period is over: %s',
  async (to, number, expected) => {
    const { result } = await renderHook(() =>
      useBudgetCardProps({
        budgetPlan: null,
        budgetItemToShow: 'bills',
        timePeriod: month(number),
        categoryScreenFilterSort: { dates: { to } },
      }),
    );
    expect(result.current.contentProps.isPastInterval).toBe(expected);
  },
);

test('the budget for bills is an amount of the plan, and other categories have a budget item each', () => {
  const viewer = {
    billsUtilitiesTransactionCategory: { id: 'bills' },
    budgetPlan: {
      billsAndUtilitiesBudgetItem: { targetAmount: 90_000 },
      budgetItems: [{ transactionCategory: { id: 'pets' }, amount: 5000 }],
    },
  } as never;
  expect(['bills', 'pets', 'travel'].map((id) => getBudgetAmountOf(viewer, id))).toEqual([
    90_000, 5000, 0,
  ]);
  // A plan that was never set up has no budget for bills, so the user can still create one.
  const unplanned = { custom_income: null, custom_bills: null, budgetItems: [] };
  expect(
    getExistingBudget({ ...(viewer as object), budgetPlan: unplanned } as never, 'bills'),
  ).toBeNull();
});
