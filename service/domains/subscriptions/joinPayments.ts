import type { UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { EARLY_DAYS, firstOpenDay, ownAmount, scheduleOf } from './nextCharge.ts';
import { nextDueDay } from './schedule.ts';
import { activeSubscriptions } from './subscriptions.ts';

/** A payment may differ from what was expected by this share of it. */
const TOLERANCE = 0.2;

/**
 * No bank knows of a bill that was added by hand, so the day's payment of one that is due is found
 * by its payee and size. It goes where the user has filed the bill, unless a rule has filed it.
 */
export function joinPayments({ db, userId, today, context }: UserDay): void {
  const join = db.prepare(
    `UPDATE transactions SET subscription_id = :bill, category_id = iif(
       EXISTS (SELECT 1 FROM transaction_overrides
         WHERE transaction_id = transactions.id AND instr(before, '"category_id"')),
       category_id, coalesce(:category, category_id))
     WHERE id = (
       SELECT id FROM transactions
       WHERE user_id = :userId AND date = :today AND subscription_id IS NULL AND hidden = 0
         AND (clean_name = :payee OR service_id = :service)
         AND abs(amount - :amount) <= :amount * ${TOLERANCE}
       ORDER BY abs(amount - :amount) LIMIT 1)`,
  );
  for (const row of activeSubscriptions(context)) {
    const schedule = row.manual && !row.is_income && scheduleOf(context, row);
    const day = schedule && nextDueDay(schedule, firstOpenDay(context, row));
    if (!day || day > addDays(today, EARLY_DAYS)) continue;
    const { changes } = join.run({
      bill: row._id,
      category: row.category_id,
      userId,
      today,
      payee: row.latest[0]?.clean_name ?? null,
      service: row.service_id,
      amount: ownAmount(context, row),
    });
    if (changes) forget(context);
  }
}
