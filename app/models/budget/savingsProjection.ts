/*
 * Projects the savings at the end of the month and words the result for a tile. The projection and
 * the daily allowance are plain calculations. The chip, title and body functions each pass their
 * figures to `findStatus`, which picks one entry of `STATUSES`, and then read their own element
 * from it. Title and body agree only if they receive the same savings, target and spending.
 */
import { DateTime } from 'luxon';
import { getDaysRemaining } from '~/models/spending/getDaysRemaining';
import { logger } from '~/utilities/logger/logger';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export const POSITIVE_SAVINGS = 'qz-color-text-default';
export const NEGATIVE_SAVINGS = 'qz-color-text-semantic-metricWarning';
export const SUCCESS_VARIANT = 'successLight';
export const WARNING_VARIANT = 'metricWarningLight';

export const PROJECTED_SAVINGS_CHIP_LABEL = {
  superSavings: 'Super Saver',
  onTrack: 'On Track',
  atRisk: 'At Risk',
} as const;

export const PROJECTED_SAVINGS_TITLE_TEXT = {
  superSavings: 'You’re ahead of schedule!',
  onTrack: "Keep doing what you're doing!",
  atRiskSpendRemaining: 'Try to slow down your spending.',
  atRiskOverSpending: 'Spend Carefully!',
} as const;

const ERROR_STATE = 'ERROR STATE';

const BODIES = {
  superSaver: (daily: string) =>
    `Stay on this spending pace and your bank account will thank you! Spend less than ${daily}/day to meet your savings target.`,
  onTrack: (daily: string) =>
    `Nice work! If you spend less than ${daily}/day, you will meet your savings target!`,
  spendRemaining: (daily: string) =>
    `You can still meet your savings target by slowing your spending to ${daily}/day for the rest of the month.`,
  // Called with the daily amount like the other texts, but ignores it.
  timeRemaining: () =>
    "You're trending over your budget, but there's still time! Slow down spending to make sure you hit your savings target.",
  overSpending: () =>
    "You've reached your spending budget for the month, so any new spending could chip away at your savings.",
};

/** Returns at least 1, because spending can continue on the last day of the month. */
export const getSavingsDaysRemaining = (now: DateTime = DateTime.now()): number =>
  Math.max(getDaysRemaining(now), 1);

/**
 * Extends the pace of the past 30 days over the remaining days. An income of 500000 with 200000
 * spent, 90000 in the past 30 days and 10 days left gives 500000 - 200000 - 30000 = 270000. Adding
 * 0 turns a rounded -0 into 0.
 */
export const getSavingsTargetProjectedSavings = (month: {
  targetIncome: number;
  actualSpendIncludingBills: number;
  past30DaysSpend: number;
  daysRemaining: number;
}): number =>
  Math.round(
    month.targetIncome -
      month.actualSpendIncludingBills -
      (month.past30DaysSpend / 30) * month.daysRemaining,
  ) + 0;

interface Spending {
  amountBudgeted: number;
  amountSpentThisMonth: number;
}

/**
 * `daysRemaining` must be at least 1, as `getSavingsDaysRemaining` ensures, because 0 would give
 * `NaN` or `Infinity`. With 10000 budgeted, 4000 spent and 12 days left, the result is 500 per
 * day. Once the budget is used up, it is 0, not negative.
 */
export function getSavingsTargetLeftForSpendDailyAmount(
  month: Spending & { daysRemaining: number },
) {
  const left = Math.max(month.amountBudgeted - month.amountSpentThisMonth, 0);
  const daily = Math.round(left / month.daysRemaining);
  return { leftForSpendDailyAmount: formatWholeAmount(daily), leftForSpendDailyAmountRaw: daily };
}

/**
 * Savings of exactly 0 get the warning color.
 */
export const getSavingsTargetTileValueColor = (savings: number) =>
  savings > 0 ? POSITIVE_SAVINGS : NEGATIVE_SAVINGS;

interface Projection {
  projectedSavings: number;
  savingsTarget: number;
}

interface Facts {
  target: number;
  saved: number;
  percent: number;
  isOver: boolean;
}

/**
 * The functions below read these elements by index, from `status[1]` to `status[3]`, so their
 * order matters.
 */
type Status = [
  holds: (facts: Facts) => boolean,
  label: keyof typeof PROJECTED_SAVINGS_CHIP_LABEL,
  title: keyof typeof PROJECTED_SAVINGS_TITLE_TEXT,
  body: keyof typeof BODIES,
];

/** The first entry whose condition is true decides the texts. */
const STATUSES: Status[] = [
  [
    (f) => f.target > 0 && f.saved >= 0 && f.percent >= 105,
    'superSavings',
    'superSavings',
    'superSaver',
  ],
  [(f) => f.target >= 0 && f.saved >= 0 && f.percent >= 99, 'onTrack', 'onTrack', 'onTrack'],
  [(f) => f.target > 0 && f.saved >= 0, 'atRisk', 'atRiskSpendRemaining', 'spendRemaining'],
  [(f) => f.target > 0 && f.saved < 0, 'atRisk', 'atRiskOverSpending', 'timeRemaining'],
  [(f) => f.saved < f.target && f.isOver, 'atRisk', 'atRiskOverSpending', 'overSpending'],
  [(f) => f.saved < f.target, 'atRisk', 'atRiskSpendRemaining', 'spendRemaining'],
  [(f) => f.target < 0 && f.saved >= f.target, 'onTrack', 'onTrack', 'timeRemaining'],
];

function findStatus(figures: Projection & Partial<Spending>, asker?: string): Status | undefined {
  const { projectedSavings: saved, savingsTarget: target } = figures;
  // The fixed 100 avoids a division by zero and lets a target of 0 count as on track while savings
  // are not negative. Otherwise rounding comes first: 985 of 1000 is 98.5 percent, becomes 99 and
  // is on track.
  const percent = target === 0 ? 100 : Math.round((saved * 100) / target);
  // The chip functions pass no spending, so this is false for them. Their label does not change,
  // because both entries for savings below the target without a positive target say `atRisk`.
  const isOver = (figures.amountSpentThisMonth ?? 0) > (figures.amountBudgeted ?? 0);
  const status = STATUSES.find(([holds]) => holds({ target, saved, percent, isOver }));
  // Every pair of ordinary numbers matches an entry, but `NaN` as savings or target matches none.
  // Only callers that give their name are logged.
  if (!status && asker) {
    logger.error(`${asker} did not match any cases.`, {
      savingsTarget: target,
      currentPercentOfTarget: percent,
      projectedSavings: saved,
      ...('amountBudgeted' in figures && { spentMoreThanBudget: isOver }),
    });
  }
  return status;
}

/**
 * Passes no name, so a failed match is not logged here and gets the warning variant.
 */
export function getProjectedSavingsTileChipVariant(projection: Projection) {
  const label = findStatus(projection)?.[1] ?? 'atRisk';
  return label === 'atRisk' ? WARNING_VARIANT : SUCCESS_VARIANT;
}

export function getProjectedSavingsTileChipLabel(projection: Projection) {
  const status = findStatus(projection, 'getProjectedSavingsTileChipLabel');
  return status ? PROJECTED_SAVINGS_CHIP_LABEL[status[1]] : ERROR_STATE;
}

export function getProjectedSavingsTileTitleText(figures: Projection & Spending): string {
  const status = findStatus(figures, 'getProjectedSavingsTileTitleText');
  return status ? PROJECTED_SAVINGS_TITLE_TEXT[status[2]] : ERROR_STATE;
}

export function getProjectedSavingsTileBodyText(
  figures: Projection & Spending & { leftForSpendDailyAmount: string },
): string {
  const status = findStatus(figures, 'getProjectedSavingsTileBodyText');
  return status ? BODIES[status[3]](figures.leftForSpendDailyAmount) : ERROR_STATE;
}
