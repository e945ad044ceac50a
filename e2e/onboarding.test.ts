import assert from 'node:assert/strict';
import { after, test, type TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import {
  answerQuestions,
  leaveStep,
  linkBank,
  NO_INTERSTITIALS,
  variant,
} from './support/onboarding.ts';
import {
  button,
  enterEmail,
  enterPassword,
  field,
  takePhone,
  waitForHome,
} from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';

const app = await startApp({ after });
const control = (body: object) => app.service('POST', '/test/controls', body);
await control(NO_INTERSTITIALS);

const SURVEY = 'How did you hear about us?';
const INVITE = 'One account, two logins, no extra charge.';
const SAVING = 'Ready to start saving right away?';
const SEARCH = 'Search for an institution';

const see = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** With the sign-up on one page, which needs no code from the mail. */
async function openPhone(t: TestContext): Promise<Page> {
  const page = await takePhone(app, t);
  await page.addInitScript(() =>
    Object.assign(window, { testDevice: { buildVariables: { ENABLE_SSO_SIGNUP: 'false' } } }),
  );
  await page.reload();
  return page;
}

async function signUpToLinking(t: TestContext, email: string): Promise<Page> {
  const page = await openPhone(t);
  await answerQuestions(page);
  await field(page, 'Full Name').fill('Ann Newman');
  await field(page, 'Email Address').fill(email);
  await field(page, 'Confirm Email Address').fill(email);
  await page.getByLabel('Password', { exact: true }).fill(SAMPLE.password);
  await button(page, 'Create Account').click();
  await leaveStep(page, 'Tell us about yourself', 'I am married');
  await button(page, 'Continue').click();
  await page.getByRole('checkbox', { name: 'My partner' }).click();
  await button(page, 'Continue').click();
  await page.getByText('Not Now').click();
  await button(page, /^Radio\. Position/).click();
  await leaveStep(page, 'Which station?', 'Lakeshore FM');
  await see(page, /^Link (your accounts|a checking account)$/);
  return page;
}

async function signInAs(t: TestContext, name: string): Promise<Page> {
  const page = await openPhone(t);
  await enterEmail(page, `${name}@example.com`);
  await enterPassword(page, SAMPLE.password);
  return page;
}

async function finishFromSaving(page: Page): Promise<void> {
  await button(page, 'Start Saving').waitFor();
  await button(page, 'Skip').last().click();
  await leaveStep(page, 'How often will you check in');
  await leaveStep(page, 'Love the commitment!', "Let's Go!");
  await waitForHome(page);
}

async function finishFromInvite(page: Page): Promise<void> {
  await see(page, INVITE);
  await page.getByText('Maybe later').click();
  await leaveStep(page, SAVING, 'Skip');
  await finishFromSaving(page);
}

test('a new user goes the whole way, and the service keeps what they answered', async (t) => {
  const user = 'whole@example.com';
  const page = await signUpToLinking(t, user);
  await button(page, 'Connect to Northline Credit Union').click();
  await signInToBank(page);
  await control({
    user,
    operation: 'OnboardingLinkAccountsContinue',
    code: 'INTERNAL_SERVER_ERROR',
  });
  await button(page, 'Continue').click();
  await see(page, 'Something went wrong. Please try again.');
  await button(page, 'Continue').click();
  await see(page, /^4\s*Active Subscriptions/);
  await button(page, 'Continue').click();

  await leaveStep(page, INVITE, 'Share my account');
  await see(page, 'First name is required');
  await field(page, "Partner's First Name").fill('Ben');
  await field(page, "Partner's Email").fill(user);
  await button(page, 'Share my account').click();
  await button(page, 'OK').click();
  await field(page, "Partner's Email").fill('ben@example.com');
  await button(page, 'Share my account').click();

  await leaveStep(page, SAVING, 'Review subscriptions');
  // 12 × $17.99 + 12 × $11.99 + $119.88 + 52 × $14
  await leaveStep(page, 'We detected 4 subscriptions costing you a total of $1,208 a year.');
  await leaveStep(page, 'Your Subscription breakdown');
  await finishFromSaving(page);

  assert.deepEqual(await app.service('POST', '/test/onboarding/answers', { user }), {
    signup: { intent: ['track'], goals: [{ goalId: 'goal_debt', isPrimary: false }] },
    attributes: {
      satisfiedWithSavings: false,
      savingsObstacle: 'bills',
      isRenter: false,
      isHomeOwner: false,
      isMarried: true,
      hasKids: false,
      isCarOwner: false,
      hasStudentLoans: false,
      hasDebt: false,
    },
    survey: { channel: 'radio', campaign: 'radio-lakeshore-fm' },
  });
  assert.equal((await app.service<unknown[]>('GET', '/test/mail?to=ben@example.com')).length, 1);
  await page.reload();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByTestId('transaction_row').first().waitFor();
});

test('who breaks off goes on at the next open step', async (t) => {
  const page = await signUpToLinking(t, 'paused@example.com');
  await page.reload();
  await button(page, SEARCH).click();
  await linkBank(page, 'Northline Credit Union');
  await button(page, 'Continue').waitFor();
  await page.reload();
  await finishFromInvite(page);
});

test('a card alone leads nowhere, and a second bank ends the low balance', async (t) => {
  const page = await signUpToLinking(t, 'low@example.com');
  await button(page, SEARCH).click();
  await linkBank(page, 'Copperline Card');
  await see(page, 'Link a checking account to proceed');
  assert.equal(await button(page, 'Continue').count(), 0);
  await button(page, SEARCH).click();
  await linkBank(page, 'Bluefield Federal');
  await button(page, 'Continue').click();
  await leaveStep(page, '$32.15', 'Add another account');
  await linkBank(page, 'Northline Credit Union');
  await see(page, 'Looks like we can help');
});

test('without their bank a user gets home by the offers', async (t) => {
  const page = await signUpToLinking(t, 'bankless@example.com');
  await button(page, SEARCH).click();
  await page.getByPlaceholder('Search all institutions').fill('Qqqq');
  await button(page, /^(I don't see my institution|Not seeing your institution\?)$/).click();
  await page.getByText('No other accounts? Continue').click();
  await leaveStep(page, 'Check out these money-saving options');
  await leaveStep(page, 'Most people have...');
  await finishFromInvite(page);
});

for (const [layout, opener] of [
  ['types', 'Link accounts'],
  ['shortcut', 'Search for accounts'],
  ['image', 'Link account'],
  ['off', /^Checking/],
] as const) {
  test(`the layout "${layout}" links a bank`, async (t) => {
    const user = `${layout}@example.com`;
    await control({ user, ...variant('lower-friction-fla', layout) });
    const page = await signUpToLinking(t, user);
    await button(page, opener).click();
    await linkBank(page, 'Northline Credit Union');
    await button(page, 'Continue').click();
    await see(page, 'Looks like we can help');
  });
}

test('a returning user agrees, relinks and adds a checking account', async (t) => {
  const page = await signInAs(t, 'returning');
  await control({ operation: 'ActivateProduct', status: 500, times: 1 });
  await leaveStep(page, 'and opt-in to Velmor Money sharing your data', 'Agree and Continue');
  await button(page, 'OK').click();
  await button(page, 'Agree and Continue').click();
  await leaveStep(page, 'Welcome Back, Renata!');
  await page.getByText('Not Now').click();
  await leaveStep(page, SURVEY, 'Skip');
  await button(page, /Copperline Card/).click();
  await signInToBank(page);
  await leaveStep(page, /^Link your accounts for the best/, 'Link another account');
  await linkBank(page, 'Northline Credit Union');
  await button(page, 'Continue').click();
  await finishFromInvite(page);
});

test('the walkthrough leads to the dashboard', async (t) => {
  const page = await signInAs(t, 'tour');
  await leaveStep(page, 'Welcome Back, Tobias!');
  await page.getByText('Not Now').click();
  await leaveStep(page, SURVEY, 'Skip');
  await button(page, 'Connect to Northline Credit Union').click();
  await signInToBank(page);
  await button(page, 'Continue').click();
  for (const words of ["Here's an example", 'At the top', 'Accounts let you', 'lives here']) {
    await leaveStep(page, words);
  }
  await button(page, 'Go to my dashboard').click();
  await waitForHome(page);
  await see(page, 'Cost Cutting');
});

test('a user of the former app is asked to relink once', async (t) => {
  const page = await signInAs(t, 'former');
  await button(page, 'Not now').click();
  await leaveStep(page, 'Take Control of Your Finances', 'Relink Account(s)');
  await button(page, 'Relink Account').click();
  await signInToBank(page);
  await page.getByText('Unlinked Accounts').waitFor({ state: 'detached' });
  await button(page, 'Continue').click();
  await waitForHome(page);
  await page.reload();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByTestId('transaction_row').first().waitFor();
});
