import type { UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { EARLY_DAYS, firstUnsettledDay, LATE_DAYS, ownAmount, scheduleOf } from './nextCharge.ts';
import { isSetByUser } from '../transactions/overrides.ts';
import { dueDays } from './schedule.ts';
import { activeSubscriptions } from './subscriptions.ts';

/** A payment may differ from what was expected by this share of it. */
const TOLERANCE = 0.2;

/** A repaired connection may bring payments of bills that were due long ago. */
const DAYS_BACK = 90;

const latest = (...days: string[]): string => days.sort().at(-1)!;

/**
 * No bank knows of a bill that was added by hand, so the payment of each due day is found by its
 * payee and size. It goes where the user has filed the bill, unless a rule has filed it. What the
 * user knew when they gave the day, or has taken out of a bill, stays apart.
 */
export function joinPayments({ db, userId, today, context }: UserDay): void {
  const join = db.prepare(
    `UPDATE transactions SET subscription_id = :bill, category_id =
       iif(${isSetByUser('category_id')}, category_id, coalesce(:category, category_id))
     WHERE id = (
       SELECT id FROM transactions
       WHERE user_id = :userId AND date BETWEEN :from AND :to AND date > :known
         AND subscription_id IS NULL AND hidden = 0
         AND (clean_name = :payee OR service_id = :service)
         AND abs(amount - :amount) <= :amount * ${TOLERANCE}
         AND NOT ${isSetByUser('subscription_id')}
       ORDER BY date, abs(amount - :amount) LIMIT 1)`,
  );
  let hasJoined = false;
  for (const row of activeSubscriptions(context)) {
    const schedule = row.manual && !row.is_income && scheduleOf(context, row);
    if (!schedule) continue;
    const known = row.due_date_given_on ?? row.start_date ?? '';
    const open = firstUnsettledDay(context, row) ?? known;
    const to = addDays(today, EARLY_DAYS);
    for (const day of dueDays(schedule, latest(open, addDays(today, -DAYS_BACK)), to)) {
      const { changes } = join.run({
        bill: row._id,
        category: row.category_id,
        userId,
        from: addDays(day, -EARLY_DAYS),
        to: [today, addDays(day, LATE_DAYS)].sort()[0]!,
        known,
        payee: row.latest[0]?.clean_name ?? row.payee,
        service: row.service_id,
        amount: ownAmount(context, row),
      });
      hasJoined ||= changes > 0;
    }
  }
  if (hasJoined) forget(context);
}
