/*
 * Tests what feedback, the finance survey and the recommendation survey accept and store. The
 * first two tests compare whole table rows, so an extra or changed row fails them. The last one
 * moves the household's clock forward, and each answer in it shifts the next due day.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const SUBMIT = `mutation ($input: SubmitFeedbackV2Input!) { SubmitFeedbackV2(input: $input) { clientMutationId } }`;

test('only valid feedback is stored, and a repeated request does not store it twice', async () => {
  const { addUser, db } = openTestHousehold();
  const user = addUser('ada');
  // The defaults come first, so a case needs to give only the fields it is about.
  const submit = (input: object) =>
    user.refusal(SUBMIT, { input: { feature: 'spending', deviceType: 'android', ...input } });

  assert.equal(await submit({ emoji: 'winking' }), 'VALIDATION_FAILED');
  // A blank message is too short, and 5001 characters are one more than allowed.
  for (const message of [' ', 'x'.repeat(5001)])
    assert.equal(await submit({ message }), 'VALIDATION_FAILED');
  await submit({ emoji: 'smiley' });
  await submit({ emoji: 'angry', message: 'Too dark' });
  // Both requests carry the same key, so the table must show this message once.
  await submit({ message: 'Too slow', clientMutationId: 'key' });
  await submit({ message: 'Too slow', clientMutationId: 'key' });
  assert.deepEqual(db.prepare('SELECT emoji, message FROM feedback').all().map(Object.values), [
    ['smiley', null],
    ['angry', 'Too dark'],
    [null, 'Too slow'],
  ]);
});

test('answers to the survey about the user’s finances are stored unchanged', async () => {
  const { addUser, db } = openTestHousehold();
  const user = addUser('ada');
  // The values are in the order of the columns selected below, so stored rows can be compared with
  // them directly. One text has exactly the permitted 5000 characters.
  const answers = [
    ['agree', 'app', 'd5', 'Why?', 'x'.repeat(5000)],
    ['neutral', 'email', 'd90', null, 'So so'],
    ['disagree', 'app', 'd365', 'Why not?', null],
    ['agree', 'email', null, null, null],
  ] as const;
  for (const [surveySentiment, source, cadence, question, surveyFeedback] of answers) {
    const input = { surveySentiment, source, cadence, question, surveyFeedback };
    await user.ask(
      `mutation ($input: SubmitFinancialImprovementSurveyInput!) {
        submitFinancialImprovementSurvey(input: $input) { clientMutationId } }`,
      { input },
    );
  }
  const rows = db
    .prepare('SELECT sentiment, source, cadence, question, feedback FROM survey_submissions')
    .all();
  assert.deepEqual(rows.map(Object.values), answers);
});

test('the recommendation survey is due 90 days after sign-up, and again a year after an answer', async () => {
  const { addUser, moveTo } = openTestHousehold('2027-01-01');
  const ada = addUser('ada');
  const isDueOn = async (day: string, product = 'velmor_money') => {
    moveTo(day);
    return (await ada.ask(`{ viewer { due: shouldShowNpsPrompt(product: ${product}) } }`)).viewer
      .due;
  };
  const answer = (score: number, product = 'velmor_money') =>
    ada.refusal(
      `mutation { SubmitNpsResponse(input: { score: ${score}, product: ${product} }) { __typename } }`,
    );

  // The user signed up on 2027-01-01, so the 90th day is 2027-04-01.
  assert.equal(await isDueOn('2027-03-31'), false);
  // An answer about another product must not delay the survey about the app.
  assert.equal(await answer(9, 'velmor_signature_card'), null);
  assert.equal(await isDueOn('2027-04-01'), true);
  assert.equal(await isDueOn('2027-04-01', 'velmor_signature_card'), false);
  assert.equal(await answer(11), 'VALIDATION_FAILED');
  // Zero is a valid score and must not be treated as missing. The refused 11 before it stores
  // nothing.
  assert.equal(await answer(0), null);
  assert.equal(await isDueOn('2028-03-30'), false);
  // This is 365 days after 2027-04-01, one calendar day short of a year because of 2028-02-29.
  assert.equal(await isDueOn('2028-03-31'), true);
  assert.equal(await answer(7), null);
  // The latest answer counts, so the next survey is due on 2029-03-31.
  assert.equal(await isDueOn('2029-03-30'), false);
});
