/*
 * Adds up numbers or the amounts of transactions; an empty list gives 0.
 */
import type { Transaction } from './World.ts';

export const sum = (amounts: readonly number[]): number =>
  amounts.reduce((total, amount) => total + amount, 0);

export const amountsOf = (rows: readonly Transaction[]): number =>
  sum(rows.map(({ amount }) => amount));
