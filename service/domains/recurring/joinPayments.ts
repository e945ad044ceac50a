import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { EARLY_DAYS, firstUnsettledDay, LATE_DAYS, ownAmount, scheduleOf } from './nextCharge.ts';
import { fileAlong } from '../transactions/fileAlong.ts';
import { isSetByUser } from '../transactions/overrides.ts';
import { dueDays } from './schedule.ts';
import { activeSubscriptions, isAtBank, type SubscriptionRow } from './subscriptions.ts';

/** A payment may differ from what was expected by this share of it. */
const TOLERANCE = 0.2;

/** By the company, or by a name that the bank shows, however it is written. */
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

/** About what it costs, or cost of late: one dear month isn't the next one's measure. */
function usualRange(amounts: number[]) {
  return {
    least: Math.min(...amounts) * (1 - TOLERANCE),
    most: Math.max(...amounts) * (1 + TOLERANCE),
  };
}

/** From where a bill was paid before it was put on the list. */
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

/** A repaired connection may bring payments of bills that were due long ago. */
const DAYS_BACK = 90;

const latest = (...days: string[]): string => days.sort().at(-1)!;

/**
 * No bank knows of a bill that was added by hand, so the payment of each due day is found by its
 * payee and size. It goes where the user has filed the bill, unless a rule has filed it. What the
 * user knew when they gave a later day, or has taken out of a bill, stays apart.
 */
export function joinPayments({ db, userId, today, context }: UserDay): void {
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
    const to = addDays(today, EARLY_DAYS);
    for (const day of dueDays(schedule, latest(open, addDays(today, -DAYS_BACK)), to)) {
      const payment = join.get({
        bill: row._id,
        userId,
        from: addDays(day, -EARLY_DAYS),
        to: [today, addDays(day, LATE_DAYS)].sort()[0]!,
        known,
        day,
        amount,
        ...usualRange([
          amount,
          ...row.latest.map((payment) => payment.amount).filter((cents) => cents > 0),
        ]),
        ...payeeOf(row, row.latest[0]?.clean_name ?? row.payee),
      });
      if (!payment) continue;
      if (row.category_id) fileAlong(db, [payment['id'] as string], row.category_id);
      hasJoined = true;
    }
  }
  if (hasJoined) forget(context);
}
