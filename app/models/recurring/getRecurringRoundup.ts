/*
 * Totals recurring charges by bucket for a period. Each item is assigned through
 * getRecurringBucket, and the start and end dates are passed through unchanged.
 */
import { getRecurringBucket, RECURRING_BUCKETS, type RecurringBucket } from './RecurringBucket';

export interface RecurringRoundupItem {
  isIncome?: boolean | null | undefined;
  serviceType?: string | null | undefined;
  chargeAmount?: number | null | undefined;
  chargeAmountIsEstimate?: boolean | null | undefined;
  chargeAmountFluctuates?: boolean | null | undefined;
}

export interface RecurringRoundupGroup {
  recurringBucket: RecurringBucket;
  recurringCount: number;
  recurringAmountTotal: number;
  isAmountTotalAnEstimate: boolean;
}

export interface RecurringRoundup {
  startDate: string;
  endDate: string;
  groups: Record<RecurringBucket, RecurringRoundupGroup>;
}

/**
 * Sums the charges of a period by type. Pass only items from that period, because their dates are
 * not checked.
 */
export function getRecurringRoundup(
  items: readonly RecurringRoundupItem[],
  startDate: string,
  endDate: string,
): RecurringRoundup {
  // Going through the bucket list rather than the items gives every bucket a group, even an empty
  // one with a count and total of 0. The cast to a full record below relies on this.
  const groups = RECURRING_BUCKETS.map((recurringBucket) => {
    const own = items.filter(
      (item) => !item.isIncome && getRecurringBucket(item.serviceType) === recurringBucket,
    );
    // An item without an amount still counts but adds 0. A single estimated or fluctuating item
    // marks the whole total as an estimate.
    const group: RecurringRoundupGroup = {
      recurringBucket,
      recurringCount: own.length,
      recurringAmountTotal: own.reduce((sum, item) => sum + (item.chargeAmount ?? 0), 0),
      isAmountTotalAnEstimate: own.some(
        (item) => item.chargeAmountIsEstimate || item.chargeAmountFluctuates,
      ),
    };
    return [recurringBucket, group];
  });
  return { startDate, endDate, groups: Object.fromEntries(groups) as RecurringRoundup['groups'] };
}
