import { todayOf, type ServiceContext } from '../../context.ts';
import { addMonths } from '../../support/days.ts';
import { findByToken } from '../../support/mailedToken.ts';
import { mailFee } from './fees.ts';

export const PAYMENT_PLAN_PATH = '/www/negotiate-bills/payment-plan';

const PAYMENTS = 3;

interface Fee {
  id: number;
  user_id: string;
  cents: number;
  due_on: string;
  ticket_id: string | null;
}

/**
 * Finds the fee that a mailed link can split into payments. The link expires on the day on which
 * the fee is charged.
 */
export const feeToSplit = (context: ServiceContext, token: string) =>
  findByToken<Fee>(
    context.db,
    token,
    'SELECT * FROM negotiation_fees WHERE plan_digest = ? AND paid_on IS NULL AND due_on > ?',
    todayOf(context),
  );

/** Splits a fee into equal monthly payments. The first one also includes the remaining cents. */
export function paymentsOf({ cents, due_on: dueOn }: Fee) {
  const share = Math.floor(cents / PAYMENTS);
  return Array.from({ length: PAYMENTS }, (_, month) => ({
    cents: month === 0 ? cents - share * (PAYMENTS - 1) : share,
    dueOn: addMonths(dueOn, month),
  }));
}

/**
 * Replaces a fee with monthly payments, and mails a link for paying them earlier. The link that
 * offered the payment plan stops working. Must run within `change`.
 */
export function splitFee(context: ServiceContext, fee: Fee): void {
  const { db } = context;
  db.prepare('DELETE FROM negotiation_fees WHERE id = ?').run(fee.id);
  const payDigest = mailFee(context, fee.cents);
  const add = db.prepare(
    `INSERT INTO negotiation_fees (user_id, cents, due_on, pay_digest, ticket_id)
     VALUES (?, ?, ?, ?, ?)`,
  );
  for (const { cents, dueOn } of paymentsOf(fee))
    add.run(fee.user_id, cents, dueOn, payDigest, fee.ticket_id);
}
