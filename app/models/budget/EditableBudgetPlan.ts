/*
 * Reads an editable budget plan from a GraphQL fragment reference. The types of the plan, its
 * items and its categories are derived from the generated ones, so they follow changes to the
 * fragment.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import {
  type BudgetCategoryFragment,
  type EditableBudgetPlanFragment,
  EditableBudgetPlanFragmentDoc,
} from './EditableBudgetPlan.generated';

export type EditableBudgetPlan = EditableBudgetPlanFragment;
export type EditableBudgetItem = EditableBudgetPlan['budgetItems'][number];
export type BudgetCategory = Omit<BudgetCategoryFragment, ' $fragmentName'>;

/**
 * Turns an undefined result into null, so callers have one empty value to check.
 */
export const readEditableBudgetPlan = (
  plan: FragmentType<typeof EditableBudgetPlanFragmentDoc> | null | undefined,
): EditableBudgetPlan | null => getFragment(EditableBudgetPlanFragmentDoc, plan) ?? null;
