import { isStillIn } from '../../auth/householdOf.ts';
import type { ServiceContext } from '../../context.ts';
import type { PassingTime, UserDay } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { mailHousehold } from '../../support/mailHousehold.ts';
import { nameOf, serviceOf } from '../recurring/subscriptions.ts';
import { chargePage, noticeLaterCharges } from './noticeLaterCharges.ts';
import { advanceRun, runOf } from './runs.ts';
import {
  completeTicket,
  deleteTicket,
  later,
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
    // The phone should have reported by now whether the cancellation succeeded. Without a report,
    // the subscription may still be active, so it does not count as canceled.
    deleteTicket(context, subscription);
  } else if (isFresh && ticket.cancel_method === 'letter') {
    writeTicket(context, ticket.id, {
      status: 'awaiting_confirmation',
      can_abort: 0,
      step_at: null,
    });
  } else if (isFresh && wayOf(service).asksForMore) {
    const now = later(context, 0);
    writeTicket(context, ticket.id, { status: 'needs_more_info', step_at: null, ask_at: now });
  } else {
    completeTicket(context, ticket);
  }
}

/**
 * Whether the user is in their own household. If they share another one, emails about cancellations
 * wait, because the links would open the shared household.
 */
const canAnswer = ({ db, userId }: UserDay): boolean => isStillIn(db, userId, userId);

/** Mails open questions, because some users don't open the app again after their request. */
function mailQuestions({ db, userId, context }: UserDay): void {
  const due = () =>
    db
      .prepare(
        `SELECT * FROM cancellation_tickets
         WHERE user_id = ? AND status = 'needs_more_info' AND ask_at <= ?`,
      )
      .all(userId, later(context, 0)) as unknown as TicketRow[];
  if (due().length === 0) return;
  change(context, () => {
    for (const ticket of due()) {
      const row = subscriptionOf(context, ticket);
      const link = chargePage(row);
      writeTicket(context, ticket.id, { ask_at: null });
      mailHousehold(
        context,
        `We need more information to cancel ${nameOf(context, row)}`,
        'Answer in the app:',
        () => link,
      );
    }
  });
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

function workOn(now: UserDay): void {
  advanceTickets(now);
  if (canAnswer(now)) mailQuestions(now);
}

export default {
  after: ['recurring'],
  onDay(day) {
    workOn(day);
    if (canAnswer(day)) noticeLaterCharges(day.context);
  },
  onRequest: workOn,
} satisfies PassingTime;
