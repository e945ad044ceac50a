import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { addDays, addMonths, startOfMonth, toNumber, weekdayOf } from '../../support/days.ts';
import {
  countedCondition,
  transactionCondition,
  type TransactionFilter,
} from './transactionFilter.ts';

export function countTransactions(context: ServiceContext, filter: TransactionFilter): number {
  const { sql, values } = transactionCondition(context, filter);
  const row = context.db
    .prepare(`SELECT count(*) AS count FROM transactions WHERE ${sql}`)
    .get(...values);
  return row!['count'] as number;
}

export function sumTransactions(context: ServiceContext, filter: TransactionFilter): number {
  const { sql, values } = countedCondition(context, filter);
  const row = context.db
    .prepare(`SELECT coalesce(sum(amount), 0) AS total FROM transactions WHERE ${sql}`)
    .get(...values);
  return row!['total'] as number;
}

export const firstTransactionDay = (context: ServiceContext) =>
  context.db
    .prepare('SELECT min(date) AS day FROM transactions WHERE user_id = ? AND hidden = 0')
    .get(requireHousehold(context))!['day'] as string | null;

/**
 * Returns the first day from which all income is known. Before that day, paychecks from a newly
 * linked bank are missing. Ignores banks whose data begins after the start of last month, so that
 * at least one full month remains.
 */
export function historyStart(context: ServiceContext, end = todayOf(context)): string | null {
  const household = requireHousehold(context);
  // Uses the first transaction whose date comes from a bank, because users can enter any date
  // themselves. If there is none, uses the first of all transactions.
  const delivered = context.db
    .prepare(
      `SELECT date FROM transactions WHERE user_id = ? AND hidden = 0 AND manual = 0
         AND date = bank_date ORDER BY date LIMIT 1`,
    )
    .get(household);
  const first = (delivered?.['date'] as string | undefined) ?? firstTransactionDay(context);
  const newestPayer = context.db
    .prepare(
      `SELECT max(start) AS start FROM (
         SELECT min((SELECT min(date) FROM account_balances WHERE account_id = accounts.id)) AS start
         FROM accounts JOIN master_accounts ON master_accounts.id = master_account_id
         WHERE accounts.user_id = ?1 AND enabled AND master_accounts.source IN ('plaid', 'akoya')
           AND master_account_id IN (SELECT master_account_id FROM subscriptions
             CROSS JOIN transactions ON subscription_id = subscriptions.id
             CROSS JOIN accounts ON accounts.id = transactions.account_id
             WHERE subscriptions.user_id = ?1 AND is_income)
         GROUP BY master_account_id)
       WHERE start <= ?2`,
    )
    .get(household, addMonths(startOfMonth(end), -1))!['start'] as string | null;
  return first && newestPayer && newestPayer > first ? newestPayer : first;
}

type Interval = 'day' | 'week' | 'month' | 'year';

const STARTS: Record<
  Interval,
  { sql: string; of(day: string): string; next(day: string): string }
> = {
  day: { sql: 'date', of: (day) => day, next: (day) => addDays(day, 1) },
  week: {
    // Weeks begin on Monday.
    sql: "date(date, 'weekday 0', '-6 days')",
    of: (day) => addDays(day, -((weekdayOf(toNumber(day)) + 6) % 7)),
    next: (day) => addDays(day, 7),
  },
  month: {
    sql: "substr(date, 1, 7) || '-01'",
    of: startOfMonth,
    next: (day) => addMonths(day, 1),
  },
  year: {
    sql: "substr(date, 1, 4) || '-01-01'",
    of: (day) => `${day.slice(0, 4)}-01-01`,
    next: (day) => addMonths(day, 12),
  },
};

/**
 * The most years that a history can cover. Without this limit, a transaction with the mistyped year
 * 1206 would add 300,000 empty days.
 */
const MOST_YEARS: Record<Interval, number> = { day: 10, week: 70, month: 300, year: 300 };

/**
 * Returns the total of each interval, oldest first, or 0 if it has no transactions. If the filter
 * has no dates, the history starts with the user's first transaction and ends today.
 */
export function transactionHistory(
  context: ServiceContext,
  filter: TransactionFilter & { interval: Interval },
): { date: string; amount: number }[] {
  const start = STARTS[filter.interval];
  const { sql, values } = countedCondition(context, filter);
  // Groups by day first, because the index on dates makes this faster than grouping by month
  // directly.
  const rows = context.db
    .prepare(
      `SELECT ${start.sql} AS start, sum(amount) AS amount
       FROM (SELECT date, sum(amount) AS amount FROM transactions WHERE ${sql} GROUP BY date)
       GROUP BY 1 ORDER BY 1`,
    )
    .all(...values);
  const amounts = new Map(rows.map((row) => [row['start'] as string, row['amount'] as number]));

  const today = todayOf(context);
  const earliest = firstTransactionDay(context);
  const asked = filter.gteDate ?? '';
  // To get the whole history, the app sends a start date such as `1900-01-01`. The result begins
  // with the user's first transaction instead.
  const from = asked > addMonths(today, -24) || asked > (earliest ?? today) ? asked : earliest;
  const tomorrow = addDays(today, 1);
  const askedEnd = filter.lteDate ? addDays(filter.lteDate, 1) : filter.ltDate;
  const end = askedEnd && askedEnd < tomorrow ? askedEnd : tomorrow;

  const farthest = addMonths(end, -12 * MOST_YEARS[filter.interval]);
  const first = from ?? today;

  const history = [];
  for (let day = start.of(first > farthest ? first : farthest); day < end; day = start.next(day)) {
    history.push({ date: day, amount: amounts.get(day) ?? 0 });
  }
  return history;
}
