import { useQuery } from '~/graphql/useQuery';
import { isSetupFinancialGoal } from '~/models/goals/goalKinds';
import { GOALS_FINANCIAL_INFO_QUERY } from './goalQueries';

export interface MonthlyAmounts {
  monthlyIncomeCents: number;
  monthlyExpensesCents: number;
}

/** Null while it loads. What isn't known counts as 0. */
export function useFinancialInfo(): { amounts: MonthlyAmounts; hasGoals: boolean } | null {
  const [{ data }] = useQuery({ query: GOALS_FINANCIAL_INFO_QUERY, isEssential: true });
  const feature = data?.viewer?.financialGoalFeature;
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
