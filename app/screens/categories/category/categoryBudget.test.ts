/*
 * Checks when a category page shows, offers or hides a budget, when a budget period counts as
 * past, and how a category's budget is found. The clock is set to the last evening of April 2024,
 * so April is still running and March is over.
 */
import { renderHook } from '@testing-library/react-native';
import { DateTime, Settings } from 'luxon';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { getBudgetAmountOf, getExistingBudget, getShouldShowBudgets } from './categoryBudget';
import { useBudgetCardProps } from './categoryCard/useBudgetCard';

beforeEach(() => {
  // `Date` counts months from 0, so 3 is April here, whereas luxon in `month` below counts from 1.
  Settings.now = () => new Date(2024, 3, 30, 23).getTime();
});
// luxon's `Settings` are global, so the real clock has to be put back.
afterEach(() => {
  Settings.now = Date.now;
});

const month = (number: number) =>
  createStandardTimePeriod({ type: 'month', dateParts: DateTime.local(2024, number, 1) });

test.each([
  ['shows the budget of this month', 4, true, 'view'],
  ['offers to create a missing budget for this month', 4, false, 'create'],
  ['shows the budget of a past month', 3, true, 'view'],
  ['is hidden for a past month without a budget', 3, false, 'none'],
])('the budget section on a category’s page %s', (_, number, hasBudget, expected) => {
  expect(getShouldShowBudgets(month(number), true, hasBudget)).toBe(expected);
  // A category that cannot have budgets hides the section in every case, even if a budget exists.
  expect(getShouldShowBudgets(month(number), false, hasBudget)).toBe('none');
});

// An end date from the filters takes precedence over the month. April 30 is today and not past,
// even with March selected, while April 29 is past although April is still running.
test.each([
  [null, 4, false],
  [null, 3, true],
  ['2024-04-30', 3, false],
  ['2024-04-29', 4, true],
])(
  'on April 30, a budget counts as past only if its period has ended (end date: %s, month: %i)',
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

test('a category’s budget is found, even for bills, whose budget is stored in a separate field', () => {
  const viewer = {
    billsUtilitiesTransactionCategory: { id: 'bills' },
    budgetPlan: {
      billsAndUtilitiesBudgetItem: { targetAmount: 90_000 },
      budgetItems: [{ transactionCategory: { id: 'pets' }, amount: 5000 }],
    },
  } as never;
  // `travel` has no budget in either place, so its amount is 0.
  expect(['bills', 'pets', 'travel'].map((id) => getBudgetAmountOf(viewer, id))).toEqual([
    90_000, 5000, 0,
  ]);
  // Bills have no budget until the user has set up the budget plan.
  const unplanned = { custom_income: null, custom_bills: null, budgetItems: [] };
  expect(
    getExistingBudget({ ...(viewer as object), budgetPlan: unplanned } as never, 'bills'),
  ).toBeNull();
});
