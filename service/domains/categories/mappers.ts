/*
 * Makes the database row the object that `TransactionCategory` resolvers receive.
 */
import type { CategoryRow } from './rows.ts';

export type TransactionCategory = CategoryRow;
