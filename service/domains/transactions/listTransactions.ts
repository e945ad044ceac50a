import type { ServiceContext } from '../../context.ts';
import type { TransactionRow } from './rows.ts';
import { transactionCondition, type TransactionFilter } from './transactionFilter.ts';

/**
 * Returns all matching transactions at once, newest first. Use it only with filters that match few.
 */
export function listTransactions(
  context: ServiceContext,
  filter: TransactionFilter,
): TransactionRow[] {
  const { sql, values } = transactionCondition(context, filter);
  return context.db
    .prepare(
      `SELECT 'Transaction' AS __typename, * FROM transactions WHERE ${sql}
       ORDER BY date DESC, sequence DESC`,
    )
    .all(...values) as unknown as TransactionRow[];
}
