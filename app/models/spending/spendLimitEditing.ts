import { DateTime } from 'luxon';
import { calendarInterval } from '~/utilities/timePeriods/calendarInterval';

export const MAX_SPEND_LIMIT = 99_999_900;

const DRAG_STEP = 500;

export const getEditSpendLimitFragmentArgs = ({ today = DateTime.now() } = {}) => ({
  spendLimitDate: today.toISODate(),
  spendingHistoryGteDate: calendarInterval('month', today, -3).start.toISODate(),
  spendingHistoryLtDate: calendarInterval('month', today).start.toISODate(),
});

/** Returns the median of the monthly spending. Ignores months without spending. */
export function getMedianSpendFromSpendingHistory(history: readonly { amount: number }[]): number {
  const amounts = history
    .map(({ amount }) => amount)
    .filter((amount) => amount > 0)
    .sort((a, b) => a - b);
  const lower = amounts[Math.ceil(amounts.length / 2) - 1] ?? 0;
  const upper = amounts[Math.floor(amounts.length / 2)] ?? 0;
  return Math.floor((lower + upper) / 2);
}

/** Suggests a first limit that is 3 percent below the usual spending. */
export const getStartLimit = (medianSpend: number): number =>
  Math.min(MAX_SPEND_LIMIT, Math.floor((medianSpend * 97) / 100));

interface Drag {
  /** The limit at the start of the drag. */
  base: number;
  /** The distance of the drag in px. Positive values are downward. */
  dy: number;
  historyMaximum: number;
  chartHeight: number;
}

export function getDraggedLimit({ base, dy, historyMaximum, chartHeight }: Drag): number {
  const cents = Math.round(base - (dy * Math.max(historyMaximum, base)) / chartHeight);
  return Math.min(MAX_SPEND_LIMIT, Math.max(0, Math.round(cents / DRAG_STEP) * DRAG_STEP));
}

export interface LimitInContext {
  monthlyIncomeCents: number;
  averageSpendCents: number;
  spendLimitCents: number;
}

const percentOf = (part: number, whole: number) =>
  whole === 0 ? 0 : Math.abs(Math.round((part * 100) / whole));

/**
 * If the limit is within the income, returns how much of the income remains for savings. Otherwise,
 * compares the limit with the average spending.
 */
export function compareLimit({
  monthlyIncomeCents: income,
  averageSpendCents: average,
  spendLimitCents: limit,
}: LimitInContext) {
  if (limit <= income) {
    return { kind: 'savings rate', percent: percentOf(income - limit, income) } as const;
  }
  const kind = limit > average ? 'increase' : 'improvement';
  return { kind, percent: percentOf(limit - average, average) } as const;
}
