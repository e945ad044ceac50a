/*
 * Shows at most one banner for a goal, either for a closure in progress or for a pause.
 */
import { BannerFixed } from '~/component-library';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export function StatusBanner({
  goal,
  onPauseResume,
}: {
  goal: SavingsGoal;
  onPauseResume: () => void;
}) {
  // Tested before the pause, so a goal that is both paused and closing shows the closure banner
  // and offers no way to resume.
  if (goal.markedForClosureAt) {
    return (
      <BannerFixed
        variant="informational"
        label="Goal closure in progress"
        indicator="chevronRight"
        onPress={() => void openModal(Route.AppModal_FinancialGoalsGoalClosureInProgress, { goal })}
      />
    );
  }
  return goal.pausedAt ? (
    <BannerFixed
      variant="primaryOnDark"
      label="This goal is paused. Tap to resume."
      indicator="chevronRight"
      onPress={onPauseResume}
    />
  ) : null;
}
