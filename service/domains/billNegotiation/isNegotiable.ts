import { todayOf, type ServiceContext } from '../../context.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { isRise, lastPayment } from '../recurring/nextCharge.ts';
import { serviceOf, type SubscriptionRow } from '../recurring/subscriptions.ts';
import { negotiationOf, type NegotiationRow } from './tickets.ts';

const DAYS_UNTIL_RETRY = 90;

/** A lowered rate holds for the year that the fee was taken of, so no month is paid for twice. */
export const nextRoundOn = ({ status }: NegotiationRow, endedOn: string): string =>
  status === 'lowered' ? addMonths(endedOn, 12) : addDays(endedOn, DAYS_UNTIL_RETRY);

/** Whether a bill's last round leaves no room for another. A new, higher price does. */
export function isSettled(context: ServiceContext, row: SubscriptionRow): boolean {
  const last = negotiationOf(context, row._id);
  if (!last?.ended_on) return Boolean(last);
  const { ended_on: endedOn } = last;
  const price = row.amount;
  // Another bank was charged the old price until it was linked: only the latest payment tells.
  const paid = lastPayment(row);
  const hasRisen = price !== null && paid && paid.date > endedOn && isRise(price, paid.amount);
  return !hasRisen && todayOf(context) < nextRoundOn(last, endedOn);
}

/** What may be lowered now. Wherever that is offered, this decides. */
export const isNegotiable = (context: ServiceContext, row: SubscriptionRow): boolean =>
  Boolean(row.active && serviceOf(context, row)?.is_negotiable) && !isSettled(context, row);
