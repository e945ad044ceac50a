/*
 * Adds up what bills and subscriptions cost, in two independent ways. `monthlyCost` looks ahead:
 * it averages the yearly costs of active rows from their expected charges. `monthlySpending` looks
 * back: it sums recorded transactions by month in SQL, then fills the gaps.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { MonthlyBillsSubscriptionsSpending } from '../../schema.generated.ts';
import { addMonths, startOfMonth } from '../../support/days.ts';
import { IS_LISTED } from './isListed.ts';
import { nextCharge, shownAmount } from './nextCharge.ts';
import { activeSubscriptions, type SubscriptionRow } from './subscriptions.ts';

export const BILL_TYPES = ['bill', 'utility'];
export const SUBSCRIPTION_TYPES = ['subscription', 'bundled'];

/**
 * Bounds the loop in `monthlySpending`: a longer range is cut after 240 months, counted from its
 * start.
 */
const MOST_MONTHS = 240;

/**
 * Returns the yearly cost as the app's lists calculate it. Uses the middle of a price range, and
 * counts a charge without a schedule once.
 */
export function yearlyCost(context: ServiceContext, row: SubscriptionRow): number {
  const { minAmount, maxAmount } = nextCharge(context, row) ?? {};
  // A range of 1000 to 2000 counts as 1500, which at 12 charges a year makes 18000. If either end
  // is null or 0, the shown amount is used.
  const amount =
    minAmount && maxAmount
      ? (Math.abs(minAmount) + Math.abs(maxAmount)) / 2
      : shownAmount(context, row);
  return amount * (row.frequency ?? 1);
}

export function monthlyCost(context: ServiceContext, types: string[]): number {
  const rows = activeSubscriptions(context).filter((row) => types.includes(row.service_type ?? ''));
  // Rounds once, after the division, so rounding errors of single rows don't add up.
  return Math.round(rows.reduce((sum, row) => sum + yearlyCost(context, row), 0) / 12);
}

/**
 * Sums the payments of bills and subscriptions by month, in cents. Includes months without
 * payments.
 */
export function monthlySpending(context: ServiceContext, gteDate: string, ltDate: string) {
  // The first month counts in full even if `gteDate` falls in the middle of it, while `ltDate`
  // itself is excluded.
  const from = startOfMonth(gteDate);
  // Used twice in the query, so its placeholder is bound twice: first to the bill types, then to
  // the subscription types.
  const sumOf =
    'sum(iif(service_type IN (SELECT value FROM json_each(?)), transactions.amount, 0))';
  // `IS NOT` also keeps rows where `ignored_from` is null, which `<>` would drop.
  const rows = context.db
    .prepare(
      `SELECT substr(date, 1, 7) || '-01' AS month, ${sumOf} AS bills, ${sumOf} AS subscriptions
       FROM transactions JOIN subscriptions ON subscriptions.id = subscription_id
       WHERE transactions.user_id = ? AND hidden = 0 AND ${IS_LISTED}
         AND ignored_from IS NOT 'everything' AND date >= ? AND date < ? GROUP BY 1`,
    )
    .all(
      JSON.stringify(BILL_TYPES),
      JSON.stringify(SUBSCRIPTION_TYPES),
      requireHousehold(context),
      from,
      ltDate,
    ) as unknown as MonthlyBillsSubscriptionsSpending[];
  const byMonth = new Map(rows.map((row) => [row.month, row]));
  const months = [];
  for (
    let month = from;
    month < ltDate && months.length < MOST_MONTHS;
    month = addMonths(month, 1)
  ) {
    months.push(byMonth.get(month) ?? { month, bills: 0, subscriptions: 0 });
  }
  return months;
}
