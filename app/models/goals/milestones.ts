/*
 * Defines the savings milestones with their order and conditions, and works out which one comes
 * next, which belong on cards and which are achieved. The order of the label table drives
 * everything: savings goals use all of it and open-ended goals its first part. Functions that take
 * a whole goal pick the order through matchGoal, so goals still in setup and debt goals yield
 * null.
 */
import type { GoalMilestone } from '~/graphql/schema.generated';
import { matchGoal, type FinancialGoal } from './goalKinds';

export const MILESTONE_LABELS = {
  goalCreated: 'Goal Created',
  madeFirstContribution: '1st Deposit',
  madeSecondContribution: '2nd Deposit',
  madeTenthContribution: '10th Deposit',
  saved25Percent: '25% of Goal',
  saved50Percent: '50% of Goal',
  saved75Percent: '75% of Goal',
  completedGoal: 'Goal Achieved',
} as const;

export type MilestoneKey = keyof typeof MILESTONE_LABELS;
export type Milestone = Omit<GoalMilestone, '__typename'>;
export type Milestones = { [Key in MilestoneKey]?: Milestone | null };
export type MilestoneCardEntry = Milestone & { key: MilestoneKey };

/**
 * String keys keep their insertion order, so rearranging the labels rearranges the milestones. The
 * slice below relies on the four milestones without a share of the target coming first.
 */
export const SAVINGS_MILESTONE_ORDER = Object.keys(MILESTONE_LABELS) as readonly MilestoneKey[];
export const OPEN_SAVINGS_MILESTONE_ORDER = SAVINGS_MILESTONE_ORDER.slice(0, 4);

/** The condition of each milestone: a number of deposits, or a share of the target amount. */
export const MILESTONE_REQUIREMENTS: Record<MilestoneKey, { deposits?: number; share?: number }> = {
  goalCreated: {},
  madeFirstContribution: { deposits: 1 },
  madeSecondContribution: { deposits: 2 },
  madeTenthContribution: { deposits: 10 },
  saved25Percent: { share: 0.25 },
  saved50Percent: { share: 0.5 },
  saved75Percent: { share: 0.75 },
  completedGoal: { share: 1 },
};

export interface UpcomingMilestone {
  nextMilestoneKey: MilestoneKey;
  nextMilestoneLabel: string;
  progressToNextMilestone: number | null;
  amountToNextMilestone: number | null;
}

/**
 * A milestone that is null or absent counts as unreached.
 */
const findUnreached = (order: readonly MilestoneKey[], milestones: Milestones) =>
  order.find((key) => !milestones[key]?.achievedDate);

export function getUpcomingMilestoneData(goal: FinancialGoal): UpcomingMilestone | null {
  if (goal.isComplete) return null;
  const key = matchGoal(goal, {
    incomplete: () => undefined,
    savings: ({ config }) => findUnreached(SAVINGS_MILESTONE_ORDER, config.milestones),
    openSavings: ({ config }) => findUnreached(OPEN_SAVINGS_MILESTONE_ORDER, config.milestones),
  });
  // Covers goals in setup, debt goals and goals whose milestones are all reached.
  if (!key) return null;

  const { share = 0 } = MILESTONE_REQUIREMENTS[key];
  // Zero stands for no amount to show: deposit milestones, the completed goal and goals without a
  // target. For a target of 100000, saved25Percent gives 25000.
  const threshold = share < 1 ? (goal.totalCentsToSave ?? 0) * share : 0;
  return {
    nextMilestoneKey: key,
    nextMilestoneLabel: MILESTONE_LABELS[key],
    progressToNextMilestone: threshold ? (goal.currentCentsSaved / threshold) * 100 : null,
    amountToNextMilestone: threshold ? threshold - goal.currentCentsSaved : null,
  };
}

/** Returns the milestones that are not reached yet, starting with the nearest. */
export function getMilestonesForMilestoneCards(
  goal: FinancialGoal | null | undefined,
): MilestoneCardEntry[] | null {
  // A missing target counts as 0, so such a goal gets no cards unless its savings are negative.
  if (!goal || goal.currentCentsSaved >= (goal.totalCentsToSave ?? 0)) return null;
  return matchGoal(goal, {
    incomplete: () => null,
    openSavings: () => null,
    savings: ({ config: { milestones } }) =>
      SAVINGS_MILESTONE_ORDER.flatMap((key) => {
        const milestone = milestones[key];
        // Goes by progress and not by the achieved date. The sort then puts the highest progress
        // first, and ties keep the milestone order.
        return milestone && milestone.progressPercent < 100 ? [{ ...milestone, key }] : [];
      }).sort((a, b) => b.progressPercent - a.progressPercent),
  });
}

/**
 * Returns an entry for every milestone, with absent ones marked as not achieved.
 */
export const orderMilestoneAchievements = ({ milestones }: { milestones: Milestones }) =>
  SAVINGS_MILESTONE_ORDER.map((key) => ({ key, achieved: Boolean(milestones[key]?.achievedDate) }));
