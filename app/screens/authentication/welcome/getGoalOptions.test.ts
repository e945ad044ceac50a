/*
 * Checks which options remain and which one comes last.
 */
import { getGoalOptions } from './getGoalOptions';

test('the goals to choose from end with a single option for “something else”', () => {
  const goals = ['debt', 'other', 'savings', 'not-sure', 'unheard-of'].map((slug) => ({
    id: `id-${slug}`,
    goalName: slug,
    slug,
  }));
  const options = getGoalOptions(goals);
  expect(options.at(-1)).toEqual({ id: 'id-other', label: 'other', icon: 'shapes' });
  // Sorted, because the shuffle makes the order unpredictable. `not-sure` is absent, since `other`
  // precedes it in the input.
  expect(
    options
      .slice(0, -1)
      .map(({ label }) => label)
      .sort(),
  ).toEqual(['debt', 'savings', 'unheard-of']);
});
