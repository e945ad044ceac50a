import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  IsBudgetSetup_BudgetPlanFragmentDoc as PlanDocument,
  type IsBudgetSetup_BudgetPlanFragment as Plan,
} from './IsBudgetSetup_BudgetPlan.generated';

/**
 * Every month has a budget plan. It counts as set up once the user has entered income and bills, or
 * a category budget.
 */
export function isBudgetSetUp(
  budgetPlan: FragmentType<typeof PlanDocument> | Plan | null | undefined,
): boolean {
  const plan = getFragmentOrLegacyType<Plan, null | undefined>(PlanDocument, budgetPlan);
  if (!plan) return false;
  const { custom_income: income, custom_bills: bills, budgetItems } = plan;
  return (income !== null && bills !== null) || budgetItems.length > 0;
}
