import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import { addDays } from '../../support/days.ts';
import type { Condition } from '../transactions/transactionFilter.ts';

const DAYS_TO_ASK = 90;

/**
 * Returns the SQL condition for fees that a bank may still refund. A split fee counts as a whole,
 * because the bank charged it only once.
 */
export function feeCondition(context: ServiceContext, institutionId?: string | null): Condition {
  const sql = `user_id = ? AND type = 'fee' AND amount > 0 AND manual = 0 AND bank_date >= ?
    AND split_parent_id IS NULL AND hidden & 2 = 0`;
  const values = [requireHousehold(context), addDays(todayOf(context), -DAYS_TO_ASK)];
  if (!institutionId) return { sql, values };
  return {
    sql: `${sql} AND id NOT IN (SELECT transaction_id FROM fee_refund_requests)
      AND account_id IN (SELECT accounts.id FROM accounts
        JOIN master_accounts ON master_accounts.id = master_account_id WHERE institution_id = ?)`,
    values: [...values, institutionId],
  };
}

export function isRefundable(context: ServiceContext, transactionId: string | null): boolean {
  const { sql, values } = feeCondition(context);
  return (
    context.db
      .prepare(`SELECT 1 FROM transactions WHERE id = ? AND ${sql}`)
      .get(transactionId, ...values) !== undefined
  );
}
