import type { AccountRow } from './rows.ts';

export function minimumPayment({ statement_balance: statement, apr }: AccountRow): number | null {
  if (statement === null) return null;
  const interest = (statement * (apr ?? 0)) / 1200;
  return Math.min(statement, Math.max(3500, Math.round(statement * 0.01 + interest)));
}
