import type { ServiceContext } from '../../context.ts';
import { findTransaction, type TransactionRow } from './rows.ts';

/** Returns transactions as they are after a change. */
export const readAgain = (context: ServiceContext, ids: string[]): TransactionRow[] =>
  ids.flatMap((id) => findTransaction(context, id) ?? []);
