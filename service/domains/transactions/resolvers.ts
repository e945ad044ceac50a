/*
 * Resolves the GraphQL fields of transactions, and the transaction fields of a user. The user's
 * fields mostly pass their arguments on to the modules for pages, counts and sums. A transaction's
 * fields start from its database row, and look up related records such as category, account or
 * service through the context. The related list and the monthly chart share one condition, so both
 * cover the same recurring charge or merchant.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { Resolvers, TransactionResolvers, UserResolvers } from '../../schema.generated.ts';
import { pageOf } from '../../support/connection.ts';
import { settings } from '../../support/settings.ts';
import { accounts } from '../accounts/rows.ts';
import { categories, colorsOf } from '../categories/rows.ts';
import { matchingRules } from '../transactionRules/matchingRules.ts';
import { services } from '../services/rows.ts';
import { findSubscription } from '../recurring/subscriptions.ts';
import { standardTags } from '../tags/standardTags.ts';
import { tagsOfTransaction } from '../tags/tagsOfTransaction.ts';
import type { TransactionWithoutSubscription } from './mappers.ts';
import { monthlyBars } from './monthlyBars.ts';
import { recommendCategory } from './recommendCategory.ts';
import { findTransaction, type TransactionRow } from './rows.ts';
import type { Condition } from './transactionFilter.ts';
import { asTransactions, filteredPage, transactionPage } from './transactionPage.ts';
import { countTransactions, sumTransactions, transactionHistory } from './transactionSums.ts';
import { arrivalDayOf } from '../savingsAccount/ledger.ts';

/**
 * The name that the user has set wins over the cleaned-up one.
 */
const shortName = (row: TransactionRow) => row.custom_name ?? row.clean_name;

/**
 * A type that is missing here is shown as 'Other' by transactionType.
 */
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

/**
 * Returns the recurring charge of a transaction, or null if the charge is not on the user's list.
 */
function subscriptionOf(context: ServiceContext, row: TransactionRow) {
  const subscription = findSubscription(context, row.subscription_id);
  return subscription?.visible ? subscription : null;
}

/**
 * Returns the SQL condition for `row` and all transactions of the same recurring charge. If `row`
 * has no recurring charge, selects transactions with the same merchant or name.
 */
function relatedCondition(context: ServiceContext, row: TransactionRow): Condition {
  // A recurring charge that is not visible counts as none here, so the merchant or name decides
  // instead.
  const subscription = subscriptionOf(context, row);
  if (subscription) {
    return { sql: 'subscription_id = ? AND hidden = 0', values: [subscription._id] };
  }
  // The column name goes into the SQL text, so it has to come from these two fixed names. The
  // value is bound as a parameter.
  const [column, value] = row.service_id
    ? ['service_id', row.service_id]
    : ['clean_name', row.clean_name];
  // Separates money in from money out, so that a refund is not listed with the merchant's payments.
  const sign = row.amount < 0 ? 'amount < 0' : 'amount >= 0';
  // The values must keep the order of the placeholders. monthlyBars appends its own start date
  // after them.
  return {
    sql: `user_id = ? AND hidden = 0 AND ${column} = ? AND ${sign}`,
    values: [row.user_id, value],
  };
}

const pairedTransaction: TransactionResolvers['pairedTransaction'] = (row, _, context) => {
  const transaction = findTransaction(context, row.paired_id);
  if (!transaction) return null;
  const account = accounts(context).get(transaction.account_id ?? '');
  // Describes the other side of the transfer. If this row is a payment of 5000, its pair has -5000
  // and reads "Received in" with the name of the pair's account.
  const verb = transaction.amount < 0 ? 'Received in' : 'Sent from';
  return { pairDescription: `${verb} ${account?.custom_name ?? account?.name}`, transaction };
};

const withoutSubscriptions: UserResolvers['transactionsWithoutSubscriptions'] = (
  _,
  { query },
  context,
) => {
  const search = query.trim();
  // SQLite takes a bare column from the row that supplies max(date), so `amount` is that of the
  // newest transaction in the group.
  const rows = context.db
    .prepare(
      `SELECT clean_name AS normalized_name, count(*) AS count, amount, max(date) AS latest
       FROM transactions
       WHERE user_id = ? AND hidden = 0 AND subscription_id IS NULL
         AND instr(lower(clean_name), lower(?))
       GROUP BY clean_name ORDER BY count DESC, latest DESC LIMIT 50`,
    )
    .all(requireHousehold(context), search) as unknown as TransactionWithoutSubscription[];
  // A blank search gives an empty list. Without this check it would match every name, because
  // instr finds empty text everywhere.
  return search ? rows : [];
};

const resolvers: Resolvers = {
  User: {
    // The same arguments hold both the filter and the paging options, so they are passed twice.
    transactions: (_, args, context) => filteredPage(context, args, args),
    transactionsCount: (_, args, context) => countTransactions(context, args),
    // `type` is this field's name for the metaCategory filter. If it is absent, null is passed.
    transactionAmountSum: (_, { type, ...filter }, context) =>
      sumTransactions(context, { ...filter, metaCategory: type ?? null }),
    transactionHistory: (_, args, context) => transactionHistory(context, args),
    transactionsWithoutSubscriptions: withoutSubscriptions,
    userUiSettings: (_, __, context) => Object.fromEntries(settings(context)),
  },
  TransactionWithoutSubscription: {
    // Repeats the conditions that formed the group, but stops at 100 rows, so the group's `count`
    // can be higher than the length of this list.
    transactions: (group, _, context) =>
      asTransactions(
        context,
        context.db
          .prepare(
            `SELECT * FROM transactions WHERE user_id = ? AND hidden = 0 AND clean_name = ?
               AND subscription_id IS NULL ORDER BY date DESC, sequence DESC LIMIT 100`,
          )
          .all(requireHousehold(context), group.normalized_name),
      ),
  },
  Transaction: {
    _id: ({ id }) => id,
    name: (row) => row.bank_name,
    shortName,
    longName: (row) => row.bank_name,
    normalized_name: (row) => row.clean_name,
    currency: () => 'USD',
    // A pending transaction reports no posting date, even if its row has one. It gets an estimated
    // arrival day instead.
    posted_date: (row) => (row.pending ? null : row.posted_date),
    // For a manual transaction, bank_date does not come from a bank, so it is not shown as an
    // authorization date.
    authorized_date: (row) => (row.manual ? null : row.bank_date),
    estimatedArrivalDate: (row, _, context) => (row.pending ? arrivalDayOf(context, row.id) : null),
    taxDeductible: (row) => Boolean(row.tax_deductible),
    ignoredFrom: (row) => row.ignored_from,
    canSplit: (row) => row.amount !== 0,
    splitStatus: (row) => row.split_status,
    splitParentTransaction: (row, _, context) => findTransaction(context, row.split_parent_id),
    // Bit 1 of `hidden` marks a transaction that was split. With hidden = 3 the parts are read,
    // while with hidden = 2 the list is empty without a query. Parts themselves have a parent and
    // return an empty list, too.
    splitTransactions: (row, _, context) =>
      row.split_parent_id || !(row.hidden & 1)
        ? []
        : asTransactions(
            context,
            context.db
              .prepare('SELECT * FROM transactions WHERE split_parent_id = ? ORDER BY sequence')
              .all(row.id),
          ),
    category: (row, _, context) => categories(context).get(row.category_id),
    // Requires that the row's category exists, unlike `category`, which can come back empty.
    colors: (row, _, context) => colorsOf(categories(context).get(row.category_id)!),
    account: (row, _, context) => accounts(context).get(row.account_id ?? ''),
    account_last_4: (row, _, context) => accounts(context).get(row.account_id ?? '')?.number,
    service: (row, _, context) => services(context).get(row.service_id ?? ''),
    subscription: (row, _, context) => subscriptionOf(context, row),
    // Tax deductibility is a column of the row and not an entry among its tags, so its tags are
    // added here, ahead of the others.
    transactionTags: (row, _, context) => [
      ...(row.tax_deductible ? standardTags() : []),
      ...tagsOfTransaction(context, row.id),
    ],
    // The id keeps the stored type even if the name falls back: 'cash' gives type_cash and 'Cash',
    // while 'other' gives type_other and 'Other'.
    transactionType: ({ type }) => ({
      id: `type_${type}`,
      name: TYPE_NAMES[type] ?? 'Other',
    }),
    pairedTransaction,
    relatedTransactions: (row, args, context) =>
      transactionPage(context, relatedCondition(context, row), args),
    // The chart also leaves out ignored transactions, so its totals can differ from the sum of
    // relatedTransactions.
    monthlyTransactionsBarChartData: (row, { numMonths }, context) =>
      monthlyBars(context, relatedCondition(context, row), numMonths),
    transactionRules: (row, _, context) => pageOf(matchingRules(context, row.id)),
    transactionRuleNodeIds: (row, _, context) => matchingRules(context, row.id).map(({ id }) => id),
    aiCategoryRecommendation: recommendCategory,
  },
};

export default resolvers;
