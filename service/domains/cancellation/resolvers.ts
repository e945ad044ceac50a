import type { CancellationTicket, Resolvers } from '../../schema.generated.ts';

const resolvers: Resolvers = {
  Service: { cancellable: (row) => Boolean(row.is_cancellable) },
  Subscription: {
    cancellationTicket(row, _, { db }) {
      const ticket = db
        .prepare(
          `SELECT id, status, cancel_method AS cancelMethod, can_abort AS canAbort,
             completed_at AS completedAt, refund_amount AS refundAmount
           FROM cancellation_tickets WHERE subscription_id = ?`,
        )
        .get(row._id) as CancellationTicket | undefined;
      return ticket && { ...ticket, subscription: row, canAbort: Boolean(ticket.canAbort) };
    },
  },
};

export default resolvers;
