import assert from 'node:assert/strict';
import { addDays } from '../support/days.ts';
import type { World } from './World.ts';

/**
 * The number of past days whose payments are checked. Banks delete their records after 90 days, so
 * older payments would be missing.
 */
const DAYS_IN_BOOKS = 80;

interface Paid {
  id: number;
  paid_on: string;
  /** How many transactions in the records of the household's banks show this payment. */
  lines: number;
  was_linked: number;
}

/** Checks that all due fees are paid, and that a linked card shows each payment exactly once. */
export function checkFees({ db, userId, today, hasParted }: World): void {
  // Skips households that two people used to share. They may have lost the payment method for their
  // fees.
  if (hasParted()) return;
  const fees = db.prepare(
    'SELECT id, due_on FROM negotiation_fees WHERE user_id = ? AND due_on IS NULL',
  );
  assert.deepEqual(fees.all(userId), [], 'fees whose payment failed');
  const paid = db
    .prepare(
      `SELECT fee.id, paid_on,
         (SELECT count(*) FROM bank_customers JOIN bank_days ON bank_customer_id = bank_customers.id
            JOIN json_each(records, '$.transactions') AS line
          WHERE bank_customers.user_id = fee.user_id AND bank_days.day = paid_on
            AND line.value ->> 'cleanName' = 'Velmor Money BN' AND line.value ->> 'amount' = cents) AS lines,
         EXISTS (SELECT 1 FROM accounts LEFT JOIN bank_links USING (master_account_id)
           WHERE accounts.user_id = fee.user_id AND category = 'credit' AND number = last4
             AND source = 'plaid' AND coalesce(linked_on, '') < paid_on) AS was_linked
       FROM negotiation_fees AS fee JOIN negotiation_tickets AS ticket ON ticket.id = ticket_id
       JOIN payment_methods AS method ON method.id = request ->> 'paymentMethodId'
       WHERE fee.user_id = ? AND paid_on > ?`,
    )
    .all(userId, addDays(today(), -DAYS_IN_BOOKS)) as unknown as Paid[];
  for (const { id, paid_on: day, lines, was_linked: wasLinked } of paid)
    assert.ok(
      lines === 1 || (lines === 0 && !wasLinked),
      `banks have recorded the payment of fee ${id} on ${day} ${lines} times`,
    );
}
