import { dayOf, todayOf, type ServiceContext } from '../../context.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { accounts } from '../accounts/rows.ts';
import { isRise, lastPayment } from '../recurring/nextCharge.ts';
import { serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';
import { negotiationOf, type NegotiationRow } from './tickets.ts';

const DAYS_UNTIL_RETRY = 90;

/**
 * Returns the day from which a bill can be negotiated again. A lowered bill has to wait for a year,
 * because its fee covers the savings of that year.
 */
export const nextRoundOn = ({ status }: NegotiationRow, endedOn: string): string =>
  status === 'lowered' ? addMonths(endedOn, 12) : addDays(endedOn, DAYS_UNTIL_RETRY);

/**
 * Whether the price has risen since the last negotiation. Ignores payments from before the bank was
 * linked, because the simulation creates these without the negotiated discount.
 */
function hasRisen(context: ServiceContext, row: SubscriptionRow, endedOn: string): boolean {
  const paid = lastPayment(row);
  if (!paid || row.amount === null || !isRise(row.amount, paid.amount)) return false;
  const linkedAt = accounts(context).get(paid.account_id ?? '')?.created_at;
  return paid.date > endedOn && (!linkedAt || paid.date > dayOf(context, linkedAt));
}

/**
 * Whether the bill cannot be negotiated now, because a negotiation is open or ended recently. A
 * recent negotiation does not count if the price has risen since it ended.
 */
export function isSettled(context: ServiceContext, row: SubscriptionRow): boolean {
  const last = negotiationOf(context, row._id);
  if (!last?.ended_on) return Boolean(last);
  const { ended_on: endedOn } = last;
  return !hasRisen(context, row, endedOn) && todayOf(context) < nextRoundOn(last, endedOn);
}

/** Whether the app offers to negotiate the bill. The user can also submit other bills. */
export const isNegotiable = (context: ServiceContext, row: SubscriptionRow): boolean =>
  Boolean(row.active && serviceOf(context, row)?.is_negotiable) && !isSettled(context, row);
