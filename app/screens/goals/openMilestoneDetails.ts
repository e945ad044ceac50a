/*
 * Opens the sheet with the details of one milestone. It picks the few goal fields that the sheet
 * shows and adds two callbacks for leaving it. Both callbacks close the sheet first and navigate
 * only when the closing has finished.
 */
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { MILESTONE_LABELS, type Milestone, type MilestoneKey } from '~/models/goals/milestones';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export interface MilestoneActions {
  navigateToGoalDeposit: (request: { goal: FinancialGoal }) => unknown;
  navigateToCreateNewGoal: () => unknown;
}

/**
 * Opening and closing must use the same route, or the callbacks would not close the sheet that was
 * opened here.
 */
const SHEET = Route.AppModal_FinancialGoalsMilestoneDetailsSheet;

export function openMilestoneDetails(
  goal: FinancialGoal,
  milestoneKey: MilestoneKey,
  milestone: Milestone,
  actions: MilestoneActions,
): void {
  void openModal(SHEET, {
    milestone,
    milestoneKey,
    caption: MILESTONE_LABELS[milestoneKey],
    goalTargetCents: goal.totalCentsToSave ?? null,
    goalName: goal.name,
    goalIcon: getIconPropsOrDefault(goal.template).name,
    // A goal that is being closed accepts no deposits.
    onMakeDepositRequest: goal.markedForClosureAt
      ? null
      : () => void closeAppModal(SHEET).then(() => actions.navigateToGoalDeposit({ goal })),
    // Unlike the deposit, a new goal is offered even while this one is being closed.
    onCreateNewGoalRequest: () =>
      void closeAppModal(SHEET).then(() => actions.navigateToCreateNewGoal()),
  });
}
