/*
 * Reads all alerts of the household at once, in the order in which they were added.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import type { BalanceAlertDirection } from '../../schema.generated.ts';
import { table, type Row, type Table } from '../../support/rows.ts';

export interface AlertRow extends Row {
  account_id: string;
  direction: BalanceAlertDirection;
  amount: number;
  active: number;
  since: string;
  balance_then: number;
}

export function balanceAlerts(context: ServiceContext): Table<AlertRow> {
  // Alerts outlive their account, because `account_id` has no foreign key. They are hidden while
  // the account is missing.
  const sql = `SELECT * FROM balance_alerts
    WHERE user_id = ? AND account_id IN (SELECT id FROM accounts) ORDER BY rowid`;
  return table(context, 'BalanceAlert', sql, requireHousehold(context));
}
