import type { ServiceContext } from '../../context.ts';

/**
 * The bills and paychecks that a bank found go with it: linked again, it finds them anew. One that
 * another bank has a part in stays, as does the pay that the user has named.
 */
export function forgetChargesOf({ db }: ServiceContext, connectionId: string): void {
  const own = '(SELECT id FROM accounts WHERE master_account_id = :connectionId)';
  const found = `manual = 0
    AND id NOT IN (SELECT subscription_id FROM income_payers WHERE subscription_id IS NOT NULL)
    AND coalesce(account_id, liability_account_id) IN ${own}
    AND coalesce(liability_account_id, account_id) IN ${own}
    AND NOT EXISTS (SELECT 1 FROM transactions
      WHERE subscription_id = subscriptions.id AND account_id NOT IN ${own})`;
  db.prepare(
    `DELETE FROM subscriptions WHERE ${found} AND id NOT IN (
       SELECT subscription_id FROM negotiation_tickets
       UNION SELECT subscription_id FROM outage_refunds)`,
  ).run({ connectionId });
  // What is left tells what was saved and what that costs, or is being negotiated.
  db.prepare(
    `DELETE FROM cancellation_tickets
     WHERE subscription_id IN (SELECT id FROM subscriptions WHERE ${found})`,
  ).run({ connectionId });
  db.prepare(`UPDATE subscriptions SET active = 0, visible = 0 WHERE ${found}`).run({
    connectionId,
  });
}
