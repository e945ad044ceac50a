/*
 * Backs both GraphQL tag types with `TagRow`, so resolvers can be shared.
 */
import type { TagRow } from './rows.ts';

export type TransactionTag = TagRow;
export type SyntheticTransactionTag = TagRow;
