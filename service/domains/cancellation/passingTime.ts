import type { ServiceContext } from '../../context.ts';
import type { PassingTime, UserDay } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { serviceOf } from '../recurring/subscriptions.ts';
import { advanceRun, runOf } from './runs.ts';
import {
  completeTicket,
  deleteTicket,
  subscriptionOf,
  writeTicket,
  type TicketRow,
} from './tickets.ts';
import { wayOf } from './ways.ts';

function advance(context: ServiceContext, ticket: TicketRow): void {
  const subscription = subscriptionOf(context, ticket);
  const service = serviceOf(context, subscription);
  const run = runOf(context, ticket.id);
  const isFresh = ticket.status === 'requested';
  if (run?.step_at) {
    advanceRun(context, run, service?.name ?? 'The service');
  } else if (ticket.cancel_method === 'device_assisted') {
    // The phone never reported back, so nothing is known to be cancelled.
    deleteTicket(context, subscription);
  } else if (isFresh && ticket.cancel_method === 'letter') {
    writeTicket(context, ticket.id, {
      status: 'awaiting_confirmation',
      can_abort: 0,
      step_at: null,
    });
  } else if (isFresh && wayOf(service).asksForMore) {
    writeTicket(context, ticket.id, { status: 'needs_more_info', step_at: null });
  } else {
    completeTicket(context, ticket);
  }
}

function advanceTickets({ db, userId, context }: UserDay): void {
  const due = () =>
    db
      .prepare(
        `SELECT ticket.* FROM cancellation_tickets AS ticket
         LEFT JOIN cancellation_runs AS run ON run.ticket_id = ticket.id
         WHERE ticket.user_id = ? AND status <> 'cancelled'
           AND coalesce(run.step_at, ticket.step_at) <= ?`,
      )
      .all(userId, context.now().toMillis()) as unknown as TicketRow[];
  if (due().length > 0) change(context, () => due().forEach((one) => advance(context, one)));
}

export default { onDay: advanceTickets, onRequest: advanceTickets } satisfies PassingTime;
