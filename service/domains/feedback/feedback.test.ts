import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const SUBMIT = `mutation ($input: SubmitFeedbackV2Input!) { SubmitFeedbackV2(input: $input) { clientMutationId } }`;

test('feedback is kept once, and needs a known face or a text', async () => {
  const { addUser, db } = openTestHousehold();
  const user = addUser('ada');
  const submit = (input: object) =>
    user.refusal(SUBMIT, { input: { feature: 'spending', deviceType: 'android', ...input } });

  assert.equal(await submit({ emoji: 'winking' }), 'VALIDATION_FAILED');
  assert.equal(await submit({ message: ' ' }), 'VALIDATION_FAILED');
  await submit({ emoji: 'smiley' });
  await submit({ message: 'Too slow', clientMutationId: 'key' });
  await submit({ message: 'Too slow', clientMutationId: 'key' });
  assert.deepEqual(db.prepare('SELECT emoji, message FROM feedback').all().map(Object.values), [
    ['smiley', null],
    [null, 'Too slow'],
  ]);
});
