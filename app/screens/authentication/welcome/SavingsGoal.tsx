/*
 * Shows the goals that belong to the savings goal chosen earlier and keeps the pick in the Redux
 * store. The chosen savings goal supplies the query's id, the loaded goals go to `SavingsGoalUI`,
 * and a press there comes back through `pick`, which updates the store and so renders the screen
 * again. A missing savings goal or a failed query is logged and then skips the screen through
 * `onContinue`.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { Box, ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { subGoalToggled, type ChosenGoal } from '~/state/slices/goals/goalsReducer';
import { getStore } from '~/state/store/getStore';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { ONBOARDING_GOALS_QUERY } from '~/components/onboarding/onboardingQueries';
import { SavingsGoalUI } from './SavingsGoalUI';

/**
 * One shared array keeps `subGoals` identical between renders without data, so the memo in
 * `SavingsGoalUI` holds.
 */
const NONE: ChosenGoal[] = [];

/**
 * Asks what the user is saving for. Continues without an answer if the question cannot be loaded.
 */
export function SavingsGoal({ onContinue }: { onContinue: () => void }) {
  const savings = useRedux((state) => state.goals.chosenGoals['savings']);
  const chosen = useRedux((state) => state.goals.chosenSubGoals);
  const [{ data, error, fetching }] = useQuery({
    query: ONBOARDING_GOALS_QUERY,
    variables: { id: savings?.id ?? '' },
  });
  const chosenGoals = useMemo(() => Object.values(chosen), [chosen]);

  const problem = !savings
    ? 'Savings goal not selected. Should not have navigated to SavingsGoal screen.'
    : error
      ? 'Error fetching sub goals'
      : null;
  // Reads the current `error` and `onContinue` without making them dependencies of the effect, so
  // a new callback from the parent cannot skip the screen twice.
  const passOver = useEffectEvent((reason: string) => {
    logger.error(reason, { error });
    onContinue();
  });
  useEffect(() => {
    if (problem) passOver(problem);
  }, [problem]);

  // With data present, a refetch leaves the choices on screen.
  if (fetching && !data) {
    return (
      <Box flex={1} backgroundColor="qz-color-surface-default">
        <ScreenLoader loading />
      </Box>
    );
  }

  const pick = (goal: ChosenGoal) => {
    const { dispatch } = getStore();
    // Toggling every chosen goal off first leaves one selection. With A chosen, picking B toggles
    // A off and B on, and picking A again toggles it off and on, so it stays chosen.
    for (const other of chosenGoals) dispatch(subGoalToggled(other));
    dispatch(subGoalToggled(goal));
  };
  return (
    <SavingsGoalUI
      subGoals={data?.goals ?? NONE}
      chosenGoals={chosenGoals}
      onPickGoal={pick}
      onContinue={onContinue}
    />
  );
}
