import type { RootState } from '../../store/RootState';
import type { ChosenGoal, GoalsState } from './goalsReducer';

type WithGoals = Pick<RootState, 'goals'>;

export const selectGoalBySlug = ({ goals }: WithGoals, slug: string): ChosenGoal | undefined =>
  Object.hasOwn(goals.chosenGoals, slug) ? goals.chosenGoals[slug] : undefined;

export const selectIDontKnowIsChosen = (state: WithGoals): boolean =>
  selectGoalBySlug(state, 'not-sure') !== undefined;

export const selectPrimaryChosenGoal = (state: WithGoals): ChosenGoal | null => {
  const { primaryGoalSlug } = state.goals;
  return primaryGoalSlug === null ? null : (selectGoalBySlug(state, primaryGoalSlug) ?? null);
};

export const selectChosenSubGoals = ({ goals }: WithGoals): GoalsState['chosenSubGoals'] =>
  goals.chosenSubGoals;

/**
 * Returns a sub-goal of a chosen goal. The store may also contain sub-goals of goals that are no
 * longer chosen.
 */
export const selectSubGoal = (state: WithGoals): ChosenGoal | undefined => {
  const goalIds = Object.values(state.goals.chosenGoals).map(({ id }) => id);
  return Object.values(selectChosenSubGoals(state)).find(({ parentGoalId: id }) =>
    goalIds.includes(id ?? ''),
  );
};

/**
 * Returns the goal to suggest as a savings goal. This is the user's primary goal, or a sub-goal if
 * they have not chosen a primary one.
 */
export const selectSavingsGoal = (state: WithGoals): ChosenGoal | undefined =>
  selectPrimaryChosenGoal(state) ?? selectSubGoal(state);
