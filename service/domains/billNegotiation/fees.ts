import { digest, newSecret } from '../../auth/secrets.ts';
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { dollars } from '../../support/dollars.ts';
import { findByToken, mailedToken } from '../../support/mailedToken.ts';
import { mailHousehold } from '../../support/mailHousehold.ts';
import { type Agreement, recordPayment, findPaymentMethod } from './findPaymentMethod.ts';

export const PAY_FEE_PATH = '/www/negotiate-bills/pay-fee';

interface OwedFee extends Agreement {
  user_id: string;
  cents: number;
  /** The ids of the fee's unpaid payments, as a JSON list. */
  ids: string;
}

const FEES = `negotiation_fees AS fee LEFT JOIN negotiation_tickets ON negotiation_tickets.id = ticket_id`;

/**
 * Returns the unpaid part of the fee for which a link was mailed. With a payment plan, this is the
 * sum of the remaining payments.
 */
export const feeToPay = (context: ServiceContext, token: string) =>
  findByToken<OwedFee>(
    context.db,
    token,
    `SELECT fee.user_id, sum(cents) AS cents, json_group_array(fee.id) AS ids, person_id, request
     FROM ${FEES} WHERE instr(pay_digest, ?) AND paid_on IS NULL GROUP BY fee.user_id`,
  );

export function payFee(context: ServiceContext, fee: OwedFee): void {
  recordPayment(context, findPaymentMethod(context, fee), fee.cents);
  context.db
    .prepare('UPDATE negotiation_fees SET paid_on = ? WHERE id IN (SELECT value FROM json_each(?))')
    .run(todayOf(context), fee.ids);
}

/**
 * Mails a link with which the user can pay the rest of a fee at any time. Returns the digest of the
 * link's token.
 */
export function mailFee(context: ServiceContext, cents: number, reason = ''): string {
  const secret = newSecret();
  mailHousehold(
    context,
    `Your fee of ${dollars(cents)}`,
    `${reason}You can pay the remaining balance here at any time:`,
    (personId) =>
      `${context.address}${PAY_FEE_PATH}?token=${mailedToken(context.db, secret, personId)}`,
  );
  return digest(secret);
}

interface Fee {
  cents: number;
  /** The day on which the fee is charged. If it is missing, the user pays by a mailed link. */
  dueOn?: string;
  planDigest?: string;
  ticketId?: string;
}

export function chargeFee(
  context: ServiceContext,
  { cents, dueOn, planDigest, ticketId }: Fee,
): void {
  const payDigest = dueOn === undefined ? mailFee(context, cents) : null;
  context.db
    .prepare(
      `INSERT INTO negotiation_fees (user_id, cents, due_on, plan_digest, pay_digest, ticket_id)
       VALUES (?, ?, ?, ?, ?, ?)`,
    )
    .run(
      requireHousehold(context),
      cents,
      dueOn ?? null,
      planDigest ?? null,
      payDigest,
      ticketId ?? null,
    );
}

export const amountOwed = (context: ServiceContext): number =>
  context.db
    .prepare(
      'SELECT coalesce(sum(cents), 0) AS cents FROM negotiation_fees WHERE user_id = ? AND paid_on IS NULL',
    )
    .get(requireHousehold(context))!['cents'] as number;

export function payFees(context: ServiceContext): void {
  context.db
    .prepare('UPDATE negotiation_fees SET paid_on = ? WHERE user_id = ? AND paid_on IS NULL')
    .run(todayOf(context), requireHousehold(context));
}

interface DueFee extends Agreement {
  id: number;
  cents: number;
}

/**
 * Begins the mail about a fee that could not be charged, for example after the partner who chose
 * the payment method has left.
 */
const NOT_PAID = 'The payment method that was chosen for this fee no longer works. ';

/** Charges the fees that are due. If the payment method no longer works, mails a link instead. */
export function collectFees(context: ServiceContext, today: string): void {
  const { db } = context;
  const due = db
    .prepare(
      `SELECT fee.id, cents, person_id, request FROM ${FEES}
       WHERE fee.user_id = ? AND paid_on IS NULL AND due_on <= ?`,
    )
    .all(requireHousehold(context), today) as unknown as DueFee[];
  const pay = db.prepare('UPDATE negotiation_fees SET paid_on = due_on WHERE id = ?');
  // Appends the new link’s digest to `pay_digest`, so that a link from an earlier mail can still
  // pay the fee.
  const owe = db.prepare(
    'UPDATE negotiation_fees SET due_on = NULL, pay_digest = concat(pay_digest, ?) WHERE id = ?',
  );
  for (const fee of due) {
    const way = findPaymentMethod(context, fee);
    if (way) {
      recordPayment(context, way, fee.cents);
      pay.run(fee.id);
    } else owe.run(mailFee(context, fee.cents, NOT_PAID), fee.id);
  }
}
