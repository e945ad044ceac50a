import { randomUUID } from 'node:crypto';
import type { SQLInputValue } from 'node:sqlite';
import { momentOf, requireHousehold, type ServiceContext } from '../../context.ts';
import type { Row } from '../../support/rows.ts';

export interface NegotiationRow extends Row {
  __typename: 'NegotiationTicket' | 'SubscriptionHagglerayBill';
  subscription_id: number;
  person_id: string | null;
  is_active: number;
  updated_at: string;
  /** First `in_progress` or `needs_more_info`, then `lowered` or `not_lowered`. */
  status: string;
  is_partners: number;
  is_first: number;
  is_protected: number;
  cut_percent: number;
  request: string | null;
  answers: string | null;
  due_at: number | null;
  yearly_saving: number | null;
  ended_on: string | null;
}

/**
 * Whether the negotiation is a copy of one for another bill. Copies save 0, because the original
 * already counts the saving.
 */
export const isCopyOfAgreement = ({ status, yearly_saving: saving }: NegotiationRow): boolean =>
  status === 'lowered' && saving === 0;

/** The time that the negotiators take for one step. */
export const TICKET_STEP_MS = 120_000;

/** Returns all negotiations, oldest first. Only the latest negotiation of a bill can be open. */
export const negotiations = (context: ServiceContext) =>
  context.db
    .prepare(
      `SELECT iif(is_partners, 'SubscriptionHagglerayBill', 'NegotiationTicket') AS __typename, *
       FROM negotiation_tickets WHERE user_id = ? ORDER BY rowid`,
    )
    .all(requireHousehold(context)) as unknown as NegotiationRow[];

export const negotiationOf = (context: ServiceContext, subscriptionNumber: number) =>
  negotiations(context).findLast((ticket) => ticket.subscription_id === subscriptionNumber);

export function openNegotiation(context: ServiceContext, subscriptionNumber: number) {
  const ticket = negotiationOf(context, subscriptionNumber);
  return ticket?.is_active ? ticket : undefined;
}

/** Deletes a bill’s open negotiation, but keeps a record of it for the user’s savings history. */
export function voidNegotiation(context: ServiceContext, subscriptionNumber: number): void {
  const { db } = context;
  const { changes } = db
    .prepare('DELETE FROM negotiation_tickets WHERE subscription_id = ? AND is_active')
    .run(subscriptionNumber);
  if (!changes) return;
  db.prepare('INSERT INTO void_negotiations VALUES (?, ?, ?)').run(
    requireHousehold(context),
    subscriptionNumber,
    momentOf(context),
  );
}

/**
 * Updates columns of a negotiation. Their names become part of the SQL, so they must never come
 * from a request.
 */
export function writeTicket(
  context: ServiceContext,
  id: string,
  given: Record<string, SQLInputValue>,
): void {
  const columns = { ...given, updated_at: momentOf(context) };
  const assignments = Object.keys(columns).map((name) => `${name} = ?`);
  context.db
    .prepare(`UPDATE negotiation_tickets SET ${assignments.join()} WHERE id = ?`)
    .run(...Object.values(columns), id);
}

/** Starts a negotiation that replaces the bill's open one. Finished negotiations stay. */
export function insertTicket(
  context: ServiceContext,
  subscriptionNumber: number,
  columns: Record<string, SQLInputValue>,
): void {
  const id = `negotiation_${randomUUID()}`;
  context.db
    .prepare(
      `INSERT OR REPLACE INTO negotiation_tickets (id, user_id, subscription_id, is_active, updated_at, status)
       VALUES (?, ?, ?, 1, '', 'in_progress')`,
    )
    .run(id, requireHousehold(context), subscriptionNumber);
  writeTicket(context, id, columns);
}
