import { requireHousehold, type ServiceContext } from '../../context.ts';

export function chargeFee(context: ServiceContext, cents: number): void {
  context.db
    .prepare('INSERT INTO negotiation_fees (user_id, cents) VALUES (?, ?)')
    .run(requireHousehold(context), cents);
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
    .run(context.now().toISODate(), requireHousehold(context));
}
