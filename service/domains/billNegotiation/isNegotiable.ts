import { dayOf, todayOf, type ServiceContext } from '../../context.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { accounts } from '../accounts/rows.ts';
import { isRise, lastPayment } from '../recurring/nextCharge.ts';
import { serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';
import { negotiationOf, type NegotiationRow } from './tickets.ts';

const DAYS_UNTIL_RETRY = 90;

/** A lowered rate holds for the year that the fee was taken of, so no month is paid for twice. */
export const nextRoundOn = ({ status }: NegotiationRow, endedOn: string): string =>
  status === 'lowered' ? addMonths(endedOn, 12) : addDays(endedOn, DAYS_UNTIL_RETRY);

/** Until it was linked, another bank was charged the old price: that is no new one. */
function hasRisen(context: ServiceContext, row: SubscriptionRow, endedOn: string): boolean {
  const paid = lastPayment(row);
  if (!paid || row.amount === null || !isRise(row.amount, paid.amount)) return false;
  const linkedAt = accounts(context).get(paid.account_id ?? '')?.created_at;
  return paid.date > endedOn && (!linkedAt || paid.date > dayOf(context, linkedAt));
}

/** Whether a bill's last round leaves no room for another. A new, higher price does. */
export function isSettled(context: ServiceContext, row: SubscriptionRow): boolean {
  const last = negotiationOf(context, row._id);
  if (!last?.ended_on) return Boolean(last);
  const { ended_on: endedOn } = last;
  return !hasRisen(context, row, endedOn) && todayOf(context) < nextRoundOn(last, endedOn);
}

/** What may be lowered now. Wherever that is offered, this decides. */
export const isNegotiable = (context: ServiceContext, row: SubscriptionRow): boolean =>
  Boolean(row.active && serviceOf(context, row)?.is_negotiable) && !isSettled(context, row);
