import type { BalanceRow } from './balances.ts';
import type { AccountRow, AlertRow, ConnectionRow, InstitutionRow } from './rows.ts';

export type Account = AccountRow;
export type AccountBalance = BalanceRow;
export type BalanceAlert = AlertRow;
export type Institution = InstitutionRow;
export type MasterAccount = ConnectionRow;
