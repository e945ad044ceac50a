import { digest, newSecret } from '../../auth/secrets.ts';
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { dollars } from '../../support/dollars.ts';
import { mail } from './mail.ts';

export const PAY_FEE_PATH = '/www/negotiate-bills/pay-fee';

interface OwedFee {
  user_id: string;
  cents: number;
}

/** What is left of the fee that a mailed token was made for. */
export const feeToPay = (context: ServiceContext, token: string) =>
  context.db
    .prepare(
      `SELECT user_id, sum(cents) AS cents FROM negotiation_fees
       WHERE pay_digest = ? AND paid_on IS NULL GROUP BY user_id`,
    )
    .get(digest(token)) as OwedFee | undefined;

export const payFee = (context: ServiceContext, token: string): unknown =>
  context.db
    .prepare('UPDATE negotiation_fees SET paid_on = ? WHERE pay_digest = ? AND paid_on IS NULL')
    .run(todayOf(context), digest(token));

/** Whoever wants to settle it, or to delete the account, gets a link that holds until it is paid. */
export function mailFee(context: ServiceContext, cents: number): string {
  const token = newSecret();
  const link = `${context.address}${PAY_FEE_PATH}?token=${token}`;
  mail(
    context,
    `Your fee of ${dollars(cents)}`,
    `You can pay all that is left of it here, at any time: ${link}`,
    link,
  );
  return digest(token);
}

export function chargeFee(
  context: ServiceContext,
  cents: number,
  dueOn: string | null = null,
  planDigest: string | null = null,
): void {
  const payDigest = dueOn === null ? mailFee(context, cents) : null;
  context.db
    .prepare(
      `INSERT INTO negotiation_fees (user_id, cents, due_on, plan_digest, pay_digest)
       VALUES (?, ?, ?, ?, ?)`,
    )
    .run(requireHousehold(context), cents, dueOn, planDigest, payDigest);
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

export function collectFees(context: ServiceContext, today: string): void {
  context.db
    .prepare(
      'UPDATE negotiation_fees SET paid_on = due_on WHERE user_id = ? AND paid_on IS NULL AND due_on <= ?',
    )
    .run(requireHousehold(context), today);
}
