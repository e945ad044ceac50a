/*
 * Runs one query and reduces its answer to the monthly amounts and whether the user has a goal
 * that is set up.
 */
import { useFormQuery } from '~/graphql/useFormQuery';
import { isSetupFinancialGoal } from '~/models/goals/goalKinds';
import { GOALS_FINANCIAL_INFO_QUERY } from './goalQueries';

export interface MonthlyAmounts {
  monthlyIncomeCents: number;
  monthlyExpensesCents: number;
}

/** Returns null while loading. Unknown amounts are 0. */
export function useFinancialInfo(): { amounts: MonthlyAmounts; hasGoals: boolean } | null {
  const [{ data }] = useFormQuery({ query: GOALS_FINANCIAL_INFO_QUERY });
  const feature = data?.viewer?.financialGoalFeature;
  // An answer without a viewer or goal feature also gives null, so callers cannot tell it from
  // loading.
  if (!feature) return null;
  const { monthlyIncomeCents, monthlyExpensesCents } = feature.financialInfo;
  return {
    amounts: {
      monthlyIncomeCents: monthlyIncomeCents ?? 0,
      monthlyExpensesCents: monthlyExpensesCents ?? 0,
    },
    hasGoals: feature.goals.some(isSetupFinancialGoal),
  };
}
