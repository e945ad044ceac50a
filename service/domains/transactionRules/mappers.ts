/*
 * Defines the parent values that the resolvers for rules and rule previews receive.
 */
import type { Condition } from '../transactions/transactionFilter.ts';
import type { StoredRule } from './rules.ts';

export type TransactionRule = StoredRule;
export type RuleTransactions = { condition: Condition; first: number | null | undefined };
