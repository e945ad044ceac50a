/*
 * Describes the database rows the resolvers share and loads them. The smaller tables are read
 * whole through table, which hands the work to once and yields a map from id to row, so lookups by
 * id need no further query. Tables that belong to a user are filtered by the user's id in SQL, so
 * the maps can be used without another ownership check. Transactions are instead fetched one by
 * one with findTransaction.
 */
import type { SQLInputValue } from 'node:sqlite';
import { requireUser, type ServiceContext } from '../../context.ts';
import { once } from './once.ts';

/**
 * __typename is no column: the loaders add it when they read a row. A row selected by other code
 * lacks it, even if it is cast to one of these types.
 */
export interface Row {
  __typename: string;
  id: string;
}

export interface InstitutionRow extends Row {
  name: string;
  short_name: string;
  plaid_institution_id: string | null;
  transaction_update_status: string;
  features: string;
}

export interface ConnectionRow extends Row {
  institution_id: string;
  new_institution_id: string | null;
  status: string;
  meta_status: string;
  source: string;
  last_fetch: string | null;
  attributes: string;
}

/**
 * Flags such as enabled are 0 or 1, as SQLite has no boolean type. The row types are asserted on
 * reading and not checked, so they must be kept in step with the tables by hand.
 */
export interface AccountRow extends Row {
  master_account_id: string;
  name: string;
  custom_name: string | null;
  number: string | null;
  category: string;
  custom_type: string;
  source: string;
  enabled: number;
  applicable: number;
  include_in_net_worth: number;
  balance: number;
  credit_limit: number | null;
  statement_balance: number | null;
  payment_due_date: string | null;
  apr: number | null;
  original_amount: number | null;
  origination_date: string | null;
  manual_debt_type: string | null;
  created_at: string;
}

export interface CategoryRow extends Row {
  user_id: string | null;
  label: string;
  icon_key: string;
  type: string;
  category_type: string;
  base: string;
  light: string;
  faded: string;
  tax_deductible: number;
}

export interface ServiceRow extends Row {
  slug: string;
  name: string;
  type: string;
  brand_color: string;
  is_cancellable: number;
  is_negotiable: number;
}

export interface TagRow extends Row {
  name: string;
  ignore_from: string | null;
  color: string;
  created_at: string;
}

export interface TransactionRow extends Row {
  sequence: number;
  user_id: string;
  account_id: string | null;
  date: string;
  bank_date: string;
  posted_date: string | null;
  amount: number;
  bank_name: string;
  clean_name: string;
  custom_name: string | null;
  category_id: string;
  service_id: string | null;
  /**
   * A number here, whereas a subscription's own id is a string in the resolvers; convert before
   * comparing or binding.
   */
  subscription_id: number | null;
  type: string;
  pending: number;
  manual: number;
  note: string | null;
  tax_deductible: number;
  ignored_from: string | null;
  hidden: number;
  split_status: string | null;
  split_parent_id: string | null;
  paired_id: string | null;
}

type Table<Entry extends Row> = Map<string, Entry>;

/**
 * typeName serves as both the __typename of the rows and the key given to once, so two different
 * queries must not share a name.
 */
function table<Entry extends Row>(
  context: ServiceContext,
  typeName: string,
  sql: string,
  ...values: SQLInputValue[]
): Table<Entry> {
  return once(context, typeName, () => {
    const rows = context.db.prepare(sql).all(...values) as unknown as Entry[];
    // A Map keeps insertion order, so the ORDER BY of each query is also the order in which
    // callers iterate the values.
    return new Map(rows.map((row) => [row.id, { ...row, __typename: typeName }]));
  });
}

// These tables are small: one read serves a whole page of transactions.

export function institutions(context: ServiceContext): Table<InstitutionRow> {
  const sql = 'SELECT * FROM institutions ORDER BY popularity';
  return table(context, 'Institution', sql);
}

export function services(context: ServiceContext): Table<ServiceRow> {
  return table(context, 'Service', 'SELECT * FROM services ORDER BY name COLLATE NOCASE');
}

export function connections(context: ServiceContext): Table<ConnectionRow> {
  const sql = 'SELECT * FROM master_accounts WHERE user_id = ? ORDER BY created_at, rowid';
  return table(context, 'MasterAccount', sql, requireUser(context));
}

export function accounts(context: ServiceContext): Table<AccountRow> {
  const sql = 'SELECT * FROM accounts WHERE user_id = ? ORDER BY position, rowid';
  return table(context, 'Account', sql, requireUser(context));
}

export function categories(context: ServiceContext): Table<CategoryRow> {
  // Rows without a user are the built-in categories shared by everyone. requireCategory looks in
  // this map, so another user's category is answered as not found.
  const sql = `SELECT * FROM categories WHERE user_id IS NULL OR user_id = ?
    ORDER BY position, label COLLATE NOCASE`;
  return table(context, 'TransactionCategory', sql, requireUser(context));
}

export function tags(context: ServiceContext): Table<TagRow> {
  const sql = 'SELECT * FROM tags WHERE user_id = ? ORDER BY name';
  return table(context, 'TransactionTag', sql, requireUser(context));
}

/**
 * Queries on each call and not through once, so it sees a write made earlier in the same change.
 * An id that isn't a string, a missing row and another user's row all give null.
 */
export function findTransaction(context: ServiceContext, id: unknown): TransactionRow | null {
  if (typeof id !== 'string') return null;
  const row = context.db
    .prepare('SELECT * FROM transactions WHERE id = ? AND user_id = ?')
    .get(id, requireUser(context));
  return row ? ({ ...row, __typename: 'Transaction' } as unknown as TransactionRow) : null;
}

export function colorsOf({ base, light, faded }: CategoryRow) {
  return { base, light, faded };
}
