import type { ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { inWords } from '../../support/inWords.ts';
import { mailHousehold } from '../../support/mailHousehold.ts';
import { addressesFor } from '../preferences/preferences.ts';
import { cardOf } from '../recurring/cards.ts';
import { findSubscription } from '../recurring/subscriptions.ts';
import type { FoundEvent } from './findEvents.ts';

/**
 * Events are reported up to this many days after they happen, because banks deliver data late,
 * especially over a weekend.
 */
export const LOOK_BACK_DAYS = 3;

const cents = (amount: unknown): string => dollars(amount as number);

function mailBalanceAlert(context: ServiceContext, { data, day }: FoundEvent): void {
  const subject = `${data.name} went ${String(data['direction'])} ${cents(data['threshold'])}`;
  const text = `Its balance was ${cents(data['amount'])} on ${inWords(day)}.`;
  for (const to of addressesFor(context, 'low_balance')) context.sendMail({ to, subject, text });
}

/**
 * Whether a separate email announces the event: the end of a trial, or a payment to a linked credit
 * card.
 */
function hasOwnMail(context: ServiceContext, { subscriptionId, data }: FoundEvent): boolean {
  const row = findSubscription(context, subscriptionId)!;
  return row.trial_end_date === data['dueDate'] || cardOf(context, row) !== undefined;
}

function mailBills(context: ServiceContext, bills: FoundEvent[]): void {
  const [first, ...others] = bills;
  if (!first) return;
  const subject =
    others.length > 0 ? `${bills.length} bills are due soon` : `${first.data.name} is due soon`;
  const text = bills
    .map(({ data }) => {
      const amount = `${data['isEstimate'] ? 'about ' : ''}${cents(data['amount'])}`;
      return `${data.name}: ${amount} on ${inWords(data['dueDate'] as string)}.`;
    })
    .join('\n');
  for (const to of addressesFor(context, 'bill_reminders')) context.sendMail({ to, subject, text });
}

/**
 * Sends emails about newly found events. Skips balance alerts that are more than `LOOK_BACK_DAYS`
 * old, and bills whose due day has passed.
 */
export function mailEvents(context: ServiceContext, events: FoundEvent[], present: string): void {
  const ofKind = (kind: string) => events.filter(({ data }) => data.kind === kind);
  for (const event of ofKind('balance_alert')) {
    if (event.day >= addDays(present, -LOOK_BACK_DAYS)) mailBalanceAlert(context, event);
  }
  mailBills(
    context,
    ofKind('bill_due').filter(
      (event) => (event.data['dueDate'] as string) >= present && !hasOwnMail(context, event),
    ),
  );
  for (const { data } of ofKind('deposit_returned')) {
    mailHousehold(
      context,
      'Your savings deposit was returned',
      `${cents(data['amount'])} to ${data.name} was returned because the account it came from couldn’t cover it.`,
    );
  }
}
