/*
 * Describes the calculator's input, which differs between creating and editing a goal, and reduces
 * it to one shape. The flow field tells the two apart; an unset target becomes null, and editing
 * has no setup state.
 */
import type { SavingsGoalTypeDetail, SetupState } from '../SavingsOnboarding/setupState';

export type CalculatorParams = {
  onContinue: (update: { savingsGoalTypeDetail: SavingsGoalTypeDetail }) => void;
} & (
  { flow: 'creation'; currentState: SetupState } | { flow: 'edit'; totalCentsToSave: number | null }
);

export const readCalculation = (params: CalculatorParams) =>
  params.flow === 'edit'
    ? { totalCentsToSave: params.totalCentsToSave, currentState: null }
    : {
        totalCentsToSave: params.currentState.totalCentsToSave ?? null,
        currentState: params.currentState,
      };
