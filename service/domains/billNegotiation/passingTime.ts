import type { PassingTime, UserDay } from '../../domain.ts';
import { inTransaction } from '../../inTransaction.ts';
import { change } from '../../support/change.ts';
import { dueLinks, settleLink } from './billLinks.ts';
import { collectFees } from './fees.ts';
import { renegotiate } from './fendWell.ts';
import { dueTickets, workOn } from './negotiators.ts';

function advanceNegotiations({ context, today }: UserDay, present = today): void {
  if (dueLinks(context).length + dueTickets(context).length === 0) return;
  // Checks again within the transaction, because two processes may use the same data file.
  inTransaction(context.db, () => {
    for (const link of dueLinks(context)) settleLink(context, link);
    for (const ticket of dueTickets(context))
      change(context, () => workOn(context, ticket, present));
  });
}

export default {
  onDay(day, present) {
    const { context, today } = day;
    // Negotiations also continue on days on which the user does not open the app.
    advanceNegotiations(day, present);
    collectFees(context, today);
    renegotiate(context, today);
  },
  onRequest: advanceNegotiations,
} satisfies PassingTime;
