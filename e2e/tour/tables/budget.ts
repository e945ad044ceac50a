/*
 * Maps the budget routes to their visits, which start from one of two places: `month`, the monthly
 * overview, or `plan`, the budget's own modal. Longer lists add presses to these, and the variants
 * show other forms of the same screen.
 */
import { open, press, see, type Tour } from '../steps.ts';

/**
 * The heading confirms that the overview has loaded before a later step scrolls or presses.
 */
const month = [open('HomeStack_BudgetExperienceL2'), see('This Month Overview')];
/**
 * Goes back one month at a time and waits for a heading after each press. The pattern leaves the
 * month open, because past months are not headed “This Month”. Each press and wait form a pair
 * that `flat` joins into one list, so `monthsBack(3)` gives 2 + 6 = 8 steps. The visits that use
 * it set `leavesTraces`.
 */
const monthsBack = (count: number) => [
  ...month,
  ...Array.from({ length: count }, () => [press('Previous month'), see(/Overview$/)]).flat(),
];
const plan = [open('AppModal_Budget', { isBudgetSetUp: true })];
/**
 * Opens the spending group, whose categories can then be pressed.
 */
const categories = [...plan, press(/^Spending budgeted/)];
const addCategory = [...categories, press('Add a Budget')];

export const tour: Tour = {
  HomeStack_BudgetExperienceL2: [
    {},
    { name: 'savings', steps: [...month, see('Projected Savings')] },
    { name: 'categories', steps: [...month, see('Frequently Asked Questions')] },
    { name: 'past', steps: monthsBack(3), leavesTraces: true },
    {
      name: 'past savings',
      steps: [...monthsBack(4), see('Spending Budgets')],
      leavesTraces: true,
    },
    {
      name: 'debug',
      variants: { 'debug-budgets-ui': 'on' },
      steps: [...month, see(/^projectedSavings/)],
    },
    { name: 'empty', user: 'new@example.com' },
  ],
  AppModal_BudgetExperienceOverflowMenu: { steps: [...month, press('Budget options')] },
  AppModal_BudgetExperienceInfoModal: {
    steps: [...monthsBack(3), press('Slightly Over Plan')],
    leavesTraces: true,
  },
  AppModal_Budget: { hosts: 'the plan, or its set-up' },
  Budget_ManageBudget: [
    { steps: plan },
    { name: 'open', steps: [...categories, see('Savings Target')] },
    {
      name: 'total budget',
      variants: { 'spend-monitor-activation': 'dynamic-extended-onboarding' },
      steps: plan,
    },
    { name: 'no total', variants: { 'spend-monitor-activation': 'off' }, steps: plan },
  ],
  AppModal_ManageBudgetOptionMenu: {
    steps: [...plan, press('Manage budget options'), see('Start Over')],
  },
  AppModal_AddCategoryBudget: { steps: addCategory },
  AppModal_AddCategoryBudgetItem: { steps: [...addCategory, press(/^Pets/)] },
  AppModal_EditCategoryBudgetItem: { steps: [...categories, press(/^Groceries budgeted/)] },
  AppModal_EditEverythingElseBudgetItem: {
    steps: [...categories, press(/^Everything Else budgeted/)],
  },
  AppModal_EditMetacategoryBudgetItem: { steps: [...plan, press(/^Earnings budgeted/)] },
  AppModal_SetAverageMonthlyIncome: {
    params: {
      earningsHistory: [{ amount: 512_000 }, { amount: 498_000 }],
      customOrMedianIncome: 505_000,
    },
  },
  AppModal_EditSavingsTarget: { steps: [...plan, press(/^Savings Target budgeted/)] },
};
