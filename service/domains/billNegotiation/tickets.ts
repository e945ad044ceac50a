import type { ServiceContext } from '../../context.ts';

/** Whether a negotiation of this subscription is under way. */
export const openNegotiation = ({ db }: ServiceContext, subscriptionNumber: number) =>
  db
    .prepare('SELECT id FROM negotiation_tickets WHERE subscription_id = ? AND is_active')
    .get(subscriptionNumber);

export function voidNegotiation({ db }: ServiceContext, subscriptionNumber: number): void {
  db.prepare('DELETE FROM negotiation_tickets WHERE subscription_id = ? AND is_active').run(
    subscriptionNumber,
  );
}
