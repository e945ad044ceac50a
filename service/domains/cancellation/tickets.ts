import { randomUUID } from 'node:crypto';
import type { SQLInputValue } from 'node:sqlite';
import { momentOf, requireHousehold, type ServiceContext } from '../../context.ts';
import { deactivate } from '../recurring/changes.ts';
import { findRemovedCharge } from '../recurring/findSameBill.ts';
import { findSubscription, type SubscriptionRow } from '../recurring/subscriptions.ts';

export interface TicketRow {
  id: string;
  subscription_id: number;
  status: string;
  cancel_method: string;
  can_abort: number;
  completed_at: string | null;
  refund_amount: number | null;
  step_at: number | null;
  details: string;
}

/** The simulated time that the concierge team takes for each step of a ticket. */
export const TICKET_MS = 120_000;

export const later = (context: ServiceContext, ms: number): number => context.now().toMillis() + ms;

export const ticketOf = ({ db }: ServiceContext, { _id }: SubscriptionRow) =>
  db.prepare('SELECT * FROM cancellation_tickets WHERE subscription_id = ?').get(_id) as
    TicketRow | undefined;

export function openTicketOf(context: ServiceContext, subscription: SubscriptionRow) {
  const ticket = ticketOf(context, subscription);
  return ticket?.status === 'cancelled' ? undefined : ticket;
}

export const subscriptionOf = (context: ServiceContext, ticket: TicketRow): SubscriptionRow =>
  findSubscription(context, ticket.subscription_id)!;

/**
 * Updates columns of a ticket. Their names become part of the SQL, so they must never come from a
 * request.
 */
export function writeTicket(
  { db }: ServiceContext,
  ticketId: string,
  columns: Record<string, SQLInputValue>,
): void {
  const assignments = Object.keys(columns).map((name) => `${name} = ?`);
  db.prepare(`UPDATE cancellation_tickets SET ${assignments.join(', ')} WHERE id = ?`).run(
    ...Object.values(columns),
    ticketId,
  );
}

export function deleteTicket({ db }: ServiceContext, { _id }: SubscriptionRow): void {
  db.prepare('DELETE FROM cancellation_tickets WHERE subscription_id = ?').run(_id);
}

/** Creates a ticket, which replaces the subscription's former one. */
export function createTicket(
  context: ServiceContext,
  subscription: SubscriptionRow,
  method: string,
  waitMs = TICKET_MS,
): TicketRow {
  deleteTicket(context, subscription);
  context.db
    .prepare(
      `INSERT INTO cancellation_tickets (id, user_id, subscription_id, status, cancel_method,
         can_abort, step_at) VALUES (?, ?, ?, 'requested', ?, ?, ?)`,
    )
    .run(
      `cancellation_${randomUUID()}`,
      requireHousehold(context),
      subscription._id,
      method,
      Number(method !== 'device_assisted'),
      later(context, waitMs),
    );
  return ticketOf(context, subscription)!;
}

/**
 * Completes a cancellation, and ends the subscription. If the user added the subscription in place
 * of a bill that they removed, ends that bill, too.
 */
export function completeTicket(context: ServiceContext, ticket: TicketRow): void {
  const done = { status: 'cancelled', can_abort: 0, step_at: null };
  writeTicket(context, ticket.id, { ...done, completed_at: momentOf(context) });
  const row = subscriptionOf(context, ticket);
  const unseen = findRemovedCharge(context, row);
  if (unseen) deactivate(context, unseen);
  deactivate(context, row);
}

export const describeTicket = (ticket: TicketRow, subscription: SubscriptionRow) => ({
  id: ticket.id,
  status: ticket.status,
  cancelMethod: ticket.cancel_method,
  canAbort: Boolean(ticket.can_abort),
  completedAt: ticket.completed_at,
  refundAmount: ticket.refund_amount,
  subscription,
});
