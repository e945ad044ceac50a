import type { ServiceContext } from '../../context.ts';
import { availableCents } from '../savingsAccount/settledFigures.ts';
import { connections, hasOnlyStatements, type AccountRow } from './rows.ts';

/** Returns the balance to show. Only savings include money that is still on its way to them. */
export const shownCents = (context: ServiceContext, row: AccountRow): number =>
  row.category === 'savings_plan' ? row.balance : availableCents(context, row);

/** Returns null before the bank has delivered data, and for accounts with imported statements only. */
export function balanceOf(row: AccountRow, context: ServiceContext): number | null {
  if (hasOnlyStatements(row)) return null;
  if (connections(context).get(row.master_account_id)?.meta_status === 'waiting') return null;
  return shownCents(context, row);
}
