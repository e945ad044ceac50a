/*
 * Turns the figures of a budget tile into its chip, badge, color and text. Callers first get a
 * whole percentage from `getSpentPercent` and pass it on with the tile’s label and whether the
 * month is past. A past month is judged with some tolerance around 100 percent, while the spending
 * chip of the current month warns at 100. The texts work from the remaining amount in cents
 * instead, where a negative number means that the budget was exceeded.
 */
import { getDaysRemaining } from '~/models/spending/getDaysRemaining';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { BudgetTileLabel } from './budgetConstants';

/**
 * `Record` makes the compiler demand an entry for every label, so a new label can’t be added
 * without its verbs.
 */
export const budgetTileLabelMap: Record<
  BudgetTileLabel,
  { leftToVerb: string; labelLeftVerb: string; labelRightVerb?: string }
> = {
  [BudgetTileLabel.SPENDING]: {
    leftToVerb: 'spend',
    labelLeftVerb: 'spent',
    labelRightVerb: 'budgeted',
  },
  [BudgetTileLabel.BILLS]: { leftToVerb: 'pay', labelLeftVerb: 'paid' },
  [BudgetTileLabel.EARNINGS]: { leftToVerb: 'earn', labelLeftVerb: 'earned' },
};

export const PastMonthChipLabel = {
  UNDER_BUDGET: 'Under Budget',
  RIGHT_ON_BUDGET: 'Right on Budget',
  SLIGHTLY_OVER_PLAN: 'Slightly Over Plan',
  OVER_BUDGET: 'Over Budget',
} as const;

/**
 * Returns `Infinity` for any spending with a budget of 0, so that it always counts as over budget.
 */
export function getSpentPercent(amount: number, totalAmount: number): number {
  // This check comes first, so 0 spent of a budget of 0 is 0 percent, not `Infinity`. Net refunds
  // also count as 0.
  if (amount <= 0) return 0;
  // Multiplying first keeps whole cents exact: 29 of 100 gives 29, whereas 0.29 * 100 falls just
  // below 29 and would be rounded down to 28.
  return totalAmount <= 0 ? Infinity : Math.floor((amount * 100) / totalAmount);
}

interface Standing {
  isPastMonth: boolean;
  spentPercent: number;
}

/**
 * Percentages from `getSpentPercent` are whole or infinite, so 101.1 means that a past month warns
 * from 102 on.
 */
export const getChipVariant = ({ isPastMonth, spentPercent }: Standing) =>
  spentPercent >= (isPastMonth ? 101.1 : 100) ? 'metricWarningLight' : 'successLight';

export const getChipIcon = ({ isPastMonth, spentPercent }: Standing) =>
  isPastMonth && spentPercent >= 110 ? 'warning' : 'info';

/**
 * The bounds must stay in ascending order, because the first match wins. For whole percentages,
 * the ranges are up to 98, 99 to 101, 102 to 109, and 110 or more. The last bound also catches a
 * percentage of `Infinity`.
 */
const PAST_MONTH_BOUNDS = [
  [98.9, PastMonthChipLabel.UNDER_BUDGET],
  [101, PastMonthChipLabel.RIGHT_ON_BUDGET],
  [109.9, PastMonthChipLabel.SLIGHTLY_OVER_PLAN],
  [Infinity, PastMonthChipLabel.OVER_BUDGET],
] as const;

export const getPastMonthChipLabel = ({ spentPercent }: { spentPercent: number }) =>
  PAST_MONTH_BOUNDS.find(([atMost]) => spentPercent <= atMost)?.[1];

/** On the month’s last day, `days` is 0, and the whole amount remains for today. */
export const getAmountPerDay = (amountRemaining: number, days: number): number =>
  Math.round(Math.max(amountRemaining, 0) / Math.max(days, 1));

/**
 * An exceeded budget shows $0 per day, since `getAmountPerDay` treats a negative remainder as 0.
 */
export function getCurrentMonthChipLabel({ amountRemaining }: { amountRemaining: number }): string {
  const days = getDaysRemaining();
  const daily = formatWholeAmount(getAmountPerDay(amountRemaining, days));
  return days === 0 ? `${daily} for today` : `${daily}/day for ${days}d`;
}

const GOOD_NEWS = {
  shouldShowIndicator: true,
  iconKey: 'newReleases',
  iconColor: 'qz-color-icon-semantic-success-bold',
  backgroundColor: 'qz-color-fill-semantic-success-subtle',
} as const;

/**
 * `isTileOverspent` recognizes this object by identity, so `getIndicatorProps` has to return it as
 * it is, not a copy.
 */
const BAD_NEWS = {
  shouldShowIndicator: true,
  iconKey: 'warning',
  iconColor: 'qz-color-icon-semantic-metricWarning-bold',
  backgroundColor: 'qz-color-fill-semantic-metricWarning-subtle',
} as const;

/**
 * Returns the badge of a tile. Until the month ends, an amount below the budget gets no badge,
 * because it can still rise.
 */
export function getIndicatorProps({
  spentPercent,
  label,
  isPastMonth,
}: Standing & { label: BudgetTileLabel }) {
  const isAbove = spentPercent >= 101.1;
  const isBelow = isPastMonth && spentPercent <= 98.9;
  if (label === BudgetTileLabel.SPENDING || !(isAbove || isBelow)) {
    return { shouldShowIndicator: false } as const;
  }
  // More than planned is good for earnings and bad for bills, and less than planned is the
  // reverse. Comparing the two booleans covers all four cases.
  return isAbove === (label === BudgetTileLabel.EARNINGS) ? GOOD_NEWS : BAD_NEWS;
}

/** Whether the tile shows a warning because too much was spent. */
export const isTileOverspent = (standing: Standing & { label: BudgetTileLabel }): boolean =>
  standing.label === BudgetTileLabel.SPENDING
    ? getChipVariant(standing) === 'metricWarningLight'
    : standing.spentPercent > 100 && getIndicatorProps(standing) === BAD_NEWS;

export function getBudgetTileLeftToSpend(tile: {
  label: BudgetTileLabel;
  isPastMonth: boolean;
  isSpending: boolean;
  amountRemaining: number;
  leftToVerb: string;
}): string {
  // The text shows the amount without its sign. The direction is expressed in words.
  const amount = formatWholeAmount(Math.abs(tile.amountRemaining));
  const isOver = tile.amountRemaining < 0;
  if (tile.isPastMonth) {
    const [within, beyond] = tile.isSpending ? ['remaining', 'over budget'] : ['under', 'over'];
    return `${amount} ${isOver ? beyond : within}`;
  }
  // Bills that exceed their budget in the current month fall through to “$0 left to pay”.
  if (isOver && tile.isSpending) return `${amount} over spending budget`;
  const left = tile.label === BudgetTileLabel.EARNINGS ? '' : ' left';
  return `${isOver ? '$0' : amount}${left} to ${tile.leftToVerb}`;
}

export function getLeftToSpendText(row: {
  budgetAmount: number;
  amountSpent: number;
  isPastMonth: boolean;
}): string {
  // A remainder of exactly 0 is not over: it reads “$0 left to spend”, or “$0 under” for a past
  // month.
  const remaining = row.budgetAmount - row.amountSpent;
  if (remaining < 0) return `${formatWholeAmount(-remaining)} over`;
  return `${formatWholeAmount(remaining)} ${row.isPastMonth ? 'under' : 'left to spend'}`;
}
