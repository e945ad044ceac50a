import type { ServiceContext } from '../../context.ts';
import { openTicketOf } from '../cancellation/tickets.ts';
import { nameOf } from '../recurring/subscriptions.ts';
import { nextRoundOn } from './isNegotiable.ts';
import { mailHousehold } from '../../support/mailHousehold.ts';
import { billOf } from './negotiators.ts';
import { insertTicket, negotiationOf, negotiations, TICKET_STEP_MS } from './tickets.ts';

/**
 * Renegotiates the bills for which FendWell is on, as soon as they can be negotiated again. The
 * user's answers and our share of the savings stay the same.
 */
export function renegotiate(context: ServiceContext, today: string): void {
  for (const last of negotiations(context)) {
    if (!last.is_protected || !last.ended_on || today < nextRoundOn(last, last.ended_on)) continue;
    const bill = billOf(context, last);
    const isLatest = negotiationOf(context, bill._id)?.id === last.id;
    if (!isLatest || !bill.active || openTicketOf(context, bill)) continue;
    const { person_id, is_partners, cut_percent, request, answers } = last;
    insertTicket(context, bill._id, {
      person_id,
      is_partners,
      cut_percent,
      request,
      answers,
      is_protected: 1,
      due_at: context.now().toMillis() + TICKET_STEP_MS,
    });
    mailHousehold(
      context,
      `FendWell is renegotiating your ${nameOf(context, bill)} bill`,
      `As before, you pay ${cut_percent}% of the first year’s savings, and nothing if we find none.`,
    );
  }
}
