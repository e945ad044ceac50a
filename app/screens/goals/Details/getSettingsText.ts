/*
 * Derives the labels and values for a goal's settings. Only savings goals have them; other goals
 * are logged and yield null, which callers must handle. The savings method then decides between
 * the automated wording and the custom one.
 */
import type { TransferCadence } from '~/graphql/schema.generated';
import { SMART_SAVINGS_FEATURE_NAME } from '~/models/goals/financialGoalFeatureName';
import { formatMonthlySavings } from '~/models/goals/formatSavingsRange';
import {
  isOpenFinancialGoal,
  isSavingsFinancialGoal,
  type FinancialGoal,
} from '~/models/goals/goalKinds';
import { extractSavingsConfigFromGoal } from '~/models/goals/savingsConfig';
import { logger } from '~/utilities/logger/logger';

/**
 * An entry is needed for each TransferCadence, since the lookup has no fallback.
 */
const CADENCES = { monthly: 'Monthly', weekly: 'Weekly', everyTwoWeeks: 'Every 2 weeks' };

export const formatTransferCadence = (cadence: TransferCadence): string => CADENCES[cadence];

export function getSettingsText(goal: FinancialGoal) {
  if (!isSavingsFinancialGoal(goal)) {
    logger.error('Unknown goal type found when setting Goal Detail configuration', {
      goalId: goal.id,
      type: goal.config.__typename,
    });
    return null;
  }
  const { savingsMethod, customsSavingsFrequency } = extractSavingsConfigFromGoal(goal);
  const isAutomated = savingsMethod === 'AutomatedSavings';
  // For an automated goal the frequency is not used, and an open goal gets an empty label for its
  // total.
  return {
    goalType: isAutomated ? SMART_SAVINGS_FEATURE_NAME : 'Custom Savings',
    transferSetting: isAutomated ? 'On' : formatTransferCadence(customsSavingsFrequency),
    totalAmountLabel: isOpenFinancialGoal(goal) ? '' : 'Total Goal',
    savingsLabel: 'Monthly Savings',
    savingsAmount: formatMonthlySavings(goal),
  };
}
