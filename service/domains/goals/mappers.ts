/*
 * Names the row type behind each schema type; the config types need a goal with a plan.
 */
import type { GoalRow, SetUpGoal } from './rows.ts';

export type FinancialGoal = GoalRow;
export type FinancialGoalFeature = object;
export type AutomatedSavingsGoalConfig = SetUpGoal;
export type AutomatedOpenSavingsGoalConfig = SetUpGoal;
export type CustomSavingsGoalConfig = SetUpGoal;
export type CustomOpenSavingsGoalConfig = SetUpGoal;
