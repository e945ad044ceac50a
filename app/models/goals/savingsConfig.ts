import type { SavingsRiskTolerance, TransferCadence } from '~/graphql/schema.generated';
import { MIN_SOURCE_BALANCE_MINIMA } from './goalConstants';
import { isSavingsFinancialGoal, type FinancialGoal } from './goalKinds';

export type SavingsMethod = 'AutomatedSavings' | 'CustomSavings';

/** The values of the form in which the user chooses how to save for a goal. */
export interface SavingsValues {
  savingsMethod: SavingsMethod;
  automatedRiskTolerance: SavingsRiskTolerance;
  monthlySavingsCents: number;
  customsSavingsFrequency: TransferCadence;
  minSourceBalanceCents: number;
  targetGoalType: 'target' | 'open';
}

export type SavingsConfig = { minSourceBalanceCents: number } & (
  | {
      type: 'AutomatedSavings' | 'AutomatedOpenSavings';
      savingsRiskTolerance: SavingsRiskTolerance;
    }
  | {
      type: 'CustomSavings' | 'CustomOpenSavings';
      monthlySavingsCents: number;
      transferCadence: TransferCadence;
    }
);

/** The names of the savings configurations in requests to the service. */
export const SAVINGS_CONFIG_KEYS = {
  AutomatedSavings: 'automatedSavings',
  AutomatedOpenSavings: 'automatedOpenSavings',
  CustomSavings: 'customSaving',
  CustomOpenSavings: 'customOpenSavings',
} as const;

export const SAVINGS_RISK_OPTIONS = [
  { label: 'Comfy', value: 'comfy' },
  { label: 'Moderate', value: 'moderate' },
  { label: 'Aggressive', value: 'aggressive' },
] as const;

export const TRANSFER_CADENCE_OPTIONS = [
  { label: 'Weekly', value: 'weekly' },
  { label: 'Every two weeks', value: 'everyTwoWeeks' },
  { label: 'Monthly', value: 'monthly' },
] as const;

export function formatSavingsConfig(values: SavingsValues): SavingsConfig {
  const { minSourceBalanceCents, monthlySavingsCents } = values;
  const hasTarget = values.targetGoalType === 'target';
  return values.savingsMethod === 'AutomatedSavings'
    ? {
        type: hasTarget ? 'AutomatedSavings' : 'AutomatedOpenSavings',
        savingsRiskTolerance: values.automatedRiskTolerance,
        minSourceBalanceCents,
      }
    : {
        type: hasTarget ? 'CustomSavings' : 'CustomOpenSavings',
        monthlySavingsCents,
        minSourceBalanceCents,
        transferCadence: values.customsSavingsFrequency,
      };
}

/**
 * For an automated goal, `targetGoalType` is always `target`. To find out whether the goal has a
 * target amount, use `isOpenFinancialGoal` instead.
 */
export function extractSavingsConfigFromGoal(goal: FinancialGoal): SavingsValues {
  if (!isSavingsFinancialGoal(goal))
    throw new Error(`Goal#${goal.id} has no savings configuration`);
  const { config } = goal;
  const minSourceBalanceCents =
    config.destinationAccount.savingsPlan?.min_source_balance ?? MIN_SOURCE_BALANCE_MINIMA;

  // Checks the type’s name instead of the fields, because the cache may still contain fields of the
  // previous savings method.
  if (
    config.__typename === 'AutomatedSavingsGoalConfig' ||
    config.__typename === 'AutomatedOpenSavingsGoalConfig'
  ) {
    return {
      savingsMethod: 'AutomatedSavings',
      automatedRiskTolerance: config.riskTolerance,
      monthlySavingsCents: 0,
      customsSavingsFrequency: 'monthly',
      minSourceBalanceCents,
      targetGoalType: 'target',
    };
  }
  return {
    savingsMethod: 'CustomSavings',
    automatedRiskTolerance: 'moderate',
    monthlySavingsCents: goal.monthlySavings.minSavingsCents,
    customsSavingsFrequency: config.transferConfig.transferCadence,
    minSourceBalanceCents,
    targetGoalType: config.__typename === 'CustomOpenSavingsGoalConfig' ? 'open' : 'target',
  };
}
