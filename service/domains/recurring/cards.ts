import type { ServiceContext } from '../../context.ts';
import type { LiabilityPaymentType, MinimumDue } from '../../schema.generated.ts';
import { addDays } from '../../support/days.ts';
import { householdSettings } from '../../support/settings.ts';
import { bankTellsWhatIsOwed, DAYS_TO_PAY, minimumPayment } from '../accounts/minimumPayment.ts';
import { accounts, type AccountRow } from '../accounts/rows.ts';
import type { SubscriptionRow } from './subscriptions.ts';

export const ENTITLEMENT_SETTING = 'liability_entitlement';
export const PAYMENT_TYPE_SETTING = 'card_payment_type';

const ESTIMATED_MINIMUM_SHARE = 0.15;

/** Finds the credit card that this bill pays off. */
export const cardOf = (context: ServiceContext, row: SubscriptionRow): AccountRow | undefined =>
  accounts(context).get(row.liability_account_id ?? '');

/**
 * Whether the amount due comes from the card's bank. The user must have turned on the app's credit
 * card features, and the bank must report what is owed.
 */
export function isLiabilityBacked(context: ServiceContext, row: SubscriptionRow): boolean {
  const card = cardOf(context, row);
  const isEnrolled = householdSettings(context).get(ENTITLEMENT_SETTING) === 'on';
  return isEnrolled && card !== undefined && bankTellsWhatIsOwed(context, card);
}

/**
 * Returns which amount the user pays on a card: the statement balance, the minimum or the full
 * balance. A choice for this card overrides the user's default.
 */
export function paymentTypeOf(context: ServiceContext, row: SubscriptionRow): LiabilityPaymentType {
  if (!isLiabilityBacked(context, row)) return 'STATEMENT_BALANCE';
  const usual = householdSettings(context).get(PAYMENT_TYPE_SETTING);
  return row.payment_type ?? (usual as LiabilityPaymentType | undefined) ?? 'STATEMENT_BALANCE';
}

export function minimumDue(context: ServiceContext, card: AccountRow): MinimumDue {
  const amount = minimumPayment(context, card);
  if (amount !== null) return { amount, source: 'statement' };
  const estimate = Math.round(Math.max(0, card.balance) * ESTIMATED_MINIMUM_SHARE);
  return { amount: estimate, source: 'estimated' };
}

/** Sums the payments since the last statement closed, in cents. */
export function paidOnStatement(context: ServiceContext, row: SubscriptionRow): number {
  const due = cardOf(context, row)?.payment_due_date;
  if (!due) return 0;
  const closing = addDays(due, -DAYS_TO_PAY);
  return row.latest
    .filter(({ amount, date }) => amount > 0 && date > closing)
    .reduce((sum, { amount }) => sum + amount, 0);
}

/**
 * Whether the card has received no payment since its last statement. If so, the user gets a
 * reminder, even if they have marked the bill as paid.
 */
export const mayBeUnpaid = (context: ServiceContext, row: SubscriptionRow): boolean =>
  cardOf(context, row) !== undefined && paidOnStatement(context, row) === 0;

/**
 * Returns what is left to pay of the last statement, or of its minimum payment if the user pays
 * only that. Null if the bank reports no statement.
 */
export function leftOnStatement(context: ServiceContext, row: SubscriptionRow): number | null {
  const card = cardOf(context, row);
  if (!card?.payment_due_date || card.statement_balance === null) return null;
  const isMinimum = paymentTypeOf(context, row) === 'MINIMUM_DUE';
  const asked = isMinimum ? minimumDue(context, card).amount : card.statement_balance;
  return Math.max(0, asked - paidOnStatement(context, row));
}
