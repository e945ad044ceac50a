import { requireHousehold, type ServiceContext } from '../../context.ts';
import { connections } from '../accounts/rows.ts';
import { negotiations } from '../billNegotiation/tickets.ts';
import { findSubscription } from '../recurring/subscriptions.ts';

/**
 * Returns the bank connections, negotiations and cancellations that need something from the user.
 */
export function actionNeeded(context: ServiceContext) {
  const waiting = (sql: string) =>
    context.db
      .prepare(sql)
      .all(requireHousehold(context))
      .flatMap((row) => {
        // Includes bills that the user has removed from the list, because their cancellation still
        // needs something from the user.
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
