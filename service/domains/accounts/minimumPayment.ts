/*
 * Works out the least a card's holder must pay for a statement, and what remains of it after
 * payments.
 */
import type { ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import { connections, institutions, type AccountRow } from './rows.ts';

export function bankTellsWhatIsOwed(context: ServiceContext, card: AccountRow): boolean {
  const connection = connections(context).get(card.master_account_id);
  const features = institutions(context).get(connection?.institution_id ?? '')?.features ?? '[]';
  return (JSON.parse(features) as string[]).includes('liabilities');
}

export function minimumPayment(context: ServiceContext, card: AccountRow): number | null {
  const { statement_balance: statement, apr } = card;
  if (statement === null || !bankTellsWhatIsOwed(context, card)) return null;
  const interest = (statement * (apr ?? 0)) / 1200;
  // At least 3500 cents, but never more than the statement. A statement of 500000 at 24 percent
  // gives 5000 + 10000 = 15000, and one of 2000 gives 2000.
  return Math.min(statement, Math.max(3500, Math.round(statement * 0.01 + interest)));
}

/** The number of days from a card's statement to the due date of its payment. */
export const DAYS_TO_PAY = 21;

export function remainingMinimumPayment(context: ServiceContext, card: AccountRow): number | null {
  const minimum = minimumPayment(context, card);
  if (minimum === null || card.payment_due_date === null) return minimum;
  // Payments are the negative amounts here, so the sum is negated. Counting starts on the day
  // after the statement.
  const paid = context.db
    .prepare(
      `SELECT coalesce(-sum(amount), 0) AS cents FROM transactions
       WHERE account_id = ? AND hidden = 0 AND amount < 0 AND date > ?`,
    )
    .get(card.id, addDays(card.payment_due_date, -DAYS_TO_PAY))!['cents'] as number;
  return Math.max(0, minimum - paid);
}
