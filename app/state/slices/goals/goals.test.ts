/*
 * Runs lists of actions through `goalsReducer` from its initial state and checks the result
 * directly, through the selectors, or as the sign-up request that `transformGoals` builds. No
 * store is involved, so the tests share no state.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import {
  selectGoalBySlug,
  selectIDontKnowIsChosen,
  selectPrimaryChosenGoal,
} from './goalSelectors';
import {
  financeFeelingToggled,
  goalsReducer,
  goalToggled,
  primaryGoalSelected,
  subGoalToggled,
} from './goalsReducer';
import { transformGoals } from './transformGoals';

const goal = (slug: string, parentGoalId: string | null = null) => ({
  id: `id-${slug}`,
  goalName: slug,
  slug,
  parentGoalId,
});

/**
 * The explicit `undefined` makes the reducer start from its initial state on the first action.
 * Without it, `reduce` would take the first action as the state.
 */
const run = (...actions: Parameters<typeof goalsReducer>[1][]) =>
  actions.reduce<ReturnType<typeof goalsReducer> | undefined>(goalsReducer, undefined)!;

test('the app remembers that the user chose the savings goal, even after they have removed it', () => {
  // `primaryGoalSelected` does not set `choseGrowSavings`. The toggle of "not-sure" does, because
  // it finds "savings" among the chosen goals, and it also clears the primary goal. The last
  // toggle removes "savings" but keeps the flag.
  const goals = run(
    primaryGoalSelected(goal('savings')),
    goalToggled({ goal: goal('not-sure') }),
    goalToggled({ goal: goal('savings') }),
  );
  expect(goals).toMatchObject({ primaryGoalSlug: null, choseGrowSavings: true });
  expect(selectPrimaryChosenGoal({ goals })).toBeNull();
  expect(selectGoalBySlug({ goals }, 'savings')).toBeUndefined();
  expect(selectIDontKnowIsChosen({ goals })).toBe(true);
});

test('the sign-up sends each goal once, followed by the sub-goals', () => {
  // Selecting "b" as the primary goal keeps "a" but empties the sub-goals, so the early one is
  // lost. The sub-goal without a parent is ignored, and the second toggle of "d" undoes the first,
  // which leaves only "c".
  const goals = run(
    goalToggled({ goal: goal('a') }),
    subGoalToggled(goal('before there was a primary goal', 'id-a')),
    primaryGoalSelected(goal('b')),
    subGoalToggled(goal('c', 'id-a')),
    subGoalToggled(goal('without-parent')),
    subGoalToggled(goal('d', 'id-a')),
    subGoalToggled(goal('d', 'id-a')),
  );
  expect(transformGoals(goals)).toEqual([
    { goalId: 'id-a', isPrimary: false },
    { goalId: 'id-b', isPrimary: true },
    { goalId: 'id-c', isPrimary: false },
  ]);
});

test('returning to the first sign-up question clears all answers except the feelings about money', () => {
  const state = run(financeFeelingToggled(['calm']), goalToggled({ goal: goal('savings') }), {
    type: 'navigation/SET_FOCUSED_SCREEN_ROUTE',
    payload: 'Authentication_ChooseSignupIntent',
  });
  expect(state).toEqual({
    primaryGoalSlug: null,
    chosenGoals: {},
    chosenSubGoals: {},
    chosenFeelingsAboutFinance: ['calm'],
    choseGrowSavings: false,
  });
});

test('the next sign-up on the device starts without the previous user’s answers', () => {
  const state = run(
    financeFeelingToggled(['calm']),
    primaryGoalSelected(goal('savings')),
    subGoalToggled(goal('c', 'id-savings')),
    { type: RESET_SESSION },
  );
  // An action that no case handles yields the initial state.
  expect(state).toEqual(run({ type: 'start' }));
});
