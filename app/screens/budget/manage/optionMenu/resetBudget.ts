/*
 * Clears a budget plan on the server and then leads the user into the setup again. The requests
 * come first, so the menu and budget modals stay open until these have succeeded. A failure ends
 * in the catch block, which logs, tracks and shows a warning, so the caller gets no rejection.
 */
import { setUserTraits } from '~/analytics/setUserTraits';
import { trackEvent } from '~/analytics/trackEvent';
import { Toast } from '~/component-library';
import type { EditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { deleteBudgetItem } from '~/mutations/budget/deleteBudgetItem';
import { resetBudgetPlanDefault } from '~/mutations/budget/resetBudgetPlanDefault';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';

/**
 * Deletes all budgets of the plan and opens the budget setup. If a request fails, the user can try
 * again, which deletes the remaining budgets.
 */
export async function resetBudget(plan: EditableBudgetPlan, userId: string | number | null) {
  try {
    // The deletions run side by side. The first failure skips the steps below but does not cancel
    // requests already sent, and an empty plan passes straight through.
    await Promise.all(plan.budgetItems.map(({ id }) => deleteBudgetItem({ budgetItemId: id })));
    await resetBudgetPlanDefault({
      budgetPlanId: plan.id,
      resetCustomIncome: true,
      resetCustomBills: true,
    });
    // The menu is closed before the budget modal, which then opens afresh in its setup state.
    await closeAppModal(Route.AppModal_ManageBudgetOptionMenu);
    await closeAppModal(Route.AppModal_Budget);
    await openModal(Route.AppModal_Budget, {
      isBudgetSetUp: false,
      skipEntry: false,
      conversionScreen: Route.AppModal_ManageBudgetOptionMenu,
    });
    trackEvent('Budget Screen Reset Budget');
    // Skipped without a user id, since the trait has to belong to someone.
    if (userId) setUserTraits(userId, { budget_savings_target: null });
    Toast.show({ description: 'Budget reset was successful' });
  } catch (error) {
    logger.error('Error while resetting budget', { error });
    trackEvent('Budget Screen Reset Budget', { is_error: true });
    Toast.show({ variant: 'warning', description: 'Budget reset was unsuccessful' });
  }
}
