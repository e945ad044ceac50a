import type { ServiceContext } from '../../context.ts';
import { findTransaction, type TransactionRow } from './rows.ts';

/** Returns the new state of transactions after a change. Leaves out those that no longer exist. */
export const readAgain = (context: ServiceContext, ids: string[]): TransactionRow[] =>
  ids.flatMap((id) => findTransaction(context, id) ?? []);
