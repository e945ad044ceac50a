import { requireUser, ServiceError, type ServiceContext } from '../../context.ts';
import { inTransaction } from '../../inTransaction.ts';
import { forget } from './once.ts';
import { categories, type Row, type TransactionRow } from './rows.ts';

/** Carries a change out whole or not at all; the answer is then read afresh. */
export function change<Result>(context: ServiceContext, work: (userId: string) => Result): Result {
  const userId = requireUser(context);
  try {
    return inTransaction(context.db, () => work(userId));
  } finally {
    forget(context);
  }
}

export function refuse(field: string, message: string): never {
  throw new ServiceError('VALIDATION_FAILED', message, { fields: { [field]: message } });
}

/** Someone else's id is answered like one that doesn't exist. */
export function requireFound<Entry>(entry: Entry | null | undefined, field: string): Entry {
  return entry ?? refuse(field, 'Not found');
}

export function requireCategory(context: ServiceContext, id: string, field: string): Row {
  return requireFound(categories(context).get(id), field);
}

/** The user's transactions with these ids, in this order; all of them, or an error. */
export function requireTransactions(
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
    .all(requireUser(context), JSON.stringify(unique)) as unknown as TransactionRow[];
  const byId = new Map(rows.map((row) => [row.id, row]));
  return unique.map((id) => requireFound(byId.get(id), field));
}
