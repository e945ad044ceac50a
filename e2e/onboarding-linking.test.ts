/*
 * Tests which accounts a new user must link before the onboarding lets them continue. Introduction
 * pages are switched off first, and each test then signs up its own user up to the linking step.
 * The first goes on through the subscription and savings steps, and the second finishes without a
 * bank. Steps are left in a fixed order, so a step that is skipped or repeated makes the next wait
 * fail.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { inFront } from './support/hands.ts';
import {
  finishFromInvite,
  FOUND,
  INVITE,
  leaveStep,
  linkBank,
  NO_INTERSTITIALS,
  press,
  SAVING,
  SEARCH,
  see,
  shown,
  signUpToLinking,
} from './support/onboarding.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });
await app.service('POST', '/test/controls', NO_INTERSTITIALS);

test('the onboarding does not continue until the user has linked a checking account', async (t) => {
  const page = await signUpToLinking(app, t, 'low@example.com');
  await press(page, SEARCH);
  await linkBank(page, 'Copperline Card');
  await see(page, 'Link a checking account to proceed');
  // A card account alone is not enough. The message above is awaited first, because count() does
  // not wait and would also be 0 on a page that is still loading.
  assert.equal(await inFront(button(page, 'Continue')).count(), 0);
  await press(page, SEARCH);
  await linkBank(page, 'Bluefield Federal');
  await press(page, 'Continue');
  await leaveStep(page, /\| Bluefield Federal$/, 'Add another account');
  await linkBank(page, 'Northline Credit Union');
  await leaveStep(page, FOUND, 'Link Additional Accounts');
  // The anchors demand exactly 4, so neither 14 nor a longer text would pass.
  await leaveStep(page, /^4 linked$/);
  await leaveStep(page, FOUND);

  await see(page, INVITE);
  await shown(page, 'Maybe later').click();
  await leaveStep(page, SAVING, 'Review subscriptions');
  await leaveStep(page, 'Your subscription overview');
  await leaveStep(page, 'Cost breakdown', 'Cancel a Subscription');
  await leaveStep(page, 'Ready to cancel a subscription?', /Netflix/);
  await press(page, 'Cancel this for me');
  // Other elements can carry the same label, such as a button beside the field, so the match is
  // narrowed to input elements.
  const input = (label: string) =>
    inFront(page.getByLabel(label, { exact: true }).and(page.locator('input')));
  await input('Username or email').fill('ann');
  await input('Password').fill('secret');
  await press(page, 'Cancel subscription');
  await leaveStep(page, 'We’re on it!', 'Done');
  // Going back from here must lead to the cost breakdown, not into the cancellation that has just
  // been sent.
  await leaveStep(page, 'Ready to cancel a subscription?', /back/i);
  await leaveStep(page, 'Cost breakdown');

  // Closing the goal's setup must lead to the next step of the onboarding, not back to an earlier
  // one.
  await press(page, 'Start Saving');
  await leaveStep(page, /^We’ll move money into/, 'Close Modal');
  await see(page, 'How often will you check in');
});

test('a user whose bank is not supported can finish the onboarding without linking a bank', async (t) => {
  const page = await signUpToLinking(app, t, 'bankless@example.com');
  await press(page, SEARCH);
  await page.getByPlaceholder('Search all institutions').fill('Qqqq');
  // Accepts either wording of the way out, whichever the search page shows for a name without
  // results.
  await press(page, /^(I don't see my institution|Not seeing your institution\?)$/);
  await shown(page, 'No other accounts? Continue').click();
  await leaveStep(page, 'Check out these money-saving options');
  await leaveStep(page, 'Most people have...');
  await finishFromInvite(page);
  // With no bank linked, the dashboard must still offer to connect one, which also shows that the
  // onboarding is over.
  await button(page, 'Connect my accounts').first().waitFor();
});
