import type { ServiceContext } from '../../context.ts';
import { availableCents } from '../savingsAccount/settledFigures.ts';
import { connections, hasOnlyStatements, type AccountRow } from './rows.ts';

/**
 * Returns the balance to show. For a bank account, leaves out money that was withdrawn from savings
 * but has not arrived yet.
 */
export const shownCents = (context: ServiceContext, row: AccountRow): number =>
  row.category === 'savings_plan' ? row.balance : availableCents(context, row);

/**
 * Returns null if the bank has not delivered data yet, or if the account has only imported
 * statements.
 */
export function balanceOf(row: AccountRow, context: ServiceContext): number | null {
  if (hasOnlyStatements(row)) return null;
  if (connections(context).get(row.master_account_id)?.meta_status === 'waiting') return null;
  return shownCents(context, row);
}
