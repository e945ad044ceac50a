import { requireHousehold, type ServiceContext } from '../../context.ts';
import type {
  AccountCategory,
  AccountCustomType,
  MasterAccountMetaStatus,
} from '../../schema.generated.ts';
import { table, type Row, type Table } from '../../support/rows.ts';

export interface InstitutionRow extends Row {
  name: string;
  short_name: string;
  plaid_institution_id: string | null;
  transaction_update_status: string;
  source: string;
  enabled: number;
  features: string;
}

export interface ConnectionRow extends Row {
  institution_id: string;
  new_institution_id: string | null;
  status: string;
  meta_status: MasterAccountMetaStatus;
  source: string;
  last_fetch: string | null;
  error_dismissed_at: string | null;
  attributes: string;
}

export interface AccountRow extends Row {
  master_account_id: string;
  name: string;
  custom_name: string | null;
  number: string | null;
  category: AccountCategory;
  custom_type: AccountCustomType;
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
  /** The kind of loan according to the bank: auto, student or personal. */
  loan_kind: string | null;
  created_at: string;
  delivered_to: string | null;
}

/**
 * Whether the account has only imported statements. The stored balance of such an account means
 * nothing, because statements list no balance.
 */
export const hasOnlyStatements = ({ source }: AccountRow): boolean => source.endsWith('_csv');

// Each function below reads all rows at once. So a page of transactions needs only one query for
// all its accounts.

export function institutions(context: ServiceContext): Table<InstitutionRow> {
  const sql = 'SELECT * FROM institutions ORDER BY popularity';
  return table(context, 'Institution', sql);
}

export function connections(context: ServiceContext): Table<ConnectionRow> {
  const sql = 'SELECT * FROM master_accounts WHERE user_id = ? ORDER BY created_at, rowid';
  return table(context, 'MasterAccount', sql, requireHousehold(context));
}

export function accounts(context: ServiceContext): Table<AccountRow> {
  const sql = 'SELECT * FROM accounts WHERE user_id = ? ORDER BY position, rowid';
  return table(context, 'Account', sql, requireHousehold(context));
}
