import type { GoalsState } from './goalsReducer';

export interface SignupGoal {
  goalId: string;
  isPrimary: boolean;
}

/** Converts the chosen goals for the request that creates the account. */
export const transformGoals = ({
  chosenGoals,
  chosenSubGoals,
  primaryGoalSlug,
}: GoalsState): SignupGoal[] =>
  [...Object.values(chosenGoals), ...Object.values(chosenSubGoals)].map(({ id, slug }) => ({
    goalId: id,
    isPrimary: slug === primaryGoalSlug,
  }));
