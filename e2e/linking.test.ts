/*
 * Links banks in each way the app offers, in a window inside the page or in a pop-up, and checks
 * lost responses, refused logins, repeated links and messages from other sites. Two phones are
 * signed in as two users: the first two tests use the newcomer, the others the sample user. What a
 * test links stays linked for the tests after it. The last test ends the sample user's session, so
 * tests that need it belong before it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { SCREEN_WITHOUT_DASHBOARD, SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { backgroundOf } from './support/backgroundOf.ts';
import { failOnce } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';
import { postFromOtherSite } from './support/postFromOtherSite.ts';

const app = await startApp({ after });

const openApp = (user: string): Promise<Page> =>
  app.openPhone({ user, link: SCREEN_WITHOUT_DASHBOARD });

const newcomer = await openApp('new@example.com');
const page = await openApp(SAMPLE.email);

async function chooseBank(page: Page, name: string): Promise<void> {
  await page.getByPlaceholder('Search all institutions').fill(name);
  await button(page, `Connect to ${name}`).click();
}

test('linking a bank again after a lost response does not add the bank twice', async () => {
  const page = newcomer;
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await button(page, 'Link an account').click();
  await chooseBank(page, 'Pinecrest Savings');
  // Set just before the login, so that the response to this linking is the one that gets lost.
  await failOnce(app, 'PlaidLinkCreate', { drop: true });
  await signInToBank(page);
  await page.getByText("Sorry, we're currently unable to link this account.").waitFor();
  await button(page, 'OK').click();

  await followLink(page, '/link/bankaccount');
  await chooseBank(page, 'Pinecrest Savings');
  // The app offers this when the bank is already linked. So the first attempt did count, although
  // the user saw an error.
  await button(page, 'Link another login').click();
  await signInToBank(page);
  await page.getByTestId('transaction_row').first().waitFor();

  await followLink(page, '/dashboard/accounts');
  await button(page, 'Unlink').waitFor();
  // If the second login had been added beside the first, there would be two of these buttons.
  await eventually(async () => assert.equal(await button(page, 'Unlink').count(), 1));
});

test('the app ignores messages from another site in a bank’s pop-up', async () => {
  const page = newcomer;
  await followLink(page, '/link/bankaccount');
  await button(page, 'Connect to Fairmont Trust').click();
  // Waits for the pop-up from before the click, so that it can't open unnoticed.
  const [popup] = await Promise.all([page.waitForEvent('popup'), button(page, 'Continue').click()]);
  await popup.getByLabel('Username').waitFor();
  const returnUrl = 'velmormoney:///inert#__app__onSuccess';
  await postFromOtherSite(page, popup.mainFrame(), { returnUrl });
  // An open pop-up shows that the message had no effect. If it had closed, `evaluate` would throw,
  // so the test fails in that case, too.
  assert.equal(await popup.evaluate(() => window.closed), false);
});

test('a refused bank login shows an error, and an unavailable bank offers a waitlist', async () => {
  // Looked up anew at each use, so it can be defined before the window exists.
  const bankWindow = page.frameLocator('dialog[aria-label="Link your bank"] iframe');

  await followLink(page, '/link/bankaccount');
  await chooseBank(page, 'Maplewood Mutual');
  const close = page.locator('dialog').getByRole('button', { name: 'Close' });
  // The app draws the Close button and the bank's page draws the heading. Both need the same
  // background to look like one window.
  assert.equal(await backgroundOf(close), await backgroundOf(bankWindow.locator('h1')));
  await bankWindow.getByLabel('Username').fill('sam');
  await bankWindow.getByLabel('Password').fill('wrong');
  await bankWindow.getByRole('button', { name: 'Log in' }).click();
  await bankWindow.getByText('Your username or password is incorrect.').waitFor();
  // The app explains the refusal in its own words only after the user has closed the bank's
  // window.
  await bankWindow.getByRole('link', { name: 'Close' }).click();
  await page.getByText('Maplewood Mutual didn’t accept your username or password.').waitFor();
  await button(page, 'OK').click();

  await followLink(page, '/link/bankaccount');
  await chooseBank(page, 'Ironbridge Bank');
  await button(page, 'Get notified').click();
  await page.getByText("You've been added to the waitlist").waitFor();
});

test('a bank with its own login page can be linked, but not twice with the same account', async () => {
  // Logs in on the bank's own pages, which open in a pop-up. Two runs with the same user name
  // stand for the same account.
  const shareOnOwnPages = async () => {
    const [bankPage] = await Promise.all([
      page.waitForEvent('popup'),
      button(page, 'Continue').click(),
    ]);
    await bankPage.getByLabel('Username').fill('sam');
    await bankPage.getByLabel('Password').fill('any');
    await bankPage.getByRole('button', { name: 'Log in and share' }).click();
  };

  await followLink(page, '/link/bankaccount');
  await button(page, 'Connect to Fairmont Trust').click();
  await shareOnOwnPages();
  await page.getByText('Success!').waitFor();
  await button(page, 'Continue').click();
  await followLink(page, '/dashboard/accounts');
  // The name can also occur in hidden parts of the page, so only visible matches count.
  await page.getByText('Fairmont').filter({ visible: true }).first().waitFor();

  await followLink(page, '/link/bankaccount');
  await button(page, 'Connect to Fairmont Trust').click();
  // There are two checks. This one knows just the bank and lets the user go on, because another
  // login may have other accounts. The one after the login knows the account and refuses it.
  await page.getByText('You’ve already linked Fairmont Trust').waitFor();
  await button(page, 'Link another login').click();
  await shareOnOwnPages();
  await page.getByText('You have already linked this account').waitFor();
  await button(page, 'Link Another Account').click();
  await page.getByText('Select your account').waitFor();
  // Closes the account selection, so that the next test doesn't start beneath it.
  await page
    .getByRole('button', { name: /^Close/ })
    .last()
    .click();
});

test('a bank’s window ignores messages from other sites, but closes when the user is logged out', async () => {
  await followLink(page, '/link/bankaccount');
  await chooseBank(page, 'Pinecrest Savings');
  const dialog = page.locator('dialog[aria-label="Link your bank"]');
  await dialog.frameLocator('iframe').getByLabel('Username').waitFor();
  // The login field is already visible, so the frame must exist and the `!` holds.
  const frame = page.frames().find((entry) => entry.url().includes('/bank-link'))!;
  await postFromOtherSite(page, frame, { kitWindow: 'done', data: null });
  await eventually(async () => assert.equal(await dialog.count(), 1));

  // Ends the session. The logout must also close the bank's window.
  await failOnce(app, 'UseHouseholdWatch', { code: 'GRAPHQL_REQUIRES_AUTHENTICATION' });
  // The event makes the app ask the service again. The control above must be in place by then, so
  // that this request gets the answer that the session has ended.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await page.getByText('You’ve been logged out').waitFor();
  // Doesn't wait: the window must already be gone when the message appears.
  assert.equal(await dialog.count(), 0);
});
