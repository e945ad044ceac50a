import type { ServiceContext } from '../../context.ts';
import type { SavingsRange, SavingsRiskTolerance } from '../../schema.generated.ts';
import { once } from '../../support/once.ts';
import { householdSettings } from '../../support/settings.ts';
import { monthlyAverage } from '../spending/fullMonths.ts';

export const INCOME_SETTING = 'goalsMonthlyIncomeCents';
export const EXPENSES_SETTING = 'goalsMonthlyExpensesCents';

/**
 * The estimated monthly savings, from minimum to maximum, in percent of the income that is not
 * spent.
 */
const SHARES = { comfy: [5, 10], moderate: [10, 20], aggressive: [20, 35] } as const;
/**
 * Replaces estimates whose maximum is below $50 a month. The minimum is 0, because the user may
 * have no money left to save.
 */
const SMALLEST_RANGE = { minSavingsCents: 0, maxSavingsCents: 5000 };

function estimate(remainingCents: number, risk: SavingsRiskTolerance): SavingsRange {
  const [minSavingsCents = 0, maxSavingsCents = 0] = SHARES[risk].map(
    (percent) => Math.floor((remainingCents * percent) / 10_000) * 100,
  );
  return maxSavingsCents < SMALLEST_RANGE.maxSavingsCents
    ? SMALLEST_RANGE
    : { minSavingsCents, maxSavingsCents };
}

export const financialInfo = (context: ServiceContext) =>
  once(context, 'goals financial info', () => {
    const read = (setting: string, metaCategory: 'earned' | 'spent') => {
      const own = householdSettings(context).get(setting);
      return own ? Number(own) : monthlyAverage(context, metaCategory);
    };
    const monthlyIncomeCents = read(INCOME_SETTING, 'earned');
    const monthlyExpensesCents = read(EXPENSES_SETTING, 'spent');
    const remaining = Math.max(0, (monthlyIncomeCents ?? 0) - (monthlyExpensesCents ?? 0));
    return {
      monthlyIncomeCents,
      monthlyExpensesCents,
      remainingForGoalsCents: remaining,
      estimatedAutomatedSavings: {
        comfy: estimate(remaining, 'comfy'),
        moderate: estimate(remaining, 'moderate'),
        aggressive: estimate(remaining, 'aggressive'),
      },
    };
  });
