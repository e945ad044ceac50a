/*
 * Checks which variables the mutation sends for a step, and what happens to a failure that no
 * caller waits for. `mutate` is mocked, so the tests inspect its arguments and choose its outcome.
 */
import { mutate } from '~/graphql/mutate';
import { addLogSink } from '~/utilities/logger/logger';

import { markDismissible } from './markDismissible';
import { markDismissibleAsync } from './markDismissibleAsync';

jest.mock('~/graphql/mutate', () => ({ mutate: jest.fn() }));

test.each([
  ['card_nps_survey', true, false],
  ['user_journey_goals_funnel_entered', false, true],
  ['complete_setup_bills', false, false],
])(
  'completing the step "%s" reloads only the data that depends on this step',
  async (stepName, nps, journey) => {
    await markDismissibleAsync({ stepName, outcome: 'completed' });
    // The second argument of `mutate` holds the variables. Both flags are derived from the step
    // name alone, one by an exact match and the other by a prefix.
    expect(jest.mocked(mutate).mock.lastCall?.[1]).toEqual({
      input: { stepName, outcome: 'completed' },
      fetchShouldShowNpsPrompt: nps,
      includeJourneyCard: journey,
    });
  },
);

test('markDismissible logs a failure once and does not throw it', async () => {
  const failure = new Error('offline');
  jest.mocked(mutate).mockRejectedValue(failure);
  const contexts: unknown[] = [];
  const removeSink = addLogSink(({ context }) => contexts.push(context));
  markDismissible({ stepName: 'a', outcome: 'skipped' });
  // The rejection reaches the `catch` through microtasks, which run before a timer fires, so the
  // log entry exists after this line.
  await new Promise((resolve) => setTimeout(resolve, 0));
  removeSink();
  expect(contexts).toEqual([{ error: failure, stepName: 'a' }]);
});
