/*
 * Takes new users through the onboarding with its introduction pages switched on, once with
 * reduced motion and once with animations. Each test chooses a layout for its user before opening
 * the welcome page, so that the page starts with it. Both then create an account and link a bank
 * until the accounts found are shown. They differ in who moves the introduction pages on: the
 * user's button or the page itself.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import {
  FOUND,
  layout,
  leaveStep,
  linkBank,
  openWelcome,
  press,
  see,
  signUpAndAnswer,
  tellFeelings,
  tellGoals,
  waitForInterstitials,
} from './support/onboarding.ts';

const app = await startApp({ after });

test('with reduced motion, each introduction page stays open until the user presses its button', async (t) => {
  const user = 'still@example.com';
  await app.service('POST', '/test/controls', { user, ...layout('types') });
  const page = await openWelcome(app, t);
  await waitForInterstitials(page);
  await press(page, 'Create account');
  await leaveStep(page, 'You’ve started your journey to financial zen!');
  await tellFeelings(page);
  await press(page, 'Cancel my subscriptions');
  await press(page, 'Continue');
  await leaveStep(page, 'get you a refund');

  // Going back to the question "How can we help?" must clear the goals that the user has chosen
  // after it.
  await leaveStep(page, 'What are your top financial goals?', 'Grow my savings');
  await press(page, /back/i);
  await leaveStep(page, 'How can we help?');
  await tellGoals(page);
  await signUpAndAnswer(page, user);
  await leaveStep(page, 'Let’s Link All Your Accounts');
  await press(page, 'Link accounts');
  await linkBank(page, 'Northline Credit Union');
  await press(page, 'Continue');
  await see(page, FOUND);
  await eventually(async () => {
    const answers = await app.service<{ signup: object }>('POST', '/test/onboarding/answers', {
      user,
    });
    assert.deepEqual(answers.signup, {
      intent: ['cancel'],
      goals: [{ goalId: 'goal_debt', isPrimary: false }],
    });
  });
});

test('introduction pages with animations continue by themselves or after a tap', async (t) => {
  const user = 'moving@example.com';
  await app.service('POST', '/test/controls', { user, ...layout('image') });
  const page = await openWelcome(app, t, { inMotion: true });
  await waitForInterstitials(page);
  await press(page, 'Create account');
  // Unlike in the test above, nothing is pressed on the page that announces the start of the
  // journey, so it has to give way by itself.
  await tellFeelings(page);
  await press(page, 'Continue');
  await tellGoals(page);
  await signUpAndAnswer(page, user);
  await leaveStep(page, 'Tap to skip', 'Skip animation');
  await press(page, 'Link account');
  // The browser records the introduction pages that were viewed, and the comparison covers their
  // order as well.
  assert.deepEqual(
    await page.evaluate(() =>
      JSON.parse(localStorage.getItem('velmor-money/onboarding-viewed-interstitials')!),
    ),
    ['welcome-logo', 'cancel-subs-feedback', 'FLA-explainer'],
  );
  await linkBank(page, 'Northline Credit Union');
  await press(page, 'Continue');
  await see(page, FOUND);
});
