/*
 * Prepares the budget's progress displays: a short list of rings, and the caption, heading and bar
 * for spending. The two use different scales: a ring's progress is an uncapped fraction, while the
 * spending bar gets a whole percentage of at most 100. `getSpendingProgress` decides once whether
 * spending is over budget and hands that result to the smaller functions.
 */
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * The income and bill rings come first, so four category rings already push out the last ring.
 */
export const MAX_RINGS_IN_TOTAL = 6;
export const MAX_RINGS_PER_ROW = 3;

export interface BudgetProgressRing {
  /** The key of the category’s icon, for example `bills_utilities`. */
  category: string;
  /** 1 means that the target is reached. Can be higher. */
  progress: number;
  color: string;
  /**
   * The target, not the amount reached. Category rings are sorted by it.
   */
  amount: number;
  showOverBudgetIcon: boolean;
}

export function createProgressRing({
  category,
  numerator,
  denominator,
  color,
}: {
  category: string;
  numerator: number | null | undefined;
  denominator: number | null | undefined;
  color: string;
}): BudgetProgressRing {
  // A missing or zero target gives 0 instead of a division by zero, so such a ring never shows the
  // icon.
  const progress = denominator ? (numerator ?? 0) / denominator : 0;
  return { category, progress, color, amount: denominator ?? 0, showOverBudgetIcon: progress > 1 };
}

/** Puts the “everything else” ring last, so it is dropped first if there are too many rings. */
export const createProgressRings = (rings: {
  incomeRing: BudgetProgressRing;
  billProgressRing: BudgetProgressRing;
  everythingElseRing: BudgetProgressRing;
  categoryProgressRings: readonly BudgetProgressRing[];
}): BudgetProgressRing[] =>
  [
    rings.incomeRing,
    rings.billProgressRing,
    ...[...rings.categoryProgressRings].sort((a, b) => b.amount - a.amount),
    rings.everythingElseRing,
  ].slice(0, MAX_RINGS_IN_TOTAL);

interface Standing {
  isOverBudget: boolean;
  pastMonth: boolean;
}

export function getCaptionText({ isOverBudget, pastMonth }: Standing): string {
  if (!pastMonth) return 'Left For Spending';
  return isOverBudget ? 'Over Spending Budget' : 'Under Spending Budget';
}

/**
 * A past month drops the sign, because its caption already says over or under.
 */
export const getHeadingText = ({ pastMonth, amount }: Standing & { amount: number }): string =>
  formatWholeAmount(pastMonth ? Math.abs(amount) : amount);

export const getHeadingColor = ({ isOverBudget, pastMonth }: Standing) =>
  isOverBudget && !pastMonth ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-default';

export const getProgressBar = (bar: { progress: number; isOverBudget: boolean }) => ({
  progress: bar.progress,
  overBudget: bar.isOverBudget,
});

export function getSpendingProgress(target: number, actual: number, pastMonth: boolean) {
  const standing = { isOverBudget: actual > target, pastMonth };
  // A target of 0 gives a full bar even when nothing was spent, but then `isOverBudget` stays
  // false.
  const progress = target === 0 ? 100 : Math.round(Math.min(actual / target, 1) * 100);
  return {
    caption: getCaptionText(standing),
    heading: {
      text: getHeadingText({ ...standing, amount: target - actual }),
      color: getHeadingColor(standing),
    },
    progressBar: getProgressBar({ progress, isOverBudget: standing.isOverBudget }),
  } as const;
}
