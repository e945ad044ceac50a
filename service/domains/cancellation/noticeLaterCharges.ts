/*
 * Looks for charges that arrive after a cancellation was completed. Each cancelled ticket of the
 * household is checked against its transactions, and the first match is enough. A match moves the
 * ticket to a status that the user can answer in the app, and the household gets a mail with a
 * link to the subscription.
 */
import { dayOf, requireHousehold, type ServiceContext } from '../../context.ts';
import { appLink } from '../../support/appLink.ts';
import { mailHousehold } from '../../support/mailHousehold.ts';
import { lastPayment, shownAmount } from '../recurring/nextCharge.ts';
import { nameOf, type SubscriptionRow } from '../recurring/subscriptions.ts';
import { subscriptionOf, writeTicket, type TicketRow } from './tickets.ts';

/**
 * The largest difference between a new charge and the canceled subscription’s price, as a fraction
 * of that price. Charges that differ more are ignored.
 */
const TOLERANCE = 0.2;

export const chargePage = ({ _id }: SubscriptionRow): string =>
  appLink(`/dashboard/subscription/${_id}`);

/**
 * Finds new charges for subscriptions that we have canceled, and asks the user whether to cancel
 * these subscriptions again.
 */
export function noticeLaterCharges(context: ServiceContext): void {
  const { db } = context;
  const householdId = requireHousehold(context);
  // A charge must be later than the day of completion, so one on that same day does not count.
  // With a price of 1000, amounts from 800 to 1200 match. If the service is null, its comparison
  // never holds and only the names can match.
  const charge = db.prepare(
    `SELECT 1 FROM transactions
     WHERE user_id = :householdId AND date > :day AND hidden = 0 AND manual = 0 AND amount > 0
       -- Skips the payments of all other bills, including bills that were removed from the list.
       AND (subscription_id = :bill OR subscription_id IS NULL AND id NOT IN (
         SELECT transaction_id FROM detached_transactions WHERE subscription_id <> :bill))
       AND (clean_name COLLATE NOCASE IN (:name, :payee) OR service_id = :service)
       AND abs(amount - :amount) <= :amount * ${TOLERANCE}`,
  );
  const tickets = db
    .prepare(
      "SELECT * FROM cancellation_tickets WHERE user_id = ? AND status = 'cancelled' AND completed_at IS NOT NULL",
    )
    .all(householdId) as unknown as TicketRow[];
  for (const ticket of tickets) {
    const row = subscriptionOf(context, ticket);
    const name = nameOf(context, row);
    // The payee of the last payment can differ from the shown name, so both are tried. Without a
    // payment, the name stands in for it.
    const found = charge.get({
      householdId,
      day: dayOf(context, ticket.completed_at!),
      bill: row._id,
      name,
      payee: lastPayment(row)?.clean_name ?? name,
      service: row.service_id,
      amount: shownAmount(context, row),
    });
    if (!found) continue;
    // The new status takes the ticket out of the query above, so later runs don't send the same
    // mail again.
    writeTicket(context, ticket.id, { status: 'billed_after_confirmed' });
    const link = chargePage(row);
    mailHousehold(
      context,
      `${name} charged you after we canceled it`,
      `Should we cancel it again? Tell us in the app:`,
      () => link,
    );
  }
}
