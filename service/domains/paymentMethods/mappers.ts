/*
 * Bases both kinds of payment method on the same row type.
 */
import type { PaymentMethodRow } from './rows.ts';

export type BankPaymentMethod = PaymentMethodRow;
export type CardPaymentMethod = PaymentMethodRow;
