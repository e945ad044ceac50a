import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import {
  EARLY_DAYS,
  firstUnsettledDay,
  halfPeriod,
  LATE_DAYS,
  ownAmount,
  scheduleOf,
} from './nextCharge.ts';
import { applyCategory } from '../transactions/billCategories.ts';
import { isSetByUser } from '../transactions/overrides.ts';
import { dueDays } from './schedule.ts';
import { activeSubscriptions, isAtBank, type SubscriptionRow } from './subscriptions.ts';

/** The share by which a payment near its due day may differ from the usual amounts. */
const TOLERANCE = 0.2;

/**
 * SQL condition for payments to a bill's payee. Either the company or one of the names must match.
 */
const IS_PAYEE = `(service_id = :service
  OR clean_name COLLATE NOCASE IN (:name, :payee) OR bank_name COLLATE NOCASE IN (:name, :payee))`;

const payeeOf = (
  row: Pick<SubscriptionRow, 'service_id' | 'custom_name'>,
  payee?: string | null,
) => ({
  service: row.service_id,
  name: row.custom_name,
  payee: payee ?? null,
});

/**
 * Returns the range of amounts in which a payment belongs to the bill. Uses several past amounts,
 * because one expensive month says little about the next.
 */
function usualRange(amounts: number[], tolerance = TOLERANCE) {
  return {
    least: Math.min(...amounts) * (1 - tolerance),
    most: Math.max(...amounts) * (1 + tolerance),
  };
}

/** Finds the account from which the user last paid the bill that they are adding. */
export function accountPaying(
  context: ServiceContext,
  bill: { service_id: string | null; custom_name: string; given_amount: number },
): string | null {
  const payment = context.db
    .prepare(
      `SELECT account_id FROM transactions
       WHERE user_id = :userId AND hidden = 0 AND amount BETWEEN :least AND :most AND ${IS_PAYEE}
       ORDER BY date DESC, sequence DESC LIMIT 1`,
    )
    .get({
      userId: requireHousehold(context),
      ...usualRange([bill.given_amount]),
      ...payeeOf(bill),
    });
  return (payment?.['account_id'] as string | undefined) ?? null;
}

/**
 * Payments are assigned to due days up to this many days ago, because a repaired bank connection
 * may deliver them late.
 */
const DAYS_BACK = 90;

/** Some users pay their rent up to a week before it is due. */
const MOST_DAYS_EARLY = 7;

const latest = (...days: string[]): string => days.sort().at(-1)!;

/** Assigns payments that are at most `mostDaysEarly` days early. */
function assignWithin(
  { db, userId, today, context }: UserDay,
  mostDaysEarly: number,
  tolerance: number,
): void {
  const join = db.prepare(
    `UPDATE transactions SET subscription_id = :bill WHERE id = (
       SELECT id FROM transactions
       WHERE user_id = :userId AND date BETWEEN :from AND :to AND (date > :known OR date = :day)
         AND subscription_id IS NULL AND hidden = 0
         AND ${IS_PAYEE} AND amount BETWEEN :least AND :most
         AND NOT ${isSetByUser('subscription_id')}
       ORDER BY date, abs(amount - :amount) LIMIT 1) RETURNING id`,
  );
  let hasJoined = false;
  for (const row of activeSubscriptions(context)) {
    const schedule = row.manual && !isAtBank(row) && !row.is_income && scheduleOf(context, row);
    const amount = ownAmount(context, row);
    if (!schedule || amount === null) continue;
    const known = row.due_date_given_on ?? row.start_date ?? '';
    const open = firstUnsettledDay(context, row) ?? known;
    // No company charges long before a free trial ends, so such a payment is another purchase.
    const early = row.trial_end_date ? EARLY_DAYS : Math.min(mostDaysEarly, halfPeriod(row));
    const to = addDays(today, early);
    for (const day of dueDays(schedule, latest(open, addDays(today, -DAYS_BACK)), to)) {
      const payment = join.get({
        bill: row._id,
        userId,
        from: addDays(day, -early),
        to: [today, addDays(day, LATE_DAYS)].sort()[0]!,
        known,
        day,
        amount,
        ...usualRange(
          [amount, ...row.latest.map((payment) => payment.amount).filter((cents) => cents > 0)],
          tolerance,
        ),
        ...payeeOf(row, row.latest[0]?.clean_name ?? row.payee),
      });
      if (!payment) continue;
      if (row.category_id) applyCategory(db, [payment['id'] as string], row.category_id);
      hasJoined = true;
    }
  }
  if (hasJoined) forget(context);
}

/**
 * Assigns payments to the due days of manual bills, because no bank does that. Each payment must
 * match the bill's payee and usual amounts. Skips payments that the user removed from a bill.
 */
export function assignPayments(day: UserDay): void {
  // Payments close to their due day go first. Otherwise, a payment could count for another bill
  // with the same payee that is due a few days later.
  assignWithin(day, EARLY_DAYS, TOLERANCE);
  // Earlier payments must have a usual amount, because the payee may also be a shop where the user
  // buys something for a similar price.
  assignWithin(day, MOST_DAYS_EARLY, 0);
}
