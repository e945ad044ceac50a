/*
 * Takes returning users through the onboarding on a phone page, against one running app that the
 * tests share. A test signs in a prepared user, plants failures for that user through the control
 * route, and then works through the screens by their headings, so a missing or misplaced screen
 * stops it. A failure has to be planted before the press that sends the request. Where the screen
 * can't prove the result, the test asks the service afterwards, for instance how many goals exist.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { inFront } from './support/hands.ts';
import { waitForHome } from './support/home.ts';
import {
  commit,
  finishFromChallenges,
  INVITE,
  leaveStep,
  linkBank,
  NO_INTERSTITIALS,
  press,
  SAVING,
  see,
  shown,
  signInAs,
  SURVEY,
  variant,
} from './support/onboarding.ts';
import { drive } from './support/savings.ts';
import { askAs, lastMail, listSent } from './support/service.ts';
import { field } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';

const app = await startApp({ after });
const control = (body: object) => app.service('POST', '/test/controls', body);
// Awaited at the top level, so the setting is in place before the first test signs in.
await control(NO_INTERSTITIALS);

/**
 * Creates a savings goal, and then gives it a name and a target. The goal must be created only
 * once, although the first response is lost.
 */
async function saveTowardsOpenGoal(page: Page, user: string): Promise<void> {
  const saver = drive(page);
  const operation = 'CreateSavingsGoal';
  // The count at the end reads this same list, so recording has to begin before the first attempt
  // to create the goal.
  const sent = listSent(page);
  await saver.press('Start Saving');
  for (const words of [/^We’ll move money into/, 'Smart Savings', 'Slower'])
    await leaveStep(page, words);
  await saver.see('Where should the money come from?');
  await saver.text(/^I agree to the savings plan terms/).click();
  await saver.pressTwice('Agree and Continue');
  await saver.input(/^First Name/).fill('Blake');
  await saver.input(/^Last Name/).fill('Banks');
  await saver.press(/^(Confirm|Continue)$/);
  await saver.see('Review your plan');
  // Planted only now, right before the press that creates the goal, so that it is this user's
  // first CreateSavingsGoal request that loses its response.
  await control({ user, operation, drop: true });
  await saver.pressTwice('Start Saving');
  await saver.pressTwice('Try Again');

  await saver.press('Customize goal');
  await saver.input(/^Goal Name/).fill('Rainy Day');
  await saver.press('Continue');
  await saver.press('Finalize goal');
  await saver.press('Collect Milestone');
  // Asks the service rather than the screen, because a duplicate goal could exist without being
  // shown here.
  const ask = await askAs(app, user);
  const { financialGoalFeature } = await ask(
    'financialGoalFeature { goals { name totalCentsToSave } }',
  );
  const [goal, ...others] = financialGoalFeature.goals;
  // The empty rest proves that the retry left no second goal behind, and the name proves that
  // customizing changed this goal instead of adding one.
  assert.deepEqual([goal.name, others], ['Rainy Day', []]);
  // No amount is typed in this flow, so the check asks only for a target above zero and not for a
  // certain figure.
  assert.ok(goal.totalCentsToSave > 0);
  // Start Saving and Try Again are pressed twice each, yet only two requests may go out: the one
  // whose response was lost and its retry. A third would mean that a double press got through.
  assert.equal(sent.filter((name) => name === operation).length, 2);
}

test('a returning user agrees to the terms, relinks a bank, creates a goal and activates the AI companion', async (t) => {
  const user = 'returning@example.com';
  await control({ user, ...variant('onboarding-chatbot-beta-android', 'accounts') });
  // Has to be set before signing in, because agreeing to the terms is among the first things the
  // user does.
  await control({ user, operation: 'ActivateProduct', status: 500 });
  const page = await signInAs(app, t, 'returning');
  await leaveStep(page, 'and opt-in to Velmor Money sharing your data', 'Agree and Continue');
  // Closes the message about the failed request. Agreeing a second time must then lead on to the
  // welcome screen.
  await press(page, 'OK');
  await press(page, 'Agree and Continue');
  await leaveStep(page, 'Welcome Back, Renata!');
  await shown(page, 'Not Now').click();
  await leaveStep(page, SURVEY, 'Skip');
  await press(page, /Copperline Card/);
  await signInToBank(page);
  await leaveStep(page, /^Link your accounts for the best/, 'Link another account');
  await linkBank(page, 'Northline Credit Union');
  await press(page, 'Continue');
  await see(page, INVITE);
  await shown(page, 'Maybe later').click();
  await leaveStep(page, SAVING, 'Skip');
  await saveTowardsOpenGoal(page, user);
  await commit(page);

  await press(page, 'Activate AI Companion');
  await leaveStep(page, 'First, enter your phone number', 'Maybe later');
  await press(page, 'Get access now');
  await inFront(field(page, 'Phone Number')).fill('4155550142');
  await press(page, 'Continue');
  // The message may arrive a while after the press, so the lookup is repeated. The number is typed
  // as 4155550142 but looked up as +14155550142, with the country code in front.
  const { code } = await eventually(() => lastMail(app, '+14155550142'));
  await field(page, 'Verification Code').fill(code);
  // Clicks 10 pixels from the top left corner of each checkbox. Playwright would otherwise click
  // the centre, which in a wide element can be some other part of its content.
  for (const name of [/^I agree/, /^I confirm/])
    await page.getByRole('checkbox', { name }).click({ position: { x: 10, y: 10 } });
  // The wheel turns wherever the mouse is, which after the loop is over the last checkbox, so
  // whatever scrolls at that place moves down.
  await page.mouse.wheel(0, 1000);
  // The same pattern as with ActivateProduct: the first Accept Terms fails, OK closes the message,
  // and the second one must succeed.
  await control({ user, operation: 'ChatBotEnrollUser', status: 500 });
  await press(page, 'Accept Terms');
  await press(page, 'OK');
  await press(page, 'Accept Terms');
  await leaveStep(page, 'Your AI Companion is almost ready!');
  await finishFromChallenges(page);
});

test('a returning user can sign up with another email instead', async (t) => {
  const page = await signInAs(app, t, 'tour');
  await shown(page, 'Sign up with another email').click();
  // Cancel must leave the user where they were, which the next line proves by pressing the same
  // button again. Only Log Out leads to the form for a new user.
  await press(page, 'Cancel');
  await shown(page, 'Sign up with another email').click();
  await press(page, 'Log Out');
  await field(page, 'First Name').waitFor();
});

test('a returning user who links a bank sees an introduction, followed by the dashboard', async (t) => {
  const page = await signInAs(app, t, 'tour', { inMotion: true });
  await leaveStep(page, 'Welcome Back, Tobias!');
  await shown(page, 'Not Now').click();
  await leaveStep(page, SURVEY, 'Skip');
  await press(page, 'Connect to Northline Credit Union');
  await signInToBank(page);
  await press(page, 'Continue');
  // Parts of the texts of four introduction screens, in the order in which they must appear.
  for (const words of ["Here's an example", 'At the top', 'Accounts let you', 'lives here']) {
    await leaveStep(page, words);
  }
  await press(page, 'Go to my dashboard');
  await waitForHome(page);
  await see(page, 'Cost Cutting');
  // Compares the complete list, so an additional card or another order fails as well. It is
  // repeated because evaluateAll reads the page at once and doesn't wait for cards that are still
  // loading.
  await eventually(async () =>
    assert.deepEqual(
      await page
        .getByTestId(/^dashboard_card_/)
        .evaluateAll((cards) => cards.map((card) => card.dataset['testid'])),
      ['dashboard_card_accounts', 'dashboard_card_journeyCard'],
    ),
  );
});

test('a user of the former app is asked only once to relink their accounts', async (t) => {
  const page = await signInAs(app, t, 'former');
  await press(page, 'Not now');
  await leaveStep(page, 'Take Control of Your Finances', 'Relink Account(s)');
  await press(page, 'Relink Account');
  await signInToBank(page);
  // Waits until the relinked accounts have left the list, so that Continue is not pressed while
  // some still count as unlinked.
  await page.getByText('Unlinked Accounts').waitFor({ state: 'detached' });
  await press(page, 'Continue');
  await waitForHome(page);
  const ask = await askAs(app, 'former@example.com');
  // The service may record the relinking after the dashboard is already visible. The reload below
  // has to wait for that, or the app could ask again.
  await eventually(async () =>
    assert.deepEqual(await ask('shouldEnterLegacyCvReonboarding'), {
      shouldEnterLegacyCvReonboarding: false,
    }),
  );
  // A fresh start is the real proof of "only once": the transactions can be reached only if no
  // relinking screen gets in the way.
  await page.reload();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByTestId('transaction_row').first().waitFor();
});
