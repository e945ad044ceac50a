import { getGoalOptions } from './getGoalOptions';

test('only one goal for “something else” is offered, and it comes last', () => {
  const goals = ['debt', 'other', 'savings', 'not-sure', 'unheard-of'].map((slug) => ({
    id: `id-${slug}`,
    goalName: slug,
    slug,
  }));
  const options = getGoalOptions(goals);
  expect(options.at(-1)).toEqual({ id: 'id-other', label: 'other', icon: 'shapes' });
  expect(
    options
      .slice(0, -1)
      .map(({ label }) => label)
      .sort(),
  ).toEqual(['debt', 'savings', 'unheard-of']);
});
