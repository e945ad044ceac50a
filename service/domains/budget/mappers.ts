/*
 * Gives the budget types their backing rows: items use ItemRow, the others share PlanRow.
 */
import type { ItemRow, PlanRow } from './plans.ts';

export type BudgetPlan = PlanRow;
export type BudgetItem = ItemRow;
export type EarningsBudgetItem = PlanRow;
export type BillsAndUtilitiesBudgetItem = PlanRow;
export type EverythingElseBudgetItem = PlanRow;
export type DiscretionarySpendBudgetItem = PlanRow;
