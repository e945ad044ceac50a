/*
 * Checks through the GraphQL API that answers about oneself are merged, kept and removed
 * correctly. One user goes through a list of updates, and after each one the test reads all fields
 * again.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const UPDATE = `mutation ($input: UpdateUserAttributesInput!) {
  updateUserAttributes(input: $input) { __typename } }`;

test('a user’s answers about themselves stay until they are changed or removed', async () => {
  const ada = openTestHousehold().addUser('ada');
  const fields =
    'hasKids savingsObstacle declaredMortgageRate customEarningsCents firstDashboardCard';
  // The steps build on each other, so their order matters. Refused inputs also contain a valid
  // `hasKids: false`, yet true is still expected afterwards, which shows that a refused update
  // saves nothing at all. Null removes an answer, while 0 is an answer of its own.
  const steps: [input: object, isRefused: boolean, attributes: unknown[]][] = [
    [{ hasKids: true, declaredMortgageRate: 6.25 }, false, [true, null, 6.25, null, null]],
    [{ savingsObstacle: 'bills', customEarningsCents: 1 }, false, [true, 'bills', 6.25, 1, null]],
    [{ hasKids: false, declaredMortgageRate: 100.1 }, true, [true, 'bills', 6.25, 1, null]],
    [{ hasKids: false, firstDashboardCard: 'weather' }, true, [true, 'bills', 6.25, 1, null]],
    [{ hasKids: false, customEarningsCents: -1 }, true, [true, 'bills', 6.25, 1, null]],
    [{ hasKids: false, customEarningsCents: 0 }, false, [false, 'bills', 6.25, 0, null]],
    [
      { customEarningsCents: null, declaredMortgageRate: 0, firstDashboardCard: 'budget' },
      false,
      [false, 'bills', 0, null, 'budget'],
    ],
    [{ savingsObstacle: null, source: 'survey' }, false, [false, null, 0, null, 'budget']],
  ];
  for (const [input, isRefused, expected] of steps) {
    assert.equal(Boolean(await ada.refusal(UPDATE, { input })), isRefused, JSON.stringify(input));
    const { viewer } = await ada.ask(`{ viewer { attributes { ${fields} } } }`);
    // Compares values by position, so `expected` must have the same order as `fields`.
    assert.deepEqual(Object.values(viewer.attributes), expected, JSON.stringify(input));
  }
});
