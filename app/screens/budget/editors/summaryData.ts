/*
 * Turns a plan, or any three named amounts, into the formatted texts of the editors' summary.
 */
import {
  type BudgetModel,
  getPlannedSavings,
  hasSavingTarget,
  sumOfAllSpending,
} from '~/models/budget/budgetPlanModel';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

type Figure = [name: string, amount: number];

export const toSummaryData = (first: Figure, second: Figure, third: Figure) => ({
  firstBudgetPlanProperty: first[0],
  firstBudgetPlanPropertyValue: formatWholeAmount(first[1]),
  secondBudgetPlanProperty: second[0],
  secondBudgetPlanPropertyValue: formatWholeAmount(second[1]),
  thirdBudgetPlanProperty: third[0],
  thirdBudgetPlanPropertyValue: formatWholeAmount(third[1]),
});

export type SummaryData = ReturnType<typeof toSummaryData>;

/**
 * `sumOfAllSpending` is reduced by the bills, which have their own column and would otherwise be
 * counted twice. A sum of 350,000 with bills of 200,000 shows 150,000 as spending.
 */
export const getSummaryData = (plan: BudgetModel): SummaryData =>
  toSummaryData(
    ['Bills & Utilities', plan.billsAndUtilitiesTarget],
    ['Spending', sumOfAllSpending(plan) - plan.billsAndUtilitiesTarget],
    [hasSavingTarget(plan) ? 'Savings Target' : 'Proj. Savings', getPlannedSavings(plan)],
  );
