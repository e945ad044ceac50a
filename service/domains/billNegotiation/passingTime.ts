import type { PassingTime } from '../../domain.ts';
import { change } from '../../support/change.ts';
import { dueLinks, settleLink } from './billLinks.ts';
import { collectFees } from './fees.ts';
import { renegotiate } from './fendWell.ts';
import { dueTickets, workOn } from './negotiators.ts';

export default {
  onDay({ context, today }) {
    collectFees(context, today);
    renegotiate(context, today);
  },
  onRequest({ context }) {
    for (const link of dueLinks(context)) settleLink(context, link);
    for (const ticket of dueTickets(context)) change(context, () => workOn(context, ticket));
  },
} satisfies PassingTime;
