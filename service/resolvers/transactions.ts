/*
 * Resolves everything that is read about transactions: lists, counts and sums on User, groups
 * without a subscription, and the fields of a single Transaction. A Transaction starts as its
 * database row, and its fields are worked out from the columns or looked up among accounts,
 * categories, services and subscriptions. The list of related transactions and the monthly bar
 * chart share relatedCondition, so both select by the same merchant or name and the same direction
 * of money.
 */
import { requireUser, type ServiceContext } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { monthlyBars } from './support/monthlyBars.ts';
import type { PageArguments } from './support/connection.ts';
import { recommendCategory } from './support/recommendCategory.ts';
import { matchingRules } from './support/rules.ts';
import {
  accounts,
  categories,
  colorsOf,
  findTransaction,
  services,
  type Row,
  type TransactionRow,
} from './support/rows.ts';
import { findSubscription } from './support/subscriptions.ts';
import { settings } from './support/settings.ts';
import { standardTags } from './support/standardTags.ts';
import { tagsOfTransaction } from './support/tagsOfTransaction.ts';
import type { Condition, TransactionFilter } from './support/transactionFilter.ts';
import { asTransactions, filteredPage, transactionPage } from './support/transactionPage.ts';
import {
  countTransactions,
  sumTransactions,
  transactionHistory,
} from './support/transactionSums.ts';
import { pageOf } from './support/connection.ts';

/**
 * A name given by the user wins. Clearing it stores null, which brings the cleaned name back here.
 */
const shortName = (row: TransactionRow) => row.custom_name ?? row.clean_name;

const TYPE_NAMES: Record<string, string> = {
  purchase: 'Purchase',
  payment: 'Payment',
  deposit: 'Deposit',
  transfer: 'Transfer',
  refund: 'Refund',
  interest: 'Interest',
  fee: 'Fee',
  check: 'Check',
  cash: 'Cash',
};

/** All of the same merchant or, where there is none, of the same name; this one included. */
function relatedCondition(row: TransactionRow): Condition {
  // A column name can't be bound as a parameter, so one of two fixed names goes into the SQL text
  // while the value itself is bound.
  const [column, value] = row.service_id
    ? ['service_id', row.service_id]
    : ['clean_name', row.clean_name];
  // Money in and money out tell different stories, as with one bank's payments and refunds.
  const sign = row.amount < 0 ? 'amount < 0' : 'amount >= 0';
  // The values follow the order of the placeholders, user first. For a row with a service and an
  // amount of -1200, the condition asks for hidden = 0, the same service_id and amount < 0.
  return {
    sql: `user_id = ? AND hidden = 0 AND ${column} = ? AND ${sign}`,
    values: [row.user_id, value],
  };
}

/**
 * Describes the other side of a transfer, or gives null when no paired transaction is found.
 */
function pairedTransaction(row: TransactionRow, _: unknown, context: ServiceContext) {
  const transaction = findTransaction(context, row.paired_id);
  if (!transaction) return null;
  const account = accounts(context).get(transaction.account_id ?? '');
  // The sign is read from the paired transaction, not from this row. Negative amounts are money
  // in, so a pair of -5000 in an account called Savings reads 'Received in Savings'.
  const verb = transaction.amount < 0 ? 'Received in' : 'Sent from';
  return { pairDescription: `${verb} ${account?.custom_name ?? account?.name}`, transaction };
}

/**
 * Groups transactions outside any subscription by cleaned name, the most frequent first and the
 * more recent first among equals. amount is neither grouped nor aggregated: SQLite takes such a
 * column from the row that supplies max(date), so it is the latest amount.
 */
function withoutSubscriptions(_: unknown, { query }: { query: string }, context: ServiceContext) {
  const rows = context.db
    .prepare(
      `SELECT clean_name AS normalized_name, count(*) AS count, amount, max(date) AS latest
       FROM transactions
       WHERE user_id = ? AND hidden = 0 AND subscription_id IS NULL AND instr(lower(clean_name), ?)
       GROUP BY clean_name ORDER BY count DESC, latest DESC LIMIT 50`,
    )
    .all(requireUser(context), query.trim().toLowerCase());
  // A blank query gives no groups at all instead of an unfiltered list.
  return query.trim() ? rows : [];
}

const resolvers: Resolvers = {
  User: {
    // The same arguments carry the filter and the paging, which filteredPage takes separately, so
    // they are passed twice.
    transactions: (
      _: unknown,
      args: TransactionFilter & PageArguments & { order?: string | null },
      context: ServiceContext,
    ) => filteredPage(context, args, args),
    transactionsCount: (_: unknown, args: TransactionFilter, context: ServiceContext) =>
      countTransactions(context, args),
    transactionAmountSum: (
      _: unknown,
      { type, ...filter }: TransactionFilter & { type?: string | null },
      context: ServiceContext,
    ) => sumTransactions(context, { ...filter, metaCategory: type ?? null }),
    transactionHistory: (
      _: unknown,
      args: Parameters<typeof transactionHistory>[1],
      context: ServiceContext,
    ) => transactionHistory(context, args),
    transactionsWithoutSubscriptions: withoutSubscriptions,
    // The Map becomes a plain object keyed by the stored names, such as split_transactions.
    userUiSettings: (_: unknown, __: unknown, context: ServiceContext) =>
      Object.fromEntries(settings(context)),
  },
  TransactionWithoutSubscription: {
    // Takes a group made by withoutSubscriptions and repeats its conditions, so the transactions
    // listed are the ones it counted, limited to the newest 100.
    transactions: (group: { normalized_name: string }, _: unknown, context: ServiceContext) =>
      asTransactions(
        context,
        context.db
          .prepare(
            `SELECT * FROM transactions WHERE user_id = ? AND hidden = 0 AND clean_name = ?
               AND subscription_id IS NULL ORDER BY date DESC, sequence DESC LIMIT 100`,
          )
          .all(requireUser(context), group.normalized_name),
      ),
  },
  Transaction: {
    _id: ({ id }: Row) => id,
    name: (row: TransactionRow) => row.bank_name,
    shortName,
    longName: (row: TransactionRow) => row.bank_name,
    normalized_name: (row: TransactionRow) => row.clean_name,
    currency: () => 'USD',
    // A pending transaction reports no posting date, even if the column holds one.
    posted_date: (row: TransactionRow) => (row.pending ? null : row.posted_date),
    // addManualTransaction fills bank_date with the day the user entered, so it is held back here
    // rather than shown as a date from the bank.
    authorized_date: (row: TransactionRow) => (row.manual ? null : row.bank_date),
    estimatedArrivalDate: () => null,
    taxDeductible: (row: TransactionRow) => row.tax_deductible,
    ignoredFrom: (row: TransactionRow) => row.ignored_from,
    canSplit: (row: TransactionRow) => row.amount !== 0,
    splitStatus: (row: TransactionRow) => row.split_status,
    splitParentTransaction: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      findTransaction(context, row.split_parent_id),
    // Parts and transactions without bit 1 of hidden are answered with an empty list and no query,
    // since splitTransaction sets that bit on the parent alone.
    splitTransactions: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      row.split_parent_id || !(row.hidden & 1)
        ? []
        : asTransactions(
            context,
            context.db
              .prepare('SELECT * FROM transactions WHERE split_parent_id = ? ORDER BY sequence')
              .all(row.id),
          ),
    category: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      categories(context).get(row.category_id),
    colors: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      colorsOf(categories(context).get(row.category_id)!),
    account: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      accounts(context).get(row.account_id ?? ''),
    account_last_4: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      accounts(context).get(row.account_id ?? '')?.number,
    service: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      services(context).get(row.service_id ?? ''),
    subscription: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      findSubscription(context, row.subscription_id),
    // Turns the tax_deductible flag back into a standard tag, the reverse of what happens when
    // tags are set. The standard tag comes before the user's own.
    transactionTags: (row: TransactionRow, _: unknown, context: ServiceContext) => [
      ...(row.tax_deductible ? standardTags() : []),
      ...tagsOfTransaction(context, row.id),
    ],
    // The id is derived from the type, so 'cash' gives 'type_cash' and 'Cash'. A type outside
    // TYPE_NAMES keeps its own id but is called 'Other'.
    transactionType: ({ type }: TransactionRow) => ({
      id: `type_${type}`,
      name: TYPE_NAMES[type] ?? 'Other',
    }),
    pairedTransaction,
    relatedTransactions: (row: TransactionRow, args: PageArguments, context: ServiceContext) =>
      transactionPage(context, relatedCondition(row), args),
    monthlyTransactionsBarChartData: (
      row: TransactionRow,
      { numMonths }: { numMonths?: number | null },
      context: ServiceContext,
    ) => monthlyBars(context, relatedCondition(row), numMonths),
    // The field takes no page arguments from the query, so pageOf is left to its defaults.
    transactionRules: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      pageOf(matchingRules(context, row.id)),
    transactionRuleNodeIds: (row: TransactionRow, _: unknown, context: ServiceContext) =>
      matchingRules(context, row.id).map(({ id }) => id),
    aiCategoryRecommendation: recommendCategory,
  },
};

export default resolvers;
