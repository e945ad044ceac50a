/*
 * Keeps the progress of the spending quiz. Correct answers and interests go through the same
 * helper, so both lists keep the order of first addition and contain no duplicates. A reset
 * restores the screen, the answers and the interests together.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Route } from '~/navigation/helpers/Route';

export type QuizQuestion = 'subscriptions' | 'budget' | 'goals' | 'categorize' | 'features';

export interface SpendingQuizState {
  /** The screen on which the quiz continues. */
  currentRoute: Route;
  correctAnswers: readonly QuizQuestion[];
  /** Features that the user wants to be reminded of. */
  interests: readonly string[];
}

const INITIAL_STATE: SpendingQuizState = {
  currentRoute: Route.SpendingQuiz_Intro,
  correctAnswers: [],
  interests: [],
};

/**
 * Returns the very same list if the item is already in it, so code that compares lists by
 * reference sees no change. Adding 'goals' to ['goals', 'budget'] gives back that list, while
 * adding 'features' creates a new one.
 */
const addOnce = <Item>(list: readonly Item[], item: Item): readonly Item[] =>
  list.includes(item) ? list : [...list, item];

const slice = createSlice({
  name: 'spendingQuiz',
  initialState: INITIAL_STATE,
  reducers: {
    setCurrentRoute: (state, { payload }: PayloadAction<Route>) => ({
      ...state,
      currentRoute: payload,
    }),
    markQuestionCorrect: (state, { payload }: PayloadAction<QuizQuestion>) => ({
      ...state,
      correctAnswers: addOnce(state.correctAnswers, payload),
    }),
    addInterest: (state, { payload }: PayloadAction<string>) => ({
      ...state,
      interests: addOnce(state.interests, payload),
    }),
    resetSpendingQuiz: () => INITIAL_STATE,
  },
});

export const spendingQuizReducer = slice.reducer;
export const { setCurrentRoute, markQuestionCorrect, addInterest, resetSpendingQuiz } =
  slice.actions;
