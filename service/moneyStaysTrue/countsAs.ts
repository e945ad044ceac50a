import { addDays } from '../support/days.ts';
import type { Account, Transaction } from './World.ts';

/**
 * The largest number of days between a card purchase and its payment: 31 until the statement
 * closes, and 21 until it is due.
 */
const LONGEST_CREDIT = 52;

/**
 * Whether the app shows the card that `payment` pays, or the card's transactions. If so, the card's
 * purchases count as spending, and the payment does not.
 */
function isCardShown(
  payment: Transaction,
  accounts: readonly Account[],
  transactions: readonly Transaction[],
): boolean {
  const bank = payment.service_id?.replace('service_', 'institution_');
  const number = / AUTOPAY (\d{4})$/.exec(payment.bank_name)?.[1];
  const whole = transactions.find(({ id }) => id === payment.split_parent_id) ?? payment;
  const from = addDays(payment.bank_date, -LONGEST_CREDIT);
  const cards = accounts.filter(
    (account) =>
      account.category === 'credit' &&
      account.institution_id === bank &&
      (number === undefined || account.number === number),
  );
  return cards.some(
    ({ id, enabled, since, delivered_to: before }) =>
      // Checks whether the card's data includes the day of the payment. If the bank has not
      // delivered any data yet, `since` is null, and the data will begin after the date `before`.
      (enabled === 1 && (since ? since <= payment.bank_date : before! < payment.bank_date)) ||
      transactions.some(
        (row) =>
          row.account_id === id &&
          row.hidden < 2 &&
          (row.id === whole.paired_id ||
            (row.amount > 0 && row.bank_date >= from && row.bank_date <= payment.bank_date)),
      ),
  );
}

export function countsAs(
  row: Transaction,
  accounts: readonly Account[],
  transactions: readonly Transaction[],
): 'spent' | 'earned' | null {
  if (row.ignored_from === 'everything') return null;
  if (row.category_type === 'earning') return row.amount < 0 ? 'earned' : null;
  if (row.category_id === 'category_other' && row.amount < 0)
    return row.type === 'refund' ? 'spent' : null;
  if (row.category_id === 'category_credit_card_payment')
    return row.amount > 0 && row.service_id && !isCardShown(row, accounts, transactions)
      ? 'spent'
      : null;
  return row.category_type === 'ignored' ? null : 'spent';
}
