/*
 * Gives Sam a card as the default payment method and a checking account as the second one.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { addMonths } from '../../support/days.ts';

function sam({ db, userId, today }: UserDay): void {
  const keys = bankCustomerKeys('sam');
  const paymentMethod = db.prepare(
    `INSERT INTO payment_methods (id, user_id, account_id, brand, last4, exp, funding, is_default)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
  );
  const expiry = addMonths(today, 20);
  // An expiry date of `2028-09-30` becomes `09/28`, the form in which the list of payment methods
  // reads it.
  const exp = `${expiry.slice(5, 7)}/${expiry.slice(2, 4)}`;
  paymentMethod.run('payment_sam_card', userId, null, 'Visa', '1142', exp, 'credit', 1);
  const checking = keys.account('checking');
  paymentMethod.run('payment_sam_bank', userId, checking, null, null, null, null, 0);
}

export default { additions: { sam } } satisfies Samples;
