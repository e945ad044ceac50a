/*
 * Loads a household's subscriptions once per context, attaches recent transactions that are not
 * hidden, and predicts the next charge from them. `nextCharge` first tries the linked card account
 * and otherwise combines the repeat schedule with past amounts. Both paths read `latest` and
 * depend on its order.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { LiabilityPaymentType } from '../../schema.generated.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { once } from '../../support/once.ts';
import { accounts } from '../accounts/rows.ts';
import { services } from '../services/rows.ts';
import type { TransactionRow } from '../transactions/rows.ts';
import { nextDueDay } from './schedule.ts';

export interface SubscriptionRow {
  __typename: string;
  id: string;
  service_id: string | null;
  custom_name: string | null;
  service_type: string | null;
  category_id: string | null;
  account_id: string | null;
  liability_account_id: string | null;
  payment_type: LiabilityPaymentType | null;
  amount: number | null;
  frequency: number | null;
  anchor_date: string | null;
  fluctuates: number;
  is_income: number;
  active: number;
  visible: number;
  manual: number;
  is_new: number;
  use_minimum_due: number;
  start_date: string | null;
  end_date: string | null;
  trial_end_date: string | null;
  store_name: string | null;
  /** The newest first, at most six. */
  latest: TransactionRow[];
}

export function subscriptions(context: ServiceContext): Map<string, SubscriptionRow> {
  return once(context, 'subscriptions', () => {
    const userId = requireHousehold(context);
    const rows = context.db
      .prepare('SELECT * FROM subscriptions WHERE user_id = ? ORDER BY id')
      .all(userId)
      .map((row) => ({
        ...row,
        __typename: 'Subscription',
        id: String(row['id']),
        latest: [],
      })) as unknown as SubscriptionRow[];
    // Keys are strings, while ids may come from the database as numbers, so lookups convert with
    // `String` first.
    const byId = new Map(rows.map((row) => [row.id, row]));
    // Numbering rows within each subscription limits them to six per subscription, not six in all.
    // `sequence` decides between transactions of the same day, and the outer order by `place` lets
    // the loop below simply push.
    const transactions = context.db
      .prepare(
        `SELECT * FROM (
           SELECT *, row_number() OVER (
             PARTITION BY subscription_id ORDER BY date DESC, sequence DESC) AS place
           FROM transactions
           WHERE subscription_id IN (SELECT id FROM subscriptions WHERE user_id = ?) AND hidden = 0)
         WHERE place <= 6 ORDER BY place`,
      )
      .all(userId) as unknown as TransactionRow[];
    for (const transaction of transactions) {
      byId
        .get(String(transaction.subscription_id))
        ?.latest.push({ ...transaction, __typename: 'Transaction' });
    }
    return byId;
  });
}

export function findSubscription(
  context: ServiceContext,
  id: string | number | null | undefined,
): SubscriptionRow | null {
  // A missing id gives null without reading the table.
  return (id && subscriptions(context).get(String(id))) || null;
}

export function nameOf(context: ServiceContext, row: SubscriptionRow): string {
  return row.custom_name || services(context).get(row.service_id ?? '')?.name || '';
}

export interface NextCharge {
  chargeDate: string | null;
  chargeAmount: number | null;
  chargeAmountIsEstimate: boolean;
  chargeAmountFluctuates: boolean;
  minAmount: number | null;
  maxAmount: number | null;
}

function nextCardPayment(context: ServiceContext, row: SubscriptionRow): NextCharge | null {
  // Without a linked account, a due date or a statement balance, the caller falls back to the
  // schedule. A balance of 0 still counts as a statement.
  const card = accounts(context).get(row.liability_account_id ?? '');
  if (!card?.payment_due_date || card.statement_balance === null) return null;
  const today = context.now().toISODate()!;
  // The statement is settled once the newest payment's `bank_date` equals the due date, or once
  // that date has passed.
  const isOpen =
    card.payment_due_date >= today && row.latest[0]?.bank_date !== card.payment_due_date;
  let next = card.payment_due_date;
  // Moves a settled due date past today in whole months: due 2027-03-10, seen on 2027-03-31, gives
  // 2027-04-10.
  while (!isOpen && next <= today) next = addMonths(next, 1);
  return {
    chargeDate: next,
    // Until the next statement closes, what is owed now is the best guess.
    chargeAmount: isOpen ? card.statement_balance : Math.max(0, card.balance),
    chargeAmountIsEstimate: !isOpen,
    chargeAmountFluctuates: false,
    minAmount: null,
    maxAmount: null,
  };
}

/** None for what has ended. */
export function nextCharge(context: ServiceContext, row: SubscriptionRow): NextCharge | null {
  if (!row.active) return null;
  const card = nextCardPayment(context, row);
  if (card) return card;

  const today = context.now().toISODate()!;
  const last = row.latest[0];
  // A payment dated today or later already covers its day, so the search starts one day after it.
  // Paid on 2027-03-31, the search starts on 2027-04-01.
  const afterLast = last && last.date >= today ? addDays(last.date, 1) : today;
  // ISO dates sort as text, so this picks the later day and places no charge before the trial
  // ends.
  const from = [afterLast, row.trial_end_date ?? ''].reduce((a, b) => (a > b ? a : b));
  const { frequency, anchor_date: anchor } = row;
  const chargeDate =
    frequency && anchor
      ? nextDueDay({ frequency, anchor, isIncome: Boolean(row.is_income) }, from)
      : null;

  const amounts = row.latest.map(({ amount }) => amount);
  // The average uses the newest three amounts, the range all that were loaded. Amounts 100, 110,
  // 120 and 90 give an average of 110 and a range of 90 to 120.
  const recent = amounts.slice(0, 3);
  const isEstimate = Boolean(row.fluctuates) && recent.length > 0;
  // With no payments this is NaN, but `isEstimate` is then false and the value is not used.
  const average = Math.round(recent.reduce((sum, amount) => sum + amount, 0) / recent.length);
  return {
    chargeDate,
    chargeAmount: isEstimate ? average : (row.amount ?? amounts[0] ?? null),
    chargeAmountIsEstimate: isEstimate,
    chargeAmountFluctuates: isEstimate,
    minAmount: isEstimate ? Math.min(...amounts) : null,
    maxAmount: isEstimate ? Math.max(...amounts) : null,
  };
}
