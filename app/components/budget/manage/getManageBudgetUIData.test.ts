/*
 * Feeds a small budget plan through getManageBudgetUIData and compares the texts that it returns.
 * Amounts go in as cents and come out as whole dollars. The filler amounts of 1, 2 and 3 cents
 * would show up in the texts if the wrong entry of a history were read.
 */
import type { ManageBudgetQuery } from './ManageBudget.generated';
import { getManageBudgetUIData } from './getManageBudgetUIData';

/**
 * The amount under test comes last, because the code reads the last entry as last month.
 */
const month = (amount: number) => [
  { date: '2027-01-01', amount: 1 },
  { date: '2027-02-01', amount },
];
/**
 * One string serves as id, label, icon and colour, so a budget can be recognized by its label
 * alone.
 */
const item = (id: string, amount: number, amountSpentLastMonth: number) => ({
  id,
  amount,
  transactionCategory: {
    id,
    label: id,
    iconKey: id,
    colors: { base: id },
    amountSpentLastMonth,
  },
});

/**
 * Contains only a part of the query's fields, hence the cast. Earnings are negative in the
 * history, and the budgets are listed out of alphabetical order on purpose for the sorting to have
 * an effect.
 */
const viewerWith = (income: number) =>
  ({
    budgetPlan: {
      id: 'plan',
      custom_income: income,
      custom_bills: 150_000,
      savings_target: 60_000,
      budgetItems: [item('Travel', 30_000, 41_000), item('Groceries', 50_000, 52_000)],
      earningsBudgetItem: { transactionHistory: month(-510_000) },
      billsAndUtilitiesBudgetItem: { transactionHistory: month(148_000) },
      discretionarySpendBudgetItem: { transactionHistory: month(212_000) },
      everythingElseBudgetItem: {
        amount: 90_000,
        budgetsLastThreeMonthsAmountSpent: [87_000, 2, 3],
      },
      savingsHistory: month(63_000),
    },
  }) as unknown as ManageBudgetQuery['viewer'];

test('each item of the budget plan shows its budget and last month’s amount', () => {
  const data = getManageBudgetUIData(viewerWith(500_000), 'manage budget' as never)!;
  const line = (texts: { amountBudgetedText: string; amountLastMonthText: string }) =>
    `${texts.amountBudgetedText}, ${texts.amountLastMonthText}`;
  const { earningsData, billsData, spendingData, savingsTargetData } = data;
  // The spending budget of $1,700 is the sum of Travel, Groceries and everything else: 30,000 +
  // 50,000 + 90,000 cents.
  expect([earningsData, billsData, spendingData, spendingData.everythingElse].map(line)).toEqual([
    '$5,000, $5,100 last month',
    '$1,500, $1,480 last month',
    '$1,700, $2,120 last month',
    '$900, $870 last month',
  ]);
  // Sorting must not separate a budget from its amount for last month.
  expect(spendingData.spendingBudgets.map((budget) => `${budget.label} ${line(budget)}`)).toEqual([
    'Groceries $500, $520 last month',
    'Travel $300, $410 last month',
  ]);
  expect(savingsTargetData).toMatchObject({
    formattedSavingsTarget: '$600',
    amountLastMonthText: '$630 last month',
  });
  // Bills of $1,500 plus spending of $1,700. The savings target is not part of the total.
  expect(data.totalBudgetText).toBe('$3,200');
});

// The budgets add up to 320,000 cents, so the three incomes leave 180,000 cents, a shortfall of
// 20,000 cents, and exactly nothing. The shortfall is shown without a minus sign.
test.each([
  [500_000, { formattedSavings: '$1,800', formattedIncome: '$5,000' }],
  [300_000, { formattedOverSpend: '$200', formattedIncome: '$3,000' }],
  [320_000, { formattedIncomeForNoSaving: '$3,200' }],
])('with an income of %i cents, the budget’s summary shows %j', (income, text) => {
  const data = getManageBudgetUIData(viewerWith(income), 'manage budget' as never);
  expect(data?.totalSpendCardProps.bottomTextProps).toEqual(text);
});
