/*
 * Gives the stored row types the names that the schema's objects use.
 */
import type { BalanceRow } from './balances.ts';
import type { AccountRow, ConnectionRow, InstitutionRow } from './rows.ts';

export type Account = AccountRow;
export type AccountBalance = BalanceRow;
export type Institution = InstitutionRow;
export type MasterAccount = ConnectionRow;
