/*
 * Lists the navigation callbacks that a goal's page receives from outside, so that the page
 * needn't know their routes.
 */
import type { FinancialGoal, SavingsGoal } from '~/models/goals/goalKinds';

export interface GoalActions {
  navigateToSavingsGoalEdit: (request: {
    goal: SavingsGoal;
    autoFocusOn?: 'targetCompletionDate';
  }) => unknown;
  navigateToGoalDeposit: (request: { goal: FinancialGoal }) => unknown;
  navigateToGoalWithdraw: (request: { goal: FinancialGoal }) => unknown;
  /**
   * Takes the goal itself, not a request object.
   */
  navigateToDeleteGoal: (goal: SavingsGoal) => unknown;
}
