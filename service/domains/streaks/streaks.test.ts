/*
 * Moves one household's clock across week boundaries and checks the four streak counts through
 * GraphQL.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

test('a streak of weekly reviews grows once a week, and ends after a week without a review', async () => {
  const { as, moveTo } = openTestHousehold('2027-01-03');
  const counts = async () =>
    Object.values(
      (
        await as('sam').ask(
          '{ viewer { streak { currentStreakCount longestStreakCount totalEntries hasCompletedStreakThisWeek } } }',
        )
      ).viewer.streak,
    );
  const review = () =>
    as('sam').ask(
      'mutation { addStreakEntry(input: { actionType: "weekly_replay" }) { __typename } }',
    );

  assert.deepEqual(await counts(), [3, 5, 8, false]);
  await review();
  // A second review in the same week is ignored, so the total rises from 8 to 9 and not to 10.
  await review();
  assert.deepEqual(await counts(), [4, 5, 9, true]);
  moveTo('2027-01-04');
  assert.deepEqual(await counts(), [4, 5, 9, false]);
  // The week that began on 4 January passed without a review, so neither this week nor the last
  // has a run.
  moveTo('2027-01-11');
  assert.deepEqual(await counts(), [0, 5, 9, false]);
  await review();
  assert.deepEqual(await counts(), [1, 5, 10, true]);
});
