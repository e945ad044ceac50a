/*
 * The resolvers of a balance alert receive its table row unchanged.
 */
import type { AlertRow } from './rows.ts';

export type BalanceAlert = AlertRow;
