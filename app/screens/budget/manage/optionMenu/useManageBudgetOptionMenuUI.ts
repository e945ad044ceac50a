/*
 * Supplies the entries of the budget menu as plain data, each with a label, a border flag and an
 * action. The container draws them in this order, so the last entry has no border. Adding a budget
 * leaves the menu first, the FAQ opens over it, and starting over asks for confirmation.
 */
import { AddEditCategoryBudgetSource } from '~/models/budget/budgetConstants';
import type { EditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import { navigateToAddCategoryBudgets } from '~/navigation/helpers/budget/budgetEditors';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useRedux } from '~/state/store/useRedux';
import { resetBudget } from './resetBudget';

export function useManageBudgetOptionMenuUI({ budgetPlan }: { budgetPlan: EditableBudgetPlan }) {
  const closeModal = useCloseModal();
  const userId = useRedux((state) => state.session.userId);
  return [
    {
      label: 'Add A Category Budget',
      border: true,
      handleAction: async () => {
        // Awaited so that the menu is gone before the next screen opens.
        await closeModal();
        const source = AddEditCategoryBudgetSource.ManageBudget;
        await navigateToAddCategoryBudgets({ budgetPlan, source });
      },
    },
    {
      label: 'Budgets FAQ',
      border: true,
      handleAction: () =>
        openModal(Route.HelpArticleWebView, {
          helpArticleId: HELP_ARTICLES.FAQ_HowIsMyBudgetPlanCalculated,
        }),
    },
    {
      label: 'Start Over',
      border: false,
      // Nothing is deleted until the user confirms, and the second button has no handler, so it
      // changes nothing.
      handleAction: () =>
        showAlert({
          title: 'Are you sure you want to reset your budget?',
          message:
            "Resetting your budget will clear any existing budget categories as well as your income and bill settings. You'll then be able to restart your budget from scratch.",
          buttons: [
            {
              text: 'Yes, reset budget',
              variant: 'warning',
              // resetBudget closes the menu itself once its requests succeed, so closeModal is not
              // called here. On failure the menu is still there for another try.
              onPress: () => resetBudget(budgetPlan, userId),
            },
            { text: 'No, never mind', variant: 'secondary' },
          ],
        }),
    },
  ];
}
