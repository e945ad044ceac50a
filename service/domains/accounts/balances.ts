import type { ServiceContext } from '../../context.ts';

export interface BalanceRow {
  id: number;
  account_id: string;
  date: string;
  balance: number;
  source: string | null;
}

const GROUPS: Record<string, string> = {
  day: 'date',
  week: "date(date, 'weekday 0')",
  month: 'substr(date, 1, 7)',
};

/** Returns the last balance of each interval, oldest first. */
export function balanceHistory(
  { db }: ServiceContext,
  accountId: string,
  { interval, gteDate }: { interval: string; gteDate?: string | null },
): BalanceRow[] {
  return db
    .prepare(
      `SELECT id, account_id, max(date) AS date, balance, source FROM account_balances
       WHERE account_id = ? AND date >= ? GROUP BY ${GROUPS[interval]} ORDER BY date`,
    )
    .all(accountId, gteDate ?? '') as unknown as BalanceRow[];
}

/** Finds a balance of any household, so callers must check that the user has its account. */
export const findBalance = ({ db }: ServiceContext, nodeId: string) =>
  db
    .prepare('SELECT id, account_id, date, balance, source FROM account_balances WHERE id = ?')
    .get(Number(nodeId.replace(/^balance_/, '')) || 0) as BalanceRow | undefined;
