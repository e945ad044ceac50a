/*
 * Lists transactions page by page, continuing after the row that a cursor describes.
 * `filteredPage` turns a filter into a condition, decides whether it selects only received money,
 * and hands both to `transactionPage`. There the order picks a column and a direction, and the
 * cursor adds a bound to the query. A cursor holds a sort value and a sequence but not the column,
 * so it must be sent with the same order that produced it.
 */
import { ServiceError, type ServiceContext } from '../../context.ts';
import { pageSize, toConnection, type PageArguments } from '../../support/connection.ts';
import { lookUp } from '../../support/lookUp.ts';
import { categories } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { willNeedTags } from '../tags/tagsOfTransaction.ts';
import type { TransactionRow } from './rows.ts';
import {
  transactionCondition,
  type Condition,
  type TransactionFilter,
} from './transactionFilter.ts';

const ORDERS: Record<string, 'date' | 'amount' | 'absolute_amount'> = {
  date: 'date',
  amount: 'amount',
  'abs:amount_cents': 'absolute_amount',
};

/**
 * A missing or empty order means `reverse:date`, newest first. For example, `reverse:amount` gives
 * the column `amount` with `isReverse` true. The column goes into the SQL text, so it must come
 * from `ORDERS` and not from the request.
 */
function readOrder(order: string | null | undefined) {
  const [, reverse, name = ''] = /^(reverse:)?(.*)$/.exec(order || 'reverse:date') ?? [];
  const column = lookUp(ORDERS, name);
  if (!column) throw new ServiceError('VALIDATION_FAILED', 'Order is unknown');
  return { column, isReverse: Boolean(reverse) };
}

function writeCursor(value: string | number, sequence: number): string {
  return Buffer.from(JSON.stringify([value, sequence])).toString('base64url');
}

/**
 * Checks the types because clients send the cursor back as plain text. Both values are later bound
 * as SQL parameters.
 */
function readCursor(cursor: string): [string | number, number] {
  try {
    const value: unknown = JSON.parse(Buffer.from(cursor, 'base64url').toString());
    const [last, sequence] = Array.isArray(value) ? (value as unknown[]) : [];
    if ((typeof last === 'string' || typeof last === 'number') && typeof sequence === 'number') {
      return [last, sequence];
    }
  } catch {
    // The error below also covers cursors that cannot be parsed.
  }
  throw new ServiceError('VALIDATION_FAILED', 'Cursor is invalid');
}

export function asTransactions(context: ServiceContext, rows: unknown[]): TransactionRow[] {
  const transactions = (rows as TransactionRow[]).map((row) => ({
    ...row,
    __typename: 'Transaction',
  }));
  willNeedTags(
    context,
    transactions.map(({ id }) => id),
  );
  return transactions;
}

interface PageOptions extends PageArguments {
  order?: string | null;
  /**
   * Whether the list contains only received money. Such amounts are negative, so sorting by amount
   * must be reversed.
   */
  isMoneyIn?: boolean;
}

/**
 * Returns one page of transactions. The cursor identifies the last transaction, not the number of
 * earlier ones. So changes between two requests neither repeat nor skip a transaction.
 */
export function transactionPage(
  context: ServiceContext,
  { sql, values }: Condition,
  { first, after, order, isMoneyIn = false }: PageOptions = {},
) {
  const { column, isReverse } = readOrder(order);
  // Reverses the direction only when sorting by signed amount. With `reverse:amount` and received
  // money, both sides are true, so the order ascends and -900 comes before -12.
  const isDescending = isReverse !== (isMoneyIn && column === 'amount');
  const size = pageSize(first);
  const [direction, operator] = isDescending ? ['DESC', '<'] : ['ASC', '>'];
  // Several transactions can share a date or amount, so `sequence` breaks the tie. Both columns
  // sort in the same direction, which lets one row comparison express "after the cursor". `AND`
  // binds tighter than `OR`, so a condition with alternatives must bring its own parentheses.
  const start = after ? ` AND (${column}, sequence) ${operator} (?, ?)` : '';
  // The parameters must follow the order of the placeholders: condition, cursor, limit. The query
  // reads one row more than the page size, which shows whether another page follows.
  const rows = context.db
    .prepare(
      `SELECT * FROM transactions WHERE ${sql}${start}
       ORDER BY ${column} ${direction}, sequence ${direction} LIMIT ?`,
    )
    .all(...values, ...(after ? readCursor(after) : []), size + 1);
  return toConnection(
    asTransactions(context, rows),
    size,
    (row) => writeCursor((row as unknown as Record<string, string>)[column]!, row.sequence),
    Boolean(after),
  );
}

function listsMoneyIn(context: ServiceContext, filter: TransactionFilter): boolean {
  if (filter.metaCategory === 'earned' || filter.transactionFilterType === 'credit') return true;
  const ids = [...(filter.transactionCategoryIds ?? []), ...(filter.categoryIds ?? [])];
  const payers = filter.serviceIds ?? [];
  // The length checks matter because `every` returns true for an empty list. An unknown id makes
  // its group fail.
  return (
    (ids.length > 0 &&
      ids.every((id) => categories(context).get(id)?.category_type === 'earning')) ||
    (payers.length > 0 && payers.every((id) => services(context).get(id)?.type === 'employer'))
  );
}

export function filteredPage(
  context: ServiceContext,
  filter: TransactionFilter,
  options: PageOptions = {},
) {
  const isMoneyIn = listsMoneyIn(context, filter);
  // `isMoneyIn` comes last so that the value derived from the filter replaces any in `options`.
  return transactionPage(context, transactionCondition(context, filter), { ...options, isMoneyIn });
}
