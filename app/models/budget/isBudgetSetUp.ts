import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  IsBudgetSetup_BudgetPlanFragmentDoc as PlanDocument,
  type IsBudgetSetup_BudgetPlanFragment as Plan,
} from './IsBudgetSetup_BudgetPlan.generated';

/**
 * Checks the amounts, because a plan without them still exists after a reset in the debug tools.
 */
export function isBudgetSetUp(
  budgetPlan: FragmentType<typeof PlanDocument> | Plan | null | undefined,
): boolean {
  const plan = getFragmentOrLegacyType<Plan, null | undefined>(PlanDocument, budgetPlan);
  if (!plan) return false;
  const { custom_income: income, custom_bills: bills, budgetItems } = plan;
  return (income !== null && bills !== null) || budgetItems.length > 0;
}
