/*
 * Builds the title and message of a feed event. `describeFeedEvent` looks up a text function by
 * the event's `kind` and passes it the whole data, from which each function takes the fields it
 * needs. A kind without an entry gets a general text, so the app can still show events that were
 * added after it was built.
 */
import { DateTime } from 'luxon';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatCurrency } from '~/utilities/money/formatCurrency';

/** Amounts are in cents. Which fields are present depends on `kind`. */
export interface FeedEventData {
  kind: string;
  name: string;
  /**
   * Its meaning depends on the kind: a charge, a balance, the savings of a negotiation or the
   * money a ticket got back.
   */
  amount?: number | null;
  previousAmount?: number;
  threshold?: number;
  direction?: string;
  dueDate?: string;
  isEstimate?: boolean;
  isRefundable?: boolean;
}

/**
 * A missing amount is formatted as 0, so texts that must tell “none” from a sum check `amount`
 * before they call this.
 */
const money = (amount: number | null | undefined) => formatCurrency({ amount: amount ?? 0 });

const TEXTS: Record<string, (data: FeedEventData) => [title: string, message: string]> = {
  price_increase: ({ name, amount, previousAmount }) => [
    `Price increase for ${name}`,
    `You were charged ${money(amount)}, up from ${money(previousAmount)}.`,
  ],
  large_transaction: ({ name, amount }) => [
    'Large transaction',
    `You spent ${money(amount)} at ${name}.`,
  ],
  bank_fee: ({ name, amount }) => ['Bank fee', `You were charged ${money(amount)}: ${name}.`],
  // Luxon reads a day without a time as midnight in the local zone, so 2027-03-01 stays Mar 1 and
  // does not slip to Feb 28 west of Greenwich.
  bill_due: ({ name, amount, dueDate = '', isEstimate }) => [
    `Bill due: ${name}`,
    `${isEstimate ? 'About ' : ''}${money(amount)} due ${formatEnglish(DateTime.fromISO(dueDate), 'MMM d')}.`,
  ],
  balance_alert: ({ name, amount, direction, threshold }) => [
    `${name} went ${direction} ${money(threshold)}`,
    `Its balance was ${money(amount)}.`,
  ],
  connection_broken: ({ name }) => [
    `We lost the connection to ${name}`,
    'Its accounts stopped updating.',
  ],
  deposit_returned: ({ name, amount }) => [
    'Your savings deposit was returned',
    `${money(amount)} to ${name} was returned because the account it came from couldn’t cover it.`,
  ],
  // Zero, null and a missing amount all mean that nothing was saved; 12050 gives “You save
  // $120.50”.
  negotiation_finished: ({ name, amount }) =>
    amount
      ? [`We lowered your ${name} bill`, `You save ${money(amount)} in the first year.`]
      : [`We couldn’t lower your ${name} bill`, 'We found no savings, so you pay nothing.'],
  ticket_finished: ({ name, amount }) => [
    `${name} is canceled`,
    amount ? `We canceled it and got you ${money(amount)} back.` : 'We canceled it for you.',
  ],
};

export function describeFeedEvent(data: FeedEventData) {
  // The `Record` type claims an entry for any string, but an unknown kind yields undefined here.
  // `?.` then skips the call and `??` supplies the general text.
  const [title, message] = TEXTS[data.kind]?.(data) ?? [
    data.name,
    'Update the app to see more about this.',
  ];
  return { title, message };
}
