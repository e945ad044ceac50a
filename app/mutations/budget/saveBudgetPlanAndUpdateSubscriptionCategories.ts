/*
 * Saves a budget plan and its subscription categories in one mutation, after the whole-cents
 * check.
 */
import { createMutation } from '~/graphql/createMutation';
import { SaveBudgetPlanAndUpdateSubscriptionCategoriesDocument } from './SaveBudgetPlanAndUpdateSubscriptionCategories.generated';
import { withWholeCents } from './withWholeCents';

export const saveBudgetPlanAndUpdateSubscriptionCategories = createMutation(() => ({
  query: SaveBudgetPlanAndUpdateSubscriptionCategoriesDocument,
  // Checks the same three fields as editBudgetPlan; a new money field must be added to this list
  // to be checked.
  wrap: (run) =>
    withWholeCents(run, 'saveBudgetPlanAndUpdateSubscriptionCategories', [
      'custom_bills',
      'custom_income',
      'savings_target',
    ]),
}));
