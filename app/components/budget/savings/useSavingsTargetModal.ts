/*
 * Turns the raw figures of a savings projection into the texts and variants of the modal. The
 * state label sets the tone: it selects the status text and, through `isGood`, the variants of the
 * chip and the banner, so these agree with each other. The hook just gathers the results of the
 * small functions and holds no state.
 */
import { PROJECTED_SAVINGS_CHIP_LABEL as STATES } from '~/models/budget/savingsProjection';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export interface SavingsTargetModalValues {
  savingTargetState: string;
  savingsTarget: number;
  projectedSavings: number;
  daysRemaining: number;
  /** In cents per day, like `thirtyDayAvg`. */
  leftForSpending: number;
  thirtyDayAvg: number;
}

type Values = SavingsTargetModalValues;

/**
 * Keyed by the chip's label text, because that is what `savingTargetState` holds. Tile and modal
 * must therefore take their labels from the same constant.
 */
const STATUS_TEXTS: Record<string, string> = {
  [STATES.superSavings]: 'At your recent pace, you will save more than your target this month.',
  [STATES.onTrack]: 'At your recent pace, you will meet your savings target this month.',
  [STATES.atRisk]: 'At your recent pace, you will fall short of your savings target this month.',
};

/**
 * Any other label, even an unknown one, counts as not good and leads to the warning variants.
 */
const isGood = ({ savingTargetState: state }: Values): boolean =>
  state === STATES.superSavings || state === STATES.onTrack;

const getChipStatus = (values: Values) => (isGood(values) ? 'successLight' : 'metricWarningLight');
const getChipText = (values: Values): string => values.savingTargetState;
const getBannerStatus = (values: Values) => (isGood(values) ? 'success' : 'metricWarning');

const getStatusText = (values: Values): string =>
  STATUS_TEXTS[values.savingTargetState] ?? 'We could not project your savings.';

/**
 * Only 1 takes the singular, so 0 gives "0 days".
 */
const getDaysRemainingText = ({ daysRemaining: days }: Values): string =>
  `${days} ${days === 1 ? 'day' : 'days'}`;

const getLeftForSpendingText = (values: Values): string =>
  `${formatWholeAmount(values.leftForSpending)}/day`;

/**
 * The average is a sum divided by 30 and can contain a fraction of a cent, so it is rounded before
 * formatting: 100,000 / 30 becomes 3,333.
 */
const getThirtyDayAvgText = (values: Values): string =>
  `${formatWholeAmount(Math.round(values.thirtyDayAvg))}/day`;

const getProjectedSavingsText = ({ projectedSavings, savingsTarget }: Values): string =>
  `Projected savings: ${formatWholeAmount(projectedSavings)} of your ${formatWholeAmount(savingsTarget)} target.`;

export const useSavingsTargetModal = (values: Values) =>
  ({
    chipStatus: getChipStatus(values),
    chipText: getChipText(values),
    statusText: getStatusText(values),
    daysRemainingText: getDaysRemainingText(values),
    leftForSpendingText: getLeftForSpendingText(values),
    thirtyDayAvgText: getThirtyDayAvgText(values),
    bannerStatus: getBannerStatus(values),
    projectedSavingsText: getProjectedSavingsText(values),
  }) as const;
