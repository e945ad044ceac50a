/*
 * Walks users with different credit states through enrolling for a credit score, including refused
 * entries, failed requests and identity questions. All tests share one app, but each opens its own
 * phone for its own kind of user. `fillForm` stops before the form is sent, so a test can still
 * change entries and then press `Continue` itself. `answer` then deals with the identity
 * questions, rightly or wrongly as the test needs.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { type CreditPhone, openCredit } from './support/credit.ts';
import { eventually } from './support/eventually.ts';

/**
 * Uses the `after` of the whole file, so the app keeps running until the last test is done. The
 * phones get the `t` of their test instead.
 */
const app = await startApp({ after });
/**
 * Matches the whole label of each answer that counts as right. The pattern has no `g` flag, so it
 * keeps no position between uses.
 */
const RIGHT = /^(LAKESHORE.*|MAPLE ST.*|MADISON|2000)$/;

/**
 * The last digits of the SSN choose the outcome: in these tests, 4444 returns the user to the form
 * once and 3333 leads to the request to call.
 */
async function fillForm({ page, press, type }: CreditPhone, ssn: string): Promise<void> {
  await type('First name', 'Ada');
  await type('Last name', 'Byron');
  await type('Last 4 of SSN', ssn);
  await press(/Address/);
  await page.getByPlaceholder('Start typing address').fill('12 Maple');
  await page
    .getByText(/Maple Street/)
    .first()
    .click();
  // The state appears once the chosen address has been filled in. Saving earlier could store an
  // incomplete address.
  await page
    .getByText(/^(Wisconsin|WI)$/)
    .first()
    .waitFor();
  // Confirms the date of birth that the picker proposes, without changing it.
  await press('Save', /DOB/, 'Confirm');
}

/**
 * Answers every question on the screen. If a question offers a known right answer, that one is
 * right and the last choice is wrong. If it offers none, the last choice is right and the first is
 * wrong.
 */
async function answer({ page, press }: CreditPhone, isRight: boolean): Promise<void> {
  // `all()` does not wait for elements, so this waits for the third question first. Otherwise the
  // loop could run over an incomplete list.
  await page.getByRole('radiogroup').nth(2).waitFor();
  for (const question of await page.getByRole('radiogroup').all()) {
    const right = question.getByRole('radio', { name: RIGHT });
    const choices = question.getByRole('radio');
    const known = (await right.count()) > 0;
    const wrong = known ? choices.last() : choices.first();
    await (isRight ? (known ? right : choices.last()) : wrong).click();
  }
  await press('Continue');
}

test('a user without a credit report can enroll again, even after invalid entries and a failure', async (t) => {
  const phone = await openCredit(app, t, { credit: 'noreport' });
  const { page, press, see, type, fail, closeAlert, openFromMenu } = phone;
  await openFromMenu();
  await fail('DisenrollVelmorExperianUser');
  await press('Try Again');
  await see('We encountered an unexpected error.');
  await closeAlert();
  // The first press on `Try Again` failed to end the old enrollment. The second one succeeds, so
  // the user can enroll again.
  await press('Try Again', 'Close Modal', 'Unlock your credit score');
  await press('Continue', 'Agree & Continue');
  await fillForm(phone, '0000');
  // Makes the name invalid in addition to the SSN, to see that one attempt reports both errors.
  await type('First name', 'Ada2');
  await press('Continue');
  await see('SSN is invalid');
  await see(/^First name can only contain/);
  await type('First name', 'Ada');
  await type('Last 4 of SSN', '4444');

  // Changes the year by one step and sends the form again. `ArrowUp` from the proposed year makes
  // the user too young, and `ArrowDown` later returns to the proposed year.
  const turnYear = async (key: string) => {
    await press(/DOB/);
    await page.getByRole('slider', { name: 'Year' }).press(key);
    await press('Confirm', 'Continue');
  };
  await turnYear('ArrowUp');
  await see('You must be 18 years or older to get a credit score.');
  await press('Try Again');
  await fail('EnrollVelmorExperianUser');
  await turnYear('ArrowDown');
  await see(/^We were unable to verify your identity/);

  // For an SSN that ends in 4444, the service returns the user to the form once. The app must go
  // back to the filled-in form instead of opening an empty one.
  const sentBack = page.waitForResponse(async (response) =>
    (await response.text().catch(() => '')).includes('"TRY_AGAIN"'),
  );
  // The wait for the response began before this press, so even a quick answer is not missed.
  await press('Try Again', 'Continue');
  await sentBack;
  await see('Get your credit score');
  // A second form opened on top of the first would raise this count to 2.
  await eventually(async () =>
    assert.equal(await page.getByText('Get your credit score').count(), 1),
  );
  // Sends the form without filling it in again, which works only if the earlier entries are still
  // there.
  await press('Continue');

  await see('Question 3');
  // Continues without any answer first, to see that the app asks for all of them.
  await press('Continue');
  await see('Please answer all questions to continue.');
  await answer(phone, true);
  await see('Your credit score has been activated!');
  await press('Continue');
  await see('Credit Report Card');
});

test('a user who has to call the credit bureau returns home after closing the alert', async (t) => {
  const phone = await openCredit(app, t, { credit: 'unenrolled' }, '/');
  const { press, see, closeAlert, follow } = phone;
  // Opens the credit screen by a link from the dashboard, so closing the alert has a home screen
  // to return to.
  await follow('/dashboard/creditReport/paymentHistory');
  await press('Continue', 'Agree & Continue');
  await fillForm(phone, '3333');
  await press('Continue');
  await see(/^We can’t verify your identity online/);
  await closeAlert();
  await see('Upcoming');
});

test('three sets of wrong identity answers block the credit score, even after a restart', async (t) => {
  const phone = await openCredit(app, t, { credit: 'unenrolled' });
  const { page, press, see, openFromMenu } = phone;
  await openFromMenu();
  await press('Continue', 'Agree & Continue');
  await fillForm(phone, '6789');
  await press('Continue');
  // The first two failures offer another attempt, while the third offers only the way out.
  for (const way of ['Try Again', 'Try Again', 'Exit']) {
    await answer(phone, false);
    await press(way);
  }
  // Reloading clears what the page holds in memory, so the block has to come from somewhere more
  // lasting.
  await page.reload();
  await openFromMenu();
  await see('We can’t access your credit score at the moment.');
});

test('a user of the former credit report can switch to the new one', async (t) => {
  const { press, see, openFromMenu } = await openCredit(app, t, { credit: 'migrate' });
  await openFromMenu();
  // This user gets the score without filling in the form or answering questions.
  await press('Continue', 'Agree & Continue', 'See my FICO Score');
  await see('Credit Report Card');
});

test('if moving a user to the new credit report fails, the user can try again or enroll from scratch', async (t) => {
  const phone = await openCredit(app, t, { credit: 'migrate' });
  const { press, see, fail, openFromMenu } = phone;
  await fail('CompleteVelmorExperianMigration');
  await openFromMenu();
  await press('Continue', 'Agree & Continue', 'Exit');
  // A failure with this code offers `Enroll`, which leads to the empty form. The failure without
  // it, above, offers `Exit`, and the user can start the move again later.
  await fail('CompleteVelmorExperianMigration', { code: 'VELMOR_CREDIT_REACTIVATION_FAILED' });
  await openFromMenu();
  await press('Continue', 'Agree & Continue', 'Enroll');
  await fillForm(phone, '1111');
  await press('Continue');
  await see('Credit Report Card');
});
