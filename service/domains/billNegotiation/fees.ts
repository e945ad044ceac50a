import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';

export function chargeFee(
  context: ServiceContext,
  cents: number,
  dueOn: string | null = null,
  planDigest: string | null = null,
): void {
  context.db
    .prepare(
      'INSERT INTO negotiation_fees (user_id, cents, due_on, plan_digest) VALUES (?, ?, ?, ?)',
    )
    .run(requireHousehold(context), cents, dueOn, planDigest);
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
