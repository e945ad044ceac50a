/*
 * Reads a household's usable payment methods, oldest row first, and names the GraphQL type of
 * each: a row with an account is a bank, otherwise a card.
 */
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import type { Row } from '../../support/rows.ts';

export interface PaymentMethodRow extends Row {
  account_id: string | null;
  brand: string | null;
  last4: string | null;
  exp: string | null;
  funding: string | null;
  is_default: number;
}

/** Leaves out expired cards. A card is valid until the end of the month in `exp`. */
export function paymentMethods(context: ServiceContext): PaymentMethodRow[] {
  // Turns `12/30` into `2030-12`, which compares correctly as text with the current month. Bank
  // methods whose account no longer exists are left out.
  return context.db
    .prepare(
      `SELECT iif(account_id IS NULL, 'CardPaymentMethod', 'BankPaymentMethod') AS __typename, *
       FROM payment_methods
       WHERE user_id = ? AND (account_id IS NULL OR account_id IN (SELECT id FROM accounts))
         AND (exp IS NULL OR '20' || substr(exp, 4) || '-' || substr(exp, 1, 2) >= substr(?, 1, 7))
       ORDER BY rowid`,
    )
    .all(requireHousehold(context), todayOf(context)) as unknown as PaymentMethodRow[];
}
