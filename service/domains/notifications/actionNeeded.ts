import { requireHousehold, type ServiceContext } from '../../context.ts';
import { connections } from '../accounts/rows.ts';
import { negotiations } from '../billNegotiation/tickets.ts';
import { findSubscription } from '../recurring/subscriptions.ts';

/** What is stuck until the user does something. */
export function actionNeeded(context: ServiceContext) {
  const waiting = (sql: string) =>
    context.db
      .prepare(sql)
      .all(requireHousehold(context))
      .flatMap((row) => {
        // Off the list too: the charge goes on until this is answered.
        const subscription = findSubscription(context, row['subscription_id'] as number);
        return subscription ? { row, id: row['id'] as string, subscription } : [];
      });

  return {
    accounts: [...connections(context).values()].filter(
      (connection) =>
        connection.meta_status === 'requires_attention' && !connection.error_dismissed_at,
    ),
    negotiationTickets: negotiations(context).filter(({ status }) => status === 'needs_more_info'),
    cancellationTickets: waiting(
      `SELECT * FROM cancellation_tickets
       WHERE user_id = ? AND status IN ('needs_more_info', 'awaiting_confirmation')`,
    ).map(({ row, ...ticket }) => ({
      ...ticket,
      status: row['status'] as string,
      cancelMethod: row['cancel_method'] as string,
      canAbort: Boolean(row['can_abort']),
    })),
  };
}
