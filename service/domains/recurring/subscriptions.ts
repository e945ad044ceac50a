import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { AccountCustomType, LiabilityPaymentType } from '../../schema.generated.ts';
import { once } from '../../support/once.ts';
import { accounts } from '../accounts/rows.ts';
import { services, type ServiceRow } from '../services/rows.ts';
import type { TransactionRow } from '../transactions/rows.ts';
import { type Company, isSameCompany } from './nearestBill.ts';
import { subscriptionId } from './subscriptionId.ts';

export interface SubscriptionRow {
  __typename: string;
  id: string;
  /** The number that other tables store as `subscription_id`. */
  _id: number;
  /** Identifies the bill at the bank that has detected it. Null if no bank has. */
  plan_key: string | null;
  service_id: string | null;
  custom_name: string | null;
  service_type: string | null;
  category_id: string | null;
  /**
   * 1 if the user chose the category, 0 if it was set automatically or while setting up the budget.
   */
  is_filed_by_user: number;
  account_id: string | null;
  /** The type of the account that pays the bill, if that account is unlinked. */
  unlinked_type: AccountCustomType | null;
  liability_account_id: string | null;
  payee: string | null;
  payment_type: LiabilityPaymentType | null;
  amount: number | null;
  given_amount: number | null;
  amount_given_on: string | null;
  price_share: number;
  frequency: number | null;
  anchor_date: string | null;
  first_due_date: string | null;
  due_date_given_on: string | null;
  fluctuates: number;
  is_income: number;
  active: number;
  visible: number;
  suspended: number;
  is_draft: number;
  manual: number;
  is_new: number;
  use_minimum_due: number;
  start_date: string | null;
  end_date: string | null;
  trial_end_date: string | null;
  store_name: string | null;
  /**
   * At most six payments, newest first. For a removed or suspended bill, these are the payments
   * from before it left the list.
   */
  latest: TransactionRow[];
  /** The due days that the user marked as paid, with the amounts that were due, in cents. */
  markedPaid: Map<string, number | null>;
}

/**
 * SQL condition for payments of a bill. A split payment counts once, as a whole. One of its parts
 * counts only if that part pays a different bill.
 */
export const IS_PAYMENT = `hidden & 2 = 0 AND (split_parent_id IS NULL OR subscription_id IS NOT (
  SELECT whole.subscription_id FROM transactions whole
  WHERE whole.id = transactions.split_parent_id))`;

const OWN = 'subscription_id IN (SELECT id FROM subscriptions WHERE user_id = ?)';

/** Returns each subscription's latest payments, by the subscription's number. */
function latestPayments(context: ServiceContext): Map<unknown, TransactionRow[]> {
  const transactions = context.db
    .prepare(
      `SELECT 'Transaction' AS __typename, latest.* FROM subscriptions JOIN transactions AS latest ON latest.sequence IN (
         SELECT sequence FROM transactions
         WHERE subscription_id = subscriptions.id AND ${IS_PAYMENT}
         ORDER BY date DESC, sequence DESC LIMIT 6)
       WHERE subscriptions.user_id = ? ORDER BY latest.date DESC, latest.sequence DESC`,
    )
    .all(requireHousehold(context)) as unknown as TransactionRow[];
  return Map.groupBy(transactions, (transaction) => transaction.subscription_id);
}

const detachedPayments = (context: ServiceContext, number: unknown) =>
  context.db
    .prepare(
      `SELECT 'Transaction' AS __typename, * FROM transactions WHERE ${IS_PAYMENT} AND id IN (
         SELECT transaction_id FROM detached_transactions WHERE subscription_id = ?)
       ORDER BY date DESC, sequence DESC LIMIT 6`,
    )
    .all(number as number) as unknown as TransactionRow[];

function load(context: ServiceContext): Map<string, SubscriptionRow> {
  const { db } = context;
  const householdId = requireHousehold(context);
  const latest = () => once(context, 'latest payments', () => latestPayments(context));
  const linked = (id: unknown) => (accounts(context).has(id as string) ? id : null);
  const rows = db
    .prepare(
      `SELECT bill.*, custom_type AS unlinked_type FROM subscriptions AS bill
       LEFT JOIN unlinked_accounts ON unlinked_accounts.id = account_id
       WHERE bill.user_id = ? ORDER BY bill.id`,
    )
    .all(householdId)
    .map((row) => ({
      ...row,
      account_id: linked(row['account_id']),
      liability_account_id: linked(row['liability_account_id']),
      // A suspended bill is on no list, like a bill that the user removed.
      ...(row['suspended'] && { visible: 0, active: 0 }),
      __typename: 'Subscription',
      id: subscriptionId(row['id'] as number),
      _id: row['id'],
      get latest() {
        if (!row['visible'] || row['suspended']) return detachedPayments(context, row['id']);
        return latest().get(row['id']) ?? [];
      },
      markedPaid: new Map(),
    })) as unknown as SubscriptionRow[];
  const byNumber = new Map<unknown, SubscriptionRow>(rows.map((row) => [row._id, row]));
  const payments = db.prepare(`SELECT * FROM subscription_payments WHERE ${OWN}`).all(householdId);
  for (const { subscription_id: number, charge_date: day, amount } of payments) {
    byNumber.get(number)?.markedPaid.set(day as string, amount as number | null);
  }
  return new Map(rows.map((row) => [row.id, row]));
}

/** All subscriptions by API id. Includes removed ones, which are not `visible`. */
export const subscriptions = (context: ServiceContext): Map<string, SubscriptionRow> =>
  once(context, 'subscriptions', () => load(context));

/** Finds a subscription by its API id, or by the number that tables and links use. */
export function findSubscription(
  context: ServiceContext,
  id: string | number | null | undefined,
): SubscriptionRow | null {
  if (!id) return null;
  return subscriptions(context).get(typeof id === 'number' ? subscriptionId(id) : id) ?? null;
}

export const activeSubscriptions = (context: ServiceContext): SubscriptionRow[] =>
  [...subscriptions(context).values()].filter((row) => row.active && row.visible);

/** Whether a linked bank sets the bill's price and due day. */
export const isAtBank = (row: SubscriptionRow): boolean =>
  row.plan_key !== null && row.account_id !== null;

/** Removing a bill from the list does not end it. It is still charged until it has an end date. */
export const isRemovedButCharged = (row: SubscriptionRow): boolean =>
  !row.visible && !row.is_draft && !row.end_date;

/**
 * Chooses which of the matching bills to cancel or lower. Prefers listed bills to removed ones, and
 * takes a free trial last, because it costs nothing yet.
 */
export function chooseBill(rows: SubscriptionRow[]): SubscriptionRow | undefined {
  const listed = rows.filter((row) => row.active && row.visible);
  return listed.find((row) => !row.trial_end_date) ?? rows.find(isRemovedButCharged) ?? listed[0];
}

export const serviceOf = (context: ServiceContext, row: SubscriptionRow): ServiceRow | undefined =>
  services(context).get(row.service_id ?? '');

export const companyOf = (context: ServiceContext, row: SubscriptionRow): Company => ({
  service: row.service_id,
  names: [row.custom_name, serviceOf(context, row)?.name],
});

/** Returns the bills from this service. Bills that match only by name come last. */
export function billsOf(context: ServiceContext, service: ServiceRow): SubscriptionRow[] {
  const bills = [...subscriptions(context).values()].filter((row) => !row.is_income);
  // A user has only one contract with a company whose prices can be negotiated. So any bill whose
  // name begins with "Verizon" is the Verizon bill.
  const short = service.is_negotiable ? service.slug : null;
  const company = { service: service.id, names: [service.name, short] };
  return [
    ...bills.filter((row) => row.service_id === service.id),
    ...bills.filter((row) => !row.service_id && isSameCompany(companyOf(context, row), company)),
  ];
}

export const nameOf = (context: ServiceContext, row: SubscriptionRow): string =>
  row.custom_name || serviceOf(context, row)?.name || '';
