import type { Resolvers } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { activate, changeSubscription } from '../subscriptions/changes.ts';
import { later, TICKET_MS, ticketOf, writeTicket } from './tickets.ts';

const BILLED_AGAIN = "subscription_id = ? AND status = 'billed_after_confirmed'";

const ANSWERS = {
  recancel: `UPDATE cancellation_tickets SET status = 'requested', can_abort = 1,
    completed_at = NULL, refund_amount = NULL WHERE ${BILLED_AGAIN}`,
  resubscribe: `DELETE FROM cancellation_tickets WHERE ${BILLED_AGAIN}`,
};

const resolvers: Resolvers = {
  Mutation: {
    requestCancelAbort: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const { changes } = context.db
          .prepare(
            `DELETE FROM cancellation_tickets
             WHERE subscription_id = ? AND (can_abort = 1 OR status = 'needs_more_info')`,
          )
          .run(row._id);
        if (!changes) refuse('subscriptionId', 'This cancellation can’t be stopped any more');
      }),
    submitBilledAfterConfirmedOption: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const { changes } = context.db.prepare(ANSWERS[input.choice]).run(row._id);
        if (!changes) refuse('subscriptionId', 'This question is no longer open');
        if (input.choice === 'resubscribe') return activate(context, row);
        writeTicket(context, ticketOf(context, row)!.id, { step_at: later(context, TICKET_MS) });
      }),
  },
};

export default resolvers;
