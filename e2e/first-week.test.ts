/*
 * Follows one new user from sign-up on a Wednesday to the first weekly review on the next Monday,
 * with a calendar that the test moves forward itself. The calendar is set before the app starts,
 * and the phone gets it before the first page is used. Everything happens in one session, so each
 * part builds on the last: the bank linked during sign-up comes first, the logins of three days
 * earn the badge, and the mortgage linked in the middle part decides the sums on the later tabs.
 */
import { test } from 'node:test';
import { startApp } from './support/app.ts';
import { setDay } from './support/calendar.ts';
import { hands } from './support/hands.ts';
import {
  FOUND,
  leaveStep,
  linkBank,
  NO_INTERSTITIALS,
  SEARCH,
  signUpToLinking,
  skipToCommitment,
} from './support/onboarding.ts';

test('in the first week, a new user earns a badge, adds a home and a watchlist, and starts a streak', async (t) => {
  // March 12, 2025 is a Wednesday, so the first weekly review appears on the following Monday.
  const calendar = setDay(t, '2025-03-12');
  const app = await startApp(t);
  await app.service('POST', '/test/controls', NO_INTERSTITIALS);
  const page = await signUpToLinking(app, t, 'nell@example.com', {
    async setPhone(phone) {
      await calendar.setPhone(phone);
      // An init script runs in each new document before the page's own scripts, so the app never
      // sees these functions, even after a reload.
      await phone.addInitScript(() => {
        // Removes functions that some browsers lack, because the app must work without them. For
        // example, Safari has no `requestIdleCallback`.
        for (const name of ['requestIdleCallback', 'cancelIdleCallback'])
          Reflect.deleteProperty(window, name);
        Reflect.deleteProperty(Array.prototype, 'toSorted');
      });
    },
  });
  const { inFront, press, see, type } = hands(page);
  // Screens that were left can stay in the page behind the current one, so the name alone may
  // match several tabs. This takes the last match that is in front.
  const tab = (name: string) =>
    page.getByRole('tab', { name, exact: true }).locator(inFront).last().click();
  const answer = async (label: RegExp, text: string) => {
    await type(label, text);
    await press('Continue');
  };

  await press(SEARCH);
  await linkBank(page, 'Northline Credit Union');
  await press('Continue');
  await leaveStep(page, FOUND);
  await skipToCommitment(page);
  await leaveStep(page, 'Rise to the challenge', 'Join challenge');
  await see('1/3 logins');

  await calendar.sleepUntil(page, '2025-03-13');
  // Each day's count must appear before the calendar moves on, so that the login of that day is
  // counted first.
  await see('2/3 logins');
  await calendar.sleepUntil(page, '2025-03-14');
  await press('Claim your badge');
  await see('3/3 logins');
  await press('Claim your badge', 'View your badges', 'Yes');
  await see('Financial Pulse');

  await press(/^Go Back/, 'Settings Menu', 'Linked Accounts', 'Link another institution');
  await linkBank(page, 'Highland Mortgage');
  await see('Highland Home Loan');
  await press('Back button');
  await tab('More');
  await tab('Net Worth');
  await press('Activate Net Worth', 'Add an asset', 'Real Estate', 'Yes, I have a mortgage');
  await press(/^Start Date/, 'Confirm', 'Continue');
  await answer(/^Loan Amount/, '240000');
  await answer(/^Remaining Balance/, '215000');
  await press('Skip', 'Yes, it is', 'Continue');
  await answer(/^Purchase Price/, '300000');
  await answer(/^Home Name/, 'Townhouse');
  await press('Enter Value Manually');
  await answer(/^Home Value/, '350000');
  await press('Done');
  // The typed balance would give 350,000 − 215,000 = 135,000. The expected sum is instead within a
  // dollar of 350,000 − 214,863, which is the debt that the Debt tab shows below.
  await see('$135,138');
  await press('Back button');
  await tab('Debt');
  // The user has linked the mortgage's bank and also entered the mortgage manually. The debt must
  // include the mortgage only once.
  await page.getByText('Asset-Backed Loans').locator('../..').getByText('$214,863').waitFor();

  await tab('Dashboard');
  await press('Learn more', 'Get started');
  await page.getByRole('checkbox', { name: /^Groceries/ }).click();
  await press('Continue', 'Got it');
  await see('My Watchlist');

  await calendar.sleepUntil(page, '2025-03-17');
  await see('Mar 10–16');
  await press('Review', /Tap to go/);
  for (let step = 0; step < 6; step += 1) await press('Next insight');
  await see('1 week streak');
  await press('Finish');
  await see('Week reviewed');
});
