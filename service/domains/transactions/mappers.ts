/*
 * Row types that the GraphQL resolvers receive as their parent objects.
 */
import type { TransactionRow } from './rows.ts';

export type Transaction = TransactionRow;
export type TransactionWithoutSubscription = {
  normalized_name: string;
  count: number;
  amount: number;
};
