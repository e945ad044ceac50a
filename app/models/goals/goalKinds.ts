import type { FinancialGoalOverviewFragment } from './FinancialGoalOverview.generated';

export type FinancialGoal = FinancialGoalOverviewFragment;
type ConfigType = FinancialGoal['config']['__typename'];

const KINDS = {
  IncompleteSetupGoalConfig: 'incomplete',
  AutomatedSavingsGoalConfig: 'savings',
  CustomSavingsGoalConfig: 'savings',
  AutomatedOpenSavingsGoalConfig: 'openSavings',
  CustomOpenSavingsGoalConfig: 'openSavings',
  DebtGoalConfig: 'debt',
} as const satisfies Record<ConfigType, string>;

interface Kinded {
  config: { __typename: ConfigType };
}
type WithSavings<Goal extends Kinded> = Goal & {
  config: Exclude<Goal['config'], { __typename: 'IncompleteSetupGoalConfig' | 'DebtGoalConfig' }>;
};

/** A savings goal whose setup is complete, so it has accounts and milestones. */
export type SavingsGoal = WithSavings<FinancialGoal>;

const kindOf = ({ config }: Kinded) => KINDS[config.__typename];

export const isOpenFinancialGoal = (goal: Kinded): boolean => kindOf(goal) === 'openSavings';

export const isDebtFinancialGoal = (goal: Kinded): boolean => kindOf(goal) === 'debt';

export const isSavingsFinancialGoal = <Goal extends Kinded>(
  goal: Goal,
): goal is WithSavings<Goal> => kindOf(goal) === 'savings' || isOpenFinancialGoal(goal);

/**
 * Whether the user has finished setting up the goal. Always false for a debt goal, because no
 * screen shows debt goals.
 */
export const isSetupFinancialGoal = (goal: Kinded): boolean => isSavingsFinancialGoal(goal);

interface Handlers<Goal extends Kinded, Result> {
  incomplete: (goal: Goal) => Result;
  savings: (goal: WithSavings<Goal>) => Result;
  openSavings: (goal: WithSavings<Goal>) => Result;
}

/** Calls the handler for the goal’s type. Returns null for a debt goal. */
export function matchGoal<Goal extends Kinded, Result>(
  goal: Goal,
  handlers: Handlers<Goal, Result>,
): Result | null {
  if (isSavingsFinancialGoal(goal)) {
    return isOpenFinancialGoal(goal) ? handlers.openSavings(goal) : handlers.savings(goal);
  }
  return kindOf(goal) === 'incomplete' ? handlers.incomplete(goal) : null;
}
