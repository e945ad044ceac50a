/*
 * Reads the household's refund requests and finds the one that belongs to a transaction.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { FeeRefundOutcome } from '../../schema.generated.ts';
import { type Row, table, type Table } from '../../support/rows.ts';

export interface FeeRefundRequestRow extends Row {
  transaction_id: string;
  outcome: FeeRefundOutcome;
  asked_at: string;
  /**
   * The amount at the first report, which later reports leave unchanged.
   */
  amount: number;
}

export function feeRefundRequests(context: ServiceContext): Table<FeeRefundRequestRow> {
  const sql = 'SELECT * FROM fee_refund_requests WHERE user_id = ?';
  return table(context, 'FeeRefundRequest', sql, requireHousehold(context));
}

/**
 * At most one row can match, because the table keeps `transaction_id` unique. A fee without a
 * report gives undefined.
 */
export const findRequest = (context: ServiceContext, transactionId: string) =>
  [...feeRefundRequests(context).values()].find((row) => row.transaction_id === transactionId);
