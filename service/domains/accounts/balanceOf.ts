import type { ServiceContext } from '../../context.ts';
import { availableCents } from '../savingsAccount/settledFigures.ts';
import { connections, isFedByStatements, type AccountRow } from './rows.ts';

/** Savings show what is being added to them; a bank shows a transfer once it has arrived. */
export const shownCents = (context: ServiceContext, row: AccountRow): number =>
  row.category === 'savings_plan' ? row.balance : availableCents(context, row);

/** Nothing is known of an account before its bank has delivered, nor from statements. */
export function balanceOf(row: AccountRow, context: ServiceContext): number | null {
  if (isFedByStatements(row)) return null;
  if (connections(context).get(row.master_account_id)?.meta_status === 'waiting') return null;
  return shownCents(context, row);
}
