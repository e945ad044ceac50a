import { householdOf, peopleOf } from '../../auth/householdOf.ts';
import { ownContextOf, requireHousehold, type ServiceContext } from '../../context.ts';
import { addPurchase } from '../../banks/bankRecords.ts';
import { type PaymentMethodRow, paymentMethods } from '../paymentMethods/rows.ts';

/** The name under which the fee for a lowered bill appears among the user's transactions. */
const PAYEE = 'Velmor Money BN';

/** The part of a negotiation that decides how its fee is paid. */
export interface Agreement {
  person_id: string | null;
  request: string | null;
}

/**
 * Replaces the stored request when a negotiation is copied or moved to another household. No
 * payment method has this id, so nobody is charged by mistake.
 */
export const REQUEST_OF_OTHERS = '{"paymentMethodId":"another person’s"}';

type Way = Partial<Pick<PaymentMethodRow, 'account_id' | 'last4'>>;

export const isWalletToken = (id: string): boolean => /^tok_googlepay_[\w-]{1,80}$/.test(id);

/**
 * Finds the payment method that a person chose for a fee. A person who shares a partner’s household
 * can still pay with a method from their own household. Returns undefined if the method no longer
 * works.
 */
export function findPaymentMethod(context: ServiceContext, agreement: Agreement): Way | undefined {
  const { paymentMethodId: id } = JSON.parse(agreement.request ?? '{}') as {
    paymentMethodId?: string;
  };
  // The negotiations of sample users name no payment method. Their fees count as paid, but the
  // payment appears in no account.
  if (!id) return {};
  const people = peopleOf(context.db, requireHousehold(context));
  const payers = people.filter((personId) => personId === agreement.person_id);
  if (isWalletToken(id)) return payers.length > 0 ? {} : undefined;
  return [context, ...payers.map((personId) => ownContextOf(context, personId))]
    .flatMap(paymentMethods)
    .find((method) => method.id === id);
}

/**
 * Records the payment of a fee as a transaction, if the account or credit card that paid it is
 * linked.
 */
export function recordPayment(context: ServiceContext, way: Way | undefined, cents: number): void {
  const { db } = context;
  const account = db
    .prepare(
      `SELECT id FROM accounts
       WHERE id = ?1 OR (user_id = ?2 AND category = 'credit' AND number = ?3)`,
    )
    .get(way?.account_id ?? null, householdOf(db, requireHousehold(context)), way?.last4 ?? null);
  if (!account) return;
  addPurchase(db, account['id'] as string, {
    amount: cents,
    bankName: PAYEE.toUpperCase(),
    cleanName: PAYEE,
    category: 'fees',
  });
}
