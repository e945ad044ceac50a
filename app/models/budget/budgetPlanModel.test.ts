/*
 * Checks that edits keep a budget plan in balance. The shared plan divides an income of 500
 * completely: 200 for bills, 50 for groceries, 30 for dining, 150 for everything else and 70 for
 * savings. Each row makes one edit and lists the resulting category budgets, “everything else”
 * budget and savings, which together with the bills must again make 500.
 */
import {
  type BudgetModel,
  getLeftForSavingsAmount,
  hasSavingTarget,
  type SavingsTargetBudgetPlan,
  setBudgetItemTargetBaseBudgetPlan,
  setBudgetItemTargetForSavingsTargetBudgetPlan,
  setEverythingElseTarget,
  updateBudgetItemTargetForSavingsTargetBudgetPlan,
} from './budgetPlanModel';
import { getClientLibBudgetPlanFromBudgetPlan } from './getClientLibBudgetPlanFromBudgetPlan';

const planWith = (savings_target: number | null): BudgetModel =>
  getClientLibBudgetPlanFromBudgetPlan({
    budgetPlan: {
      id: 'plan',
      custom_income: 500,
      custom_bills: 200,
      savings_target,
      everythingElseBudgetItem: { amount: 150 },
      budgetItems: [
        { amount: 50, transactionCategory: { id: 'groceries' } },
        { amount: 30, transactionCategory: { id: 'dining' } },
      ],
    },
  });

/**
 * All rows share this plan, which works only because edits return a copy. The cast is needed
 * because `planWith` can also return a plan without a savings target.
 */
const budget = planWith(70) as SavingsTargetBudgetPlan;

/**
 * Replaces the budget of a category, whereas `add` changes it by a difference.
 */
const set = (categoryId: string, targetAmount: number) =>
  setBudgetItemTargetForSavingsTargetBudgetPlan({
    budget,
    budgetItem: { categoryId, targetAmount },
  });
const add = (categoryId: string, deltaAmount: number) =>
  updateBudgetItemTargetForSavingsTargetBudgetPlan({
    budget,
    budgetItemDelta: { categoryId, deltaAmount },
  });

// Raising dining from 30 to 200 takes 170. “Everything else” can give only its 150, so the
// remaining 20 come out of the savings, which fall from 70 to 50.
test.each([
  ['raising a category budget', () => set('dining', 50), [50, 50], 130, 70],
  [
    'raising a category budget by more than the “everything else” budget',
    () => set('dining', 200),
    [50, 200],
    0,
    50,
  ],
  ['setting a negative category budget', () => set('dining', -5), [50, 0], 180, 70],
  [
    'adding a category budget with a fraction of a cent',
    () => set('pets', 25.7),
    [50, 30, 25],
    125,
    70,
  ],
  ['lowering a category budget', () => add('dining', -10), [50, 20], 160, 70],
  ['lowering a category budget that does not exist', () => add('pets', -10), [50, 30, 0], 150, 70],
  [
    'raising the “everything else” budget',
    () => setEverythingElseTarget({ budget, newAmount: 200 }),
    [50, 30],
    200,
    20,
  ],
  [
    'setting a negative “everything else” budget',
    () => setEverythingElseTarget({ budget, newAmount: -1 }),
    [50, 30],
    0,
    220,
  ],
])(
  'after %s, all budgets and the savings still add up to the income',
  (_, change, items, everythingElseTarget, savingTarget) => {
    const plan = change();
    // Relies on insertion order: an edited category keeps its place, and a new one such as `pets`
    // comes last.
    expect(Object.values(plan.budgetItems).map((item) => item.targetAmount)).toEqual(items);
    expect(plan).toMatchObject({ everythingElseTarget, savingTarget });
    // Compares with a freshly built plan to prove that the edit left the shared one unchanged.
    expect(budget).toEqual(planWith(70));
  },
);

test('a budget distinguishes a savings target of 0 from no savings target, even after an edit', () => {
  expect(hasSavingTarget(planWith(0))).toBe(true);
  const budgetItem = { categoryId: 'dining', targetAmount: 200 };
  // Dining at 200 uses up “everything else”, so 500 - 200 - 50 - 200 leaves 50. That is a
  // projection and must not turn into a stored target.
  const changed = setBudgetItemTargetBaseBudgetPlan({ budget: planWith(null), budgetItem });
  expect([hasSavingTarget(changed), getLeftForSavingsAmount(changed)]).toEqual([false, 50]);
});
