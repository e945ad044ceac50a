import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import { Route } from '~/navigation/helpers/Route';

export interface ChosenGoal {
  id: string;
  goalName: string;
  slug: string;
  /** Only sub-goals have a parent goal. */
  parentGoalId?: string | null;
  financialGoalTemplate?: unknown;
}

type GoalsBySlug = Readonly<Record<string, ChosenGoal>>;

export interface GoalsState {
  primaryGoalSlug: string | null;
  chosenGoals: GoalsBySlug;
  chosenSubGoals: GoalsBySlug;
  chosenFeelingsAboutFinance: readonly string[];
  /** Stays true once the user has chosen the savings goal, even if they remove it again. */
  choseGrowSavings: boolean;
}

const INITIAL_STATE: GoalsState = {
  primaryGoalSlug: null,
  chosenGoals: {},
  chosenSubGoals: {},
  chosenFeelingsAboutFinance: [],
  choseGrowSavings: false,
};

const without = (goals: GoalsBySlug, slug: string): GoalsBySlug =>
  Object.fromEntries(Object.entries(goals).filter(([chosen]) => chosen !== slug));

/**
 * Whether the user has opened the first question of the sign-up. The reducer uses this to reset the
 * goals chosen so far.
 */
const isBackAtTheStart = (action: UnknownAction): boolean =>
  action.type === 'navigation/SET_FOCUSED_SCREEN_ROUTE' &&
  action.payload === Route.Authentication_ChooseSignupIntent;

const slice = createSlice({
  name: 'goals',
  initialState: INITIAL_STATE,
  reducers: {
    goalToggled: (state, { payload: { goal } }: PayloadAction<{ goal: ChosenGoal }>) => {
      const chosenGoals = Object.hasOwn(state.chosenGoals, goal.slug)
        ? without(state.chosenGoals, goal.slug)
        : { ...state.chosenGoals, [goal.slug]: goal };
      return {
        ...state,
        chosenGoals,
        choseGrowSavings: state.choseGrowSavings || Object.hasOwn(chosenGoals, 'savings'),
        primaryGoalSlug: null,
      };
    },
    subGoalToggled: (state, { payload: subGoal }: PayloadAction<ChosenGoal>) => {
      if (Object.hasOwn(state.chosenSubGoals, subGoal.slug)) {
        return { ...state, chosenSubGoals: without(state.chosenSubGoals, subGoal.slug) };
      }
      if (subGoal.parentGoalId == null) return state;
      return { ...state, chosenSubGoals: { ...state.chosenSubGoals, [subGoal.slug]: subGoal } };
    },
    financeFeelingToggled: (state, { payload }: PayloadAction<readonly string[]>) => ({
      ...state,
      chosenFeelingsAboutFinance: payload,
    }),
    primaryGoalSelected: (state, { payload: goal }: PayloadAction<ChosenGoal>) => ({
      ...state,
      chosenGoals: Object.hasOwn(state.chosenGoals, goal.slug)
        ? state.chosenGoals
        : { ...state.chosenGoals, [goal.slug]: goal },
      primaryGoalSlug: goal.slug,
      chosenSubGoals: {},
    }),
  },
  extraReducers: (builder) =>
    builder
      // Deletes the goals, because the next sign-up on this device would send them, even for
      // another user.
      .addCase(RESET_SESSION, () => INITIAL_STATE)
      .addMatcher(isBackAtTheStart, ({ chosenFeelingsAboutFinance }) => ({
        ...INITIAL_STATE,
        chosenFeelingsAboutFinance,
      })),
});

export const goalsReducer = slice.reducer;
export const { goalToggled, subGoalToggled, financeFeelingToggled, primaryGoalSelected } =
  slice.actions;
