import type { Resolvers } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { activate, changeSubscription } from '../recurring/changes.ts';
import { deleteTicket, later, TICKET_MS, ticketOf, writeTicket } from './tickets.ts';

// If the app repeats a request after a lost response, it gets the current state instead of an
// error.
const resolvers: Resolvers = {
  Mutation: {
    requestCancelAbort: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const ticket = ticketOf(context, row);
        if (ticket && !ticket.can_abort && ticket.status !== 'needs_more_info')
          refuse('subscriptionId', 'This cancellation can no longer be stopped');
        deleteTicket(context, row);
      }),
    submitBilledAfterConfirmedOption: (_, { input }, context) =>
      changeSubscription(context, input.subscriptionId, (row) => {
        const ticket = ticketOf(context, row);
        const isResubscribed = input.choice === 'resubscribe';
        if (ticket?.status !== 'billed_after_confirmed') {
          if (isResubscribed ? !ticket && row.active : ticket?.status === 'requested') return;
          refuse('subscriptionId', 'This question is no longer open');
        }
        if (isResubscribed) {
          deleteTicket(context, row);
          activate(context, row);
          return;
        }
        const method = ticket.cancel_method;
        writeTicket(context, ticket.id, {
          status: 'requested',
          // If the user's phone carried out the first cancellation, the concierge carries out the
          // second one. The phone would not start again by itself.
          cancel_method: method === 'device_assisted' ? 'concierge' : method,
          can_abort: 1,
          completed_at: null,
          refund_amount: null,
          step_at: later(context, TICKET_MS),
        });
      }),
  },
};

export default resolvers;
