import type { GoalsState } from './goalsReducer';

export interface SignupGoal {
  goalId: string;
  isPrimary: boolean;
}

/** The goals as the account creation sends them. */
export const transformGoals = ({
  chosenGoals,
  chosenSubGoals,
  primaryGoalSlug,
}: GoalsState): SignupGoal[] =>
  [...Object.values(chosenGoals), ...Object.values(chosenSubGoals)].map(({ id, slug }) => ({
    goalId: id,
    isPrimary: slug === primaryGoalSlug,
  }));
