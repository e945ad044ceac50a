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
  /** What the tables call `subscription_id`. */
  _id: number;
  /** Which of its customer's charges at the bank it is. None for what the bank hasn't found. */
  plan_key: string | null;
  service_id: string | null;
  custom_name: string | null;
  service_type: string | null;
  category_id: string | null;
  /** Not by the budget's set-up. */
  is_filed_by_user: number;
  account_id: string | null;
  /** What kind of account pays it, while that is unlinked. */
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
  asleep: number;
  is_draft: number;
  manual: number;
  is_new: number;
  use_minimum_due: number;
  start_date: string | null;
  end_date: string | null;
  trial_end_date: string | null;
  store_name: string | null;
  /** Its payments, the newest first, at most six. Off the list, those that it would get back. */
  latest: TransactionRow[];
  /** The due days that the user marked as paid, with what was due then. */
  markedPaid: Map<string, number | null>;
}

/**
 * A payment that was split is still one payment: the whole stands for its parts. A part that pays
 * something else than its whole stands for itself.
 */
export const IS_PAYMENT = `hidden & 2 = 0 AND (split_parent_id IS NULL OR subscription_id IS NOT (
  SELECT whole.subscription_id FROM transactions whole
  WHERE whole.id = transactions.split_parent_id))`;

const OWN = 'subscription_id IN (SELECT id FROM subscriptions WHERE user_id = ?)';

/** By the number of their subscription. Most who look one up don't ask for them. */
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
      // A bill that sleeps is on no list, as one that the user took off it.
      ...(row['asleep'] && { visible: 0, active: 0 }),
      __typename: 'Subscription',
      id: subscriptionId(row['id'] as number),
      _id: row['id'],
      get latest() {
        if (!row['visible'] || row['asleep']) return detachedPayments(context, row['id']);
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

/** By id, deleted ones too: those are not `visible`. */
export const subscriptions = (context: ServiceContext): Map<string, SubscriptionRow> =>
  once(context, 'subscriptions', () => load(context));

/** By the API's id, or by the number that tables and links use. */
export function findSubscription(
  context: ServiceContext,
  id: string | number | null | undefined,
): SubscriptionRow | null {
  if (!id) return null;
  return subscriptions(context).get(typeof id === 'number' ? subscriptionId(id) : id) ?? null;
}

export const activeSubscriptions = (context: ServiceContext): SubscriptionRow[] =>
  [...subscriptions(context).values()].filter((row) => row.active && row.visible);

/** Its bank tells its days and its price. */
export const isAtBank = (row: SubscriptionRow): boolean =>
  row.plan_key !== null && row.account_id !== null;

/** Off the list, a charge goes on until somebody ends it. */
export const goesOnUnseen = (row: SubscriptionRow): boolean =>
  !row.visible && !row.is_draft && !row.end_date;

/** Which of these is meant: one that goes on, best on the list. Of a trial, nothing is charged yet. */
export function runningOne(rows: SubscriptionRow[]): SubscriptionRow | undefined {
  const listed = rows.filter((row) => row.active && row.visible);
  return listed.find((row) => !row.trial_end_date) ?? rows.find(goesOnUnseen) ?? listed[0];
}

export const serviceOf = (context: ServiceContext, row: SubscriptionRow): ServiceRow | undefined =>
  services(context).get(row.service_id ?? '');

export const companyOf = (context: ServiceContext, row: SubscriptionRow): Company => ({
  service: row.service_id,
  names: [row.custom_name, serviceOf(context, row)?.name],
});

/** The bills of a service, then those that the user has only named by its company. */
export function billsOf(context: ServiceContext, service: ServiceRow): SubscriptionRow[] {
  const bills = [...subscriptions(context).values()].filter((row) => !row.is_income);
  // Who can lower what it charges has one contract with a customer: "Verizon my phone" is that one.
  const short = service.is_negotiable ? service.slug : null;
  const company = { service: service.id, names: [service.name, short] };
  return [
    ...bills.filter((row) => row.service_id === service.id),
    ...bills.filter((row) => !row.service_id && isSameCompany(companyOf(context, row), company)),
  ];
}

export const nameOf = (context: ServiceContext, row: SubscriptionRow): string =>
  row.custom_name || serviceOf(context, row)?.name || '';
