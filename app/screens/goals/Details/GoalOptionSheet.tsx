/*
 * Lists what a user can do with a goal: add or withdraw money, edit, pause or resume deposits, and
 * delete. The outer sheet queries the goal by id, uses the passed one until there is data, and
 * renders the rows only if the goal is a savings goal. Rows that lead to another screen close the
 * sheet first, while a change of the pause closes it afterwards.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, ContentRow } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import {
  isSavingsFinancialGoal,
  type FinancialGoal,
  type SavingsGoal,
} from '~/models/goals/goalKinds';
import { readGoal } from '~/models/goals/readGoal';
import { logger } from '~/utilities/logger/logger';
import { usePauseGoal } from '../usePauseGoal';
import { FinancialGoalOptionSheetDocument } from './FinancialGoalOptionSheet.generated';
import type { GoalActions } from './GoalActions';
import { showOpportunityCostModal } from './showOpportunityCostModal';

/**
 * Generic because the outer sheet accepts any financial goal, while the inner one needs a goal
 * already narrowed to a savings goal.
 */
interface Props<Goal> extends GoalActions {
  goal: Goal;
  onRequestClose: () => void;
}

export function GoalOptionSheetInner({ goal, onRequestClose, ...actions }: Props<SavingsGoal>) {
  const setPaused = usePauseGoal(goal);
  // Wraps a row's action so that the sheet is asked to close before the action starts. The result
  // of the action isn't awaited.
  const closeAnd = (action: () => unknown) => () => {
    onRequestClose();
    action();
  };
  // The sheet stays open when `setPaused` resolves to something falsy, so the row can be tapped
  // again.
  const changePause = async (pause: boolean) => {
    if (await setPaused(pause)) onRequestClose();
  };
  const togglePause = () => {
    // Resuming takes effect at once. Pausing first opens a modal with the projected savings, and
    // the goal is paused only if that modal calls `onPause`.
    if (goal.pausedAt) return void changePause(false);
    trackEvent('Pause Deposits Initiated Pause Deposits Tapped');
    const { projectedAmountCents, monthsProjected, isProjectionBasedOnCurrentSavingsRate } =
      goal.savingsProjection;
    showOpportunityCostModal({
      opportunityCostCents: projectedAmountCents,
      months: monthsProjected,
      isBasedOnCurrentSavingsRate: isProjectionBasedOnCurrentSavingsRate,
      onPause: () => changePause(true),
    });
  };

  return (
    <Box pb={2}>
      <ContentRow
        border
        icon="addCircle"
        label="Add Money"
        onPress={closeAnd(() => actions.navigateToGoalDeposit({ goal }))}
      />
      <ContentRow
        border
        icon="removeCircle"
        label="Withdraw Money"
        onPress={closeAnd(() => actions.navigateToGoalWithdraw({ goal }))}
      />
      <ContentRow
        border
        icon="pencil"
        label="Edit Goal"
        onPress={closeAnd(() => actions.navigateToSavingsGoalEdit({ goal }))}
      />
      <ContentRow
        border
        icon={goal.pausedAt ? 'play' : 'pause'}
        label={goal.pausedAt ? 'Resume Deposits' : 'Pause Deposits'}
        onPress={togglePause}
      />
      <ContentRow
        icon={{ name: 'delete', color: 'qz-color-icon-semantic-metricWarning' }}
        label={{ text: 'Delete Goal', color: 'qz-color-text-semantic-metricWarning' }}
        onPress={closeAnd(() => {
          trackEvent('Financial Goals Delete Goal Tapped', { source: 'Goal Options' });
          actions.navigateToDeleteGoal(goal);
        })}
      />
    </Box>
  );
}

export function GoalOptionSheet({ goal: given, ...rest }: Props<FinancialGoal>) {
  const [{ data }] = useQuery({
    query: FinancialGoalOptionSheetDocument,
    variables: { goalId: given.id },
    isEssential: true,
  });
  // A null or undefined step anywhere on this path falls back to the goal from the props.
  const loaded = data?.viewer?.financialGoalFeature?.goal;
  const goal = loaded ? readGoal(loaded) : given;
  const isSetUp = isSavingsFinancialGoal(goal);

  // Logging sits in an effect so that a mere rerender doesn't repeat it. The check covers the goal
  // from the props too, so an incomplete one is logged even before the query has answered.
  useEffect(() => {
    if (!isSetUp)
      logger.error(`Tried viewing options for Goal#${given.id} with an incomplete setup`);
  }, [isSetUp, given.id]);
  return isSetUp ? <GoalOptionSheetInner goal={goal} {...rest} /> : null;
}
