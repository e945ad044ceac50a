/*
 * Gives the stored row of a plan the name `SavingsPlan`.
 */
import type { PlanRow } from './rows.ts';

export type SavingsPlan = PlanRow;
