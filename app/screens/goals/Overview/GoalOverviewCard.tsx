/*
 * Chooses the overview card that fits the kind of goal. `matchGoal` calls one of the handlers with
 * the goal, and for goals that are set up, a helper first turns it into display props.
 */
import { matchGoal, type FinancialGoal } from '~/models/goals/goalKinds';
import { BaseGoalOverviewCard } from './BaseGoalOverviewCard';
import { getPropsForOpenSavingsGoal } from './getPropsForOpenSavingsGoal';
import { getPropsForSavingsGoal } from './getPropsForSavingsGoal';
import { IncompleteGoalOverviewCard } from './IncompleteGoalOverviewCard';
import { OpenSavingsGoalOverviewCard } from './OpenSavingsGoalOverviewCard';

export const GoalOverviewCard = ({ goal: shown }: { goal: FinancialGoal }) =>
  matchGoal(shown, {
    // Gets the goal itself, without a helper that prepares its props.
    incomplete: (goal) => <IncompleteGoalOverviewCard goal={goal} />,
    savings: (goal) => <BaseGoalOverviewCard {...getPropsForSavingsGoal({ goal })} />,
    openSavings: (goal) => (
      <OpenSavingsGoalOverviewCard {...getPropsForOpenSavingsGoal({ goal })} />
    ),
  });
