import type { SQLInputValue } from 'node:sqlite';
import { requireHousehold, type ServiceContext } from '../../context.ts';
import { requireDay } from '../../validation.ts';
import { subscriptionNumber } from '../recurring/subscriptionId.ts';

export interface TransactionFilter {
  query?: string | null;
  accountIds?: string[] | null;
  categoryIds?: string[] | null;
  transactionCategoryIds?: string[] | null;
  excludeCategoryIds?: string[] | null;
  /** Icon keys of categories, such as `groceries`. */
  categories?: string[] | null;
  transactionTagIds?: string[] | null;
  serviceIds?: string[] | null;
  subscriptionIds?: (string | null)[] | null;
  gteDate?: string | null;
  ltDate?: string | null;
  lteDate?: string | null;
  ltAmount?: number | null;
  gteAmount?: number | null;
  eqAmount?: number | null;
  useAbsoluteAmount?: boolean | null;
  metaCategory?: string | null;
  transactionFilterType?: string | null;
  excludeIgnoredFrom?: string[] | null;
  importId?: string | null;
}

export interface Condition {
  sql: string;
  values: SQLInputValue[];
}

export const TAX_DEDUCTIBLE_TAG = 'tag_standard_tax_deductible';

const inCategoriesOf = (...types: string[]) =>
  `category_id IN (SELECT id FROM categories WHERE category_type IN ('${types.join("', '")}'))`;

/**
 * SQL condition for transactions whose recurring charge meets `condition`. A part of a split
 * transaction also matches if the whole transaction does.
 */
const isCharge = (condition: string) => `(
  (subscription_id IS NOT NULL AND subscription_id ${condition})
  OR (split_parent_id IS NOT NULL
    AND split_parent_id IN (SELECT id FROM transactions WHERE subscription_id ${condition})))`;

const SPENDING_TYPES = ['expense', 'no_category_type'];
const CARD_PAYMENTS = 'category_credit_card_payment';

/**
 * The same card payment may have different dates at the paying bank and at the card's bank. The
 * dates are at most this many days apart.
 */
const DAYS_UNDER_WAY = 5;

/**
 * The most days between a purchase with a credit card and the due day of its statement: 31 until
 * the statement closes, and 21 to pay.
 */
const LONGEST_CREDIT = 52;

/**
 * SQL condition for payments to a linked credit card. They are not spending, because the card's
 * purchases already count. Special cases:
 * - If the card's bank has not delivered the payment yet, its merchant and its bill identify the
 *   card.
 * - If the user has hidden the card with its history, the payment does not match, because the
 *   card's purchases do not count.
 * - A part of a split payment matches if the whole payment does.
 */
const IS_RECEIVED = `EXISTS (
  SELECT 1 FROM transactions AS whole JOIN accounts AS card ON card.user_id = whole.user_id
    AND card.category = 'credit'
  WHERE whole.id = coalesce(transactions.split_parent_id, transactions.id) AND (
    (whole.bank_date > card.delivered_to AND card.master_account_id IN (
      SELECT id FROM master_accounts
      WHERE institution_id = 'institution_' || substr(whole.service_id, length('service_') + 1))
      AND card.id = coalesce(
        (SELECT liability_account_id FROM subscriptions WHERE id = whole.subscription_id), card.id))
    OR EXISTS (SELECT 1 FROM transactions AS received
      WHERE received.id = whole.paired_id AND received.account_id = card.id)
    OR EXISTS (SELECT 1 FROM transactions AS received
      WHERE received.account_id = card.id AND received.amount = -whole.amount
        AND received.import_id IS NOT NULL
        AND received.date BETWEEN date(whole.bank_date, '-${DAYS_UNDER_WAY} days')
          AND date(whole.bank_date, '+${DAYS_UNDER_WAY} days')))
    AND (card.enabled OR EXISTS (SELECT 1 FROM transactions AS shown
      WHERE shown.account_id = card.id AND shown.hidden & 2 = 0 AND (
        (shown.amount > 0 AND shown.bank_date BETWEEN
          date(whole.bank_date, '-${LONGEST_CREDIT} days') AND whole.bank_date)
        OR (shown.amount = -whole.amount AND shown.bank_date BETWEEN
          date(whole.bank_date, '-${DAYS_UNDER_WAY} days')
            AND date(whole.bank_date, '+${DAYS_UNDER_WAY} days'))))))`;

/**
 * SQL condition for payments to a credit card that isn't linked. They count as spending, because
 * the card's purchases are unknown.
 */
const PAYS_UNLINKED_CARD = `(category_id = '${CARD_PAYMENTS}' AND amount > 0
  AND coalesce(service_id, '') IN (SELECT id FROM services WHERE type = 'lender') AND NOT ${IS_RECEIVED})`;

/**
 * SQL condition for received money without a category, except refunds. It may be income, a gift or
 * a sale, so it does not lower spending as a refund does.
 */
const IS_UNNAMED_INCOME = "(category_id = 'category_other' AND amount < 0 AND type <> 'refund')";

/**
 * SQL condition that excludes the transactions that the user ignores everywhere. Totals and charts
 * use it, unless they show ignored transactions.
 */
export const IS_NOT_IGNORED = "ignored_from IS NOT 'everything'";

const SPENT = `((${inCategoriesOf(...SPENDING_TYPES)} AND NOT ${IS_UNNAMED_INCOME})
  OR ${PAYS_UNLINKED_CARD}) AND ${IS_NOT_IGNORED}`;

/** Whether a future payment will count as spending. Follows the same rules as `SPENT`. */
export const willBeSpending = (
  charge: { service_type: string | null; liability_account_id: string | null },
  category: { id: string; category_type: string },
): boolean =>
  category.id === CARD_PAYMENTS
    ? charge.service_type === 'credit_card_payment' && charge.liability_account_id === null
    : SPENDING_TYPES.includes(category.category_type);

/**
 * The only definition of spending and income, which all resolvers use:
 * - A transaction counts on its date, pending or not.
 * - Money received in an expense category lowers spending. Without a category, only a refund does.
 * - Payments in an income category are ignored.
 * - Transfers, savings and payments to linked credit cards are neither spending nor income.
 */
const META_CATEGORIES: Record<string, string> = {
  all: '1',
  spent: SPENT,
  spentExcludeBillsAndUtilities: `${SPENT} AND category_id <> 'category_bills_utilities'`,
  spentExcludeSubscriptions: `${SPENT} AND NOT ${isCharge('IS NOT NULL')}`,
  earned: `${inCategoriesOf('earning')} AND amount < 0 AND ${IS_NOT_IGNORED}`,
  ignored: `(ignored_from IS NOT NULL OR (${inCategoriesOf('ignored')} AND NOT ${PAYS_UNLINKED_CARD})
    OR (amount > 0 AND ${inCategoriesOf('earning')}) OR ${IS_UNNAMED_INCOME})`,
  taxDeductible: 'tax_deductible = 1',
};

const list = (values: unknown[]) => JSON.stringify(values);
const isIn = (column: string) => `${column} IN (SELECT value FROM json_each(?))`;

/** Returns the SQL condition for the transactions that a total or a chart includes. */
export function countedCondition(context: ServiceContext, filter: TransactionFilter): Condition {
  const { sql, values } = transactionCondition(context, filter);
  return { sql: filter.metaCategory === 'ignored' ? sql : `${sql} AND ${IS_NOT_IGNORED}`, values };
}

/** Returns the SQL condition for the transactions that a list shows. */
export function transactionCondition(
  context: ServiceContext,
  filter: TransactionFilter,
): Condition {
  const parts = ['user_id = ?', 'hidden = 0'];
  const values: SQLInputValue[] = [requireHousehold(context)];
  const add = (sql: string, ...more: SQLInputValue[]) => {
    parts.push(sql);
    values.push(...more);
  };
  const addList = (column: string, ids: unknown[] | null | undefined) => {
    if (ids?.length) add(isIn(column), list(ids));
  };

  if (filter.gteDate) add('date >= ?', requireDay('gteDate', filter.gteDate));
  if (filter.ltDate) add('date < ?', requireDay('ltDate', filter.ltDate));
  if (filter.lteDate) add('date <= ?', requireDay('lteDate', filter.lteDate));
  addList('account_id', filter.accountIds);
  addList('category_id', filter.transactionCategoryIds);
  addList('category_id', filter.categoryIds);
  addList(
    'category_id',
    filter.categories?.map((key) => `category_${key}`),
  );
  addList('service_id', filter.serviceIds);
  if (filter.excludeCategoryIds?.length) {
    add(`NOT ${isIn('category_id')}`, list(filter.excludeCategoryIds));
  }
  if (filter.subscriptionIds?.length) {
    const ids = filter.subscriptionIds.filter((id) => id !== null).map(subscriptionNumber);
    const orNone = ids.length < filter.subscriptionIds.length ? ' OR subscription_id IS NULL' : '';
    add(`(${isIn('subscription_id')}${orNone})`, list(ids));
  }
  if (filter.transactionTagIds?.length) {
    const orStandard = filter.transactionTagIds.includes(TAX_DEDUCTIBLE_TAG)
      ? ' OR tax_deductible = 1'
      : '';
    add(
      `(id IN (SELECT transaction_id FROM transaction_tags WHERE ${isIn('tag_id')})${orStandard})`,
      list(filter.transactionTagIds),
    );
  }

  const amount = filter.useAbsoluteAmount === false ? 'amount' : 'absolute_amount';
  const bound = (name: 'gteAmount' | 'ltAmount' | 'eqAmount', operator: string) => {
    const value = filter[name];
    if (value !== null && value !== undefined) add(`${amount} ${operator} ?`, value);
  };
  bound('gteAmount', '>=');
  bound('ltAmount', '<');
  bound('eqAmount', '=');

  if (filter.transactionFilterType) {
    add(filter.transactionFilterType === 'credit' ? 'amount < 0' : 'amount > 0');
  }
  if (filter.metaCategory) add(META_CATEGORIES[filter.metaCategory] ?? '0');
  // Transactions that are ignored everywhere are also ignored in the budget.
  if (filter.excludeIgnoredFrom?.includes('budget')) add('ignored_from IS NULL');
  else if (filter.excludeIgnoredFrom?.includes('everything')) add(IS_NOT_IGNORED);
  if (filter.importId) add('import_id = ?', filter.importId);

  const search = filter.query?.trim();
  if (search) {
    const pattern = `%${search.replace(/[\\%_]/g, '\\$&')}%`;
    const columns = ['custom_name', 'clean_name', 'bank_name', 'note'];
    add(
      `(${columns.map((column) => `${column} LIKE ? ESCAPE '\\'`).join(' OR ')})`,
      ...columns.map(() => pattern),
    );
  }
  return { sql: parts.join(' AND '), values };
}
