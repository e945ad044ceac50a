/*
 * Checks through GraphQL requests when a challenge can be joined, completed, claimed or marked as
 * failed. The sample users `pulse`, `snapshot` and `habit` already have a challenge, while `ada`
 * starts without one. The list begins with another entry, the `challenge_accepted` badge in the
 * first test, so the tests skip one item to reach the joined challenge. Each test sets its own
 * date, because end dates and counted spending depend on it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const FIELDS = 'id type status dismissed startDate endDate data completedDate';
const CREATE = `mutation ($input: CreateChallengeInput!) { createChallenge(input: $input) { challenge { ${FIELDS} } } }`;
const UPDATE = `mutation ($input: UpdateChallengeInput!) { updateChallenge(input: $input) { challenge { ${FIELDS} } } }`;
const LIST = `{ viewer { challenges { ${FIELDS} } } }`;
const REFUSED = 'VALIDATION_FAILED';

test('a user who has joined a challenge cannot join a second one', async () => {
  const ada = openTestHousehold('2027-03-31').addUser('ada');
  const habit = (data: object) => ({ type: 'bad_habit_breaker', data });
  // Each of these inputs must be refused: the badge can't be joined, progress such as `logins` or
  // `spend` can't be sent along, the limit can't be negative, and the category must be one that
  // the user has.
  for (const input of [
    { type: 'challenge_accepted' },
    { type: 'financial_pulse', data: { logins: 3 } },
    habit({ spend_limit: -1 }),
    habit({ spend_limit: 1, spend: 0 }),
    habit({ spend_limit: 1, transaction_category_id: 'category_of_another' }),
  ])
    assert.equal(await ada.refusal(CREATE, { input }), REFUSED, JSON.stringify(input));

  const join = async (input: object) =>
    (await ada.ask(CREATE, { input })).createChallenge.challenge;
  // The `clientMutationId` lets the repeated request below return the same challenge instead of
  // counting as a second one. A limit of 0 is valid.
  const input = { ...habit({ spend_limit: 0 }), clientMutationId: 'key' };
  const challenge = await join(input);
  // The end date is 30 days after the start on 2027-03-31, and `spend` is added to the data that
  // was sent.
  assert.deepEqual(
    [challenge.endDate, challenge.data],
    ['2027-04-30', { spend_limit: 0, spend: 0 }],
  );
  assert.deepEqual(await join(input), challenge);
  // Joining a different challenge now gives null instead of an error.
  assert.equal(await join({ type: 'weekly_snapshot' }), null);
  // Joining also earned the badge, completed on the same day, and the second attempt left no entry
  // in the list.
  const [badge, ...rest] = (await ada.ask(LIST)).viewer.challenges;
  assert.deepEqual(
    [badge.type, badge.completedDate, rest],
    ['challenge_accepted', '2027-03-31', [challenge]],
  );
});

test('a user can complete only their own challenge, and only after reaching its goal', async () => {
  const { as, addUser, db } = openTestHousehold('2027-03-31');
  const [, { id: challengeId }] = (await as('pulse').ask(LIST)).viewer.challenges;
  // The steps run in order on one challenge, so each depends on the state that the earlier ones
  // left. A null means that the update is accepted. Claiming is refused before completion,
  // `logins` must be a number, and a claimed challenge can't become active again.
  const steps: [object, string | null][] = [
    [{ status: 'completed' }, REFUSED],
    [{ status: 'claimed' }, REFUSED],
    [{ data: { logins: '3' } }, REFUSED],
    [{ status: 'completed', data: { logins: 3 }, completedDate: '2027-03-30' }, null],
    [{ status: 'completed', completedDate: '2027-04-02' }, null],
    [{ status: 'failed' }, REFUSED],
    [{ status: 'claimed', dismissed: true }, null],
    [{ status: 'active' }, REFUSED],
  ];
  for (const [change, refusal] of steps) {
    const input = { challengeId, ...change };
    assert.equal(await as('pulse').refusal(UPDATE, { input }), refusal, JSON.stringify(change));
  }
  // The input changes nothing, so the refusal shows that the challenge of another user is out of
  // reach.
  assert.equal(await addUser('ada').refusal(UPDATE, { input: { challengeId } }), REFUSED);
  const [, { status, dismissed, data, completedDate }] = (await as('pulse').ask(LIST)).viewer
    .challenges;
  // The date of the first completion stays, although a later accepted step sent 2027-04-02.
  assert.deepEqual(
    [status, dismissed, data, completedDate],
    ['claimed', true, { logins: 3 }, '2027-03-30'],
  );

  const [, snapshot] = (await as('snapshot').ask(LIST)).viewer.challenges;
  // Of these counts only 2 is accepted: 1 is too few, and 3 is refused as well. The accepted one
  // comes last, because it changes the status.
  for (const [reviews, refusal] of [
    [3, REFUSED],
    [1, REFUSED],
    [2, null],
  ] as const) {
    const input = { challengeId: snapshot.id, status: 'completed', data: { reviews } };
    assert.equal(await as('snapshot').refusal(UPDATE, { input }), refusal, `${reviews} reviews`);
  }
  // A challenge with enough reviews can still fail, because the user may have made the last review
  // after the end date.
  db.exec("UPDATE challenges SET status = 'active'");
  const late = { challengeId: snapshot.id, status: 'failed' };
  assert.equal(await as('snapshot').refusal(UPDATE, { input: late }), null);
});

test('a user who exceeds the limit of a spending challenge can only mark it as failed', async () => {
  const habit = openTestHousehold('2027-03-31').as('habit');
  // `ltDate` is exclusive, so the sum covers 30 days, from 2027-02-28 to 2027-03-29. It must equal
  // the `spend` of the challenge.
  const { viewer } = await habit.ask(`{ viewer { challenges { id data }
    sum: transactionAmountSum(gteDate: "2027-02-28", ltDate: "2027-03-30", type: spent) } }`);
  const [, { id: challengeId, data }] = viewer.challenges;
  assert.equal(data.spend, viewer.sum);
  assert.equal(
    await habit.refusal(UPDATE, { input: { challengeId, status: 'completed' } }),
    REFUSED,
  );
  // The user can't get below the limit by sending a lower `spend`.
  assert.equal(
    await habit.refusal(UPDATE, { input: { challengeId, data: { spend: 0 } } }),
    REFUSED,
  );
  assert.equal(await habit.refusal(UPDATE, { input: { challengeId, status: 'failed' } }), null);
});

test('a spending challenge is completed if the spending within its 30 days exactly equals the limit', async () => {
  const { addUser, moveTo } = openTestHousehold('2027-03-01');
  const ada = addUser('ada');
  const data = { spend_limit: 1234, transaction_category_id: 'category_groceries' };
  const { challenge } = (await ada.ask(CREATE, { input: { type: 'bad_habit_breaker', data } }))
    .createChallenge;
  // Today becomes the end date, so the 30 days are over.
  moveTo('2027-03-31');
  // Only 1200 and 34 count, which makes exactly 1234. The others fall on the day before the start,
  // in another category, or on the end date, which no longer counts.
  for (const [date, amount, category] of [
    ['2027-02-28', 10_000, 'groceries'],
    ['2027-03-01', 1200, 'groceries'],
    ['2027-03-15', 20_000, 'shopping'],
    ['2027-03-30', 34, 'groceries'],
    ['2027-03-31', 40_000, 'groceries'],
  ])
    await ada.ask(
      'mutation ($input: AddManualTransactionInput!) { addManualTransaction(input: $input) { __typename } }',
      {
        input: { name: 'Stand', date, amount, transactionCategoryNodeId: `category_${category}` },
      },
    );

  const end = (status: string) => ({ input: { challengeId: challenge.id, status } });
  // Spending equal to the limit doesn't exceed it, so the challenge can't be marked as failed.
  assert.equal(await ada.refusal(UPDATE, end('failed')), REFUSED);
  const { updateChallenge } = await ada.ask(UPDATE, end('completed'));
  // The reply adds the calculated `spend` and the name of the category to the data that was sent.
  assert.deepEqual(updateChallenge.challenge.data, {
    ...data,
    spend: 1234,
    category_name: 'Groceries',
  });
});
