/*
 * Turns a savings goal into the texts, percentage, milestones and icon name for its card. The
 * percentage alone picks the wording: from 100 up the texts congratulate, below that they show the
 * amount saved and the target.
 */
import { getIconPropsOrDefault } from '~/components/goals/getIconPropsOrDefault';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { getPercentAchieved } from '~/models/goals/getPercentAchieved';
import type { SavingsGoal } from '~/models/goals/goalKinds';

export function getPropsForSavingsGoal({ goal }: { goal: SavingsGoal }) {
  const target = goal.totalCentsToSave ?? 0;
  // A missing or zero target counts as one cent here, so the percentage is never taken of zero.
  const progressPercent = getPercentAchieved(goal.currentCentsSaved, Math.max(1, target));
  const saved = formatCurrencyForGoal(goal.currentCentsSaved);
  const isReached = progressPercent >= 100;
  return {
    goal,
    progressPercent,
    primaryText: isReached ? `You saved ${saved}!` : saved,
    subText: isReached
      ? 'Congratulations on achieving your goal!'
      : `saved of ${formatCurrencyForGoal(target)}`,
    milestones: goal.config.milestones,
    iconName: getIconPropsOrDefault(goal.template).name,
  };
}
