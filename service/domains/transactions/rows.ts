import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { IgnoredFrom, SplitStatus } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import type { Row } from '../../support/rows.ts';

/**
 * Returns the household's transactions with these ids, in this order. Skips those that another
 * phone has deleted since the app loaded them, and refuses only if none is left.
 */
export function requireRemaining(
  context: ServiceContext,
  ids: string[],
  field = 'transactionNodeIds',
): TransactionRow[] {
  const unique = [...new Set(ids)];
  if (unique.length === 0) refuse(field, 'Must not be empty');
  const rows = context.db
    .prepare(
      `SELECT * FROM transactions
       WHERE user_id = ? AND id IN (SELECT value FROM json_each(?))`,
    )
    .all(requireHousehold(context), JSON.stringify(unique)) as unknown as TransactionRow[];
  const byId = new Map(rows.map((row) => [row.id, row]));
  const found = unique.flatMap((id) => byId.get(id) ?? []);
  return found.length > 0 ? found : refuse(field, 'Not found');
}

/** Returns the transactions with these ids. Refuses the request if one of them does not exist. */
export function requireTransactions(
  context: ServiceContext,
  ids: string[],
  field = 'transactionNodeIds',
): TransactionRow[] {
  const found = requireRemaining(context, ids, field);
  return found.length === new Set(ids).size ? found : refuse(field, 'Not found');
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
  subscription_id: number | null;
  type: string;
  pending: number;
  manual: number;
  note: string | null;
  tax_deductible: number;
  ignored_from: IgnoredFrom | null;
  hidden: number;
  split_status: SplitStatus | null;
  split_parent_id: string | null;
  paired_id: string | null;
}

export function findTransaction(context: ServiceContext, id: unknown): TransactionRow | null {
  if (typeof id !== 'string') return null;
  const row = context.db
    .prepare('SELECT * FROM transactions WHERE id = ? AND user_id = ?')
    .get(id, requireHousehold(context));
  return row ? ({ ...row, __typename: 'Transaction' } as unknown as TransactionRow) : null;
}
