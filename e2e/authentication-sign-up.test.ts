import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import { inFront } from './support/hands.ts';
import { waitForHome } from './support/home.ts';
import {
  answerQuestions,
  leaveStep,
  NO_INTERSTITIALS,
  openWelcome,
  tellGoals,
} from './support/onboarding.ts';
import { lastMail } from './support/service.ts';
import { button, deviceOf, enterEmail, field, hostedPage, takePhone } from './support/signIn.ts';

const app = await startApp({ after });

// The onboarding's own flows watch these.
await app.service('POST', '/test/controls', NO_INTERSTITIALS);

const PASSWORD = 'a-long-password';

const readCode = async (email: string): Promise<string> => (await lastMail(app, email)).code;

/** A new user has no home yet to wait for: the service tells whose requests these are. */
async function assertSignedIn(page: Page): Promise<void> {
  const requests = await app.service<{ user: string | null }[]>(
    'GET',
    `/test/requests?device=${await deviceOf(page)}`,
  );
  assert.ok(requests.at(-1)?.user, 'the new user is signed in');
}

/** With the blanks that a mail may have in it. */
const asCopied = (code: string) => ` ${code.slice(0, 3)} ${code.slice(3)}`;

/** On the hosted pages; the code is in the mail once they ask for it. */
async function enterCode(page: Page, email: string, change = asCopied) {
  const hosted = hostedPage(page);
  await hosted.getByLabel('Code').waitFor();
  await hosted.getByLabel('Code').fill(change(await readCode(email)));
  await hosted.getByRole('button', { name: 'Continue' }).click();
}

async function choosePassword(page: Page) {
  const hosted = hostedPage(page);
  await hosted.getByLabel('Password').fill(PASSWORD);
  await hosted.getByRole('button', { name: 'Continue' }).click();
}

const anotherCode = (code: string) => (code === '123456' ? '654321' : '123456');

/** Through the questions to the e-mail page, and on from there. */
async function askForAccount(page: Page, email: string): Promise<void> {
  await answerQuestions(page);
  await enterAccount(page, email);
}

async function enterAccount(page: Page, email: string): Promise<void> {
  await field(page, 'First Name').fill('Ann');
  await field(page, 'Last Name').fill('O’Neil');
  await button(page, 'Continue').click();
  await field(page, 'Email Address').fill(email);
  await page.getByRole('checkbox', { name: /^I agree to the Velmor Money Terms/ }).click();
  await button(page, 'Continue').click();
}

/** From the log-in, to which an e-mail that is taken leads, back to the form. */
async function leaveLogIn(page: Page): Promise<void> {
  await page.getByText('Good to see').waitFor();
  await button(page, 'Continue').click();
  await page.getByText('Enter your password').waitFor();
  await button(page, 'Go Back').click();
  await button(page, 'Create account').click();
  await leaveStep(page, 'How can we help?');
  await tellGoals(page);
}

test('an e-mail that is taken leads to the log-in, a new one signs up with a code', async (t) => {
  const email = 'ann@example.com';
  const page = await takePhone(app, t, { isRemote: true });
  const refusal = hostedPage(page).getByText('The code you entered is not valid');
  await askForAccount(page, SAMPLE.email);
  await page.getByText('A user with this email already exists').waitFor();
  await button(page, 'Tap here to log in instead').click();
  await leaveLogIn(page);
  await enterAccount(page, email);
  await app.service('POST', '/test/controls', { user: email, codeLifetimeSeconds: 0 });
  await choosePassword(page);
  await enterCode(page, email);
  await refusal.waitFor();

  await app.service('DELETE', `/test?user=${email}`);
  await hostedPage(page).getByText('Start again').click();
  await choosePassword(page);
  await enterCode(page, email, anotherCode);
  await refusal.waitFor();
  await enterCode(page, email);

  await button(page, 'Stay logged in').click();
  await page.getByText('Stay logged in').first().waitFor({ state: 'detached' });
  await assertSignedIn(page);
});

async function submitSingleForm(page: Page, email: string, confirmed = email, password = PASSWORD) {
  await field(page, 'Email Address').fill(email);
  await field(page, 'Confirm Email Address').fill(confirmed);
  await inFront(page.getByLabel('Password', { exact: true })).fill(password);
  await button(page, 'Create Account').click();
}

test('in a build without the family account, one form says what it does not take, and signs up', async (t) => {
  const page = await openWelcome(app, t);
  await answerQuestions(page);
  await field(page, 'Full Name').fill('Ann Single');
  await submitSingleForm(page, 'single@example.com', 'singel@example.com', 'short');
  await page.getByText('Email addresses do not match').waitFor();
  await page.getByText('Password must have at least 6 characters').waitFor();

  await submitSingleForm(page, SAMPLE.email);
  await page.getByText('You already have an account').waitFor();
  await button(page, 'Log in').click();
  await leaveLogIn(page);
  await field(page, 'Full Name').fill('Ann Single');
  await submitSingleForm(page, 'single@example.com');
  await page.getByText('Get Started').first().waitFor({ state: 'detached' });
  await assertSignedIn(page);
});

async function logInOnHostedPage(page: Page): Promise<void> {
  await hostedPage(page).getByLabel('Password').fill(PASSWORD);
  await hostedPage(page).getByRole('button', { name: 'Log in' }).click();
}

/** A family account that no app account belongs to. */
async function addFamilyAccount(page: Page, email: string): Promise<void> {
  await askForAccount(page, email);
  await choosePassword(page);
  const device = await deviceOf(page);
  await app.service('POST', '/test/controls', {
    path: '/create-app-account',
    device,
    status: 500,
    body: { status: 'error', message: 'Down' },
  });
  await enterCode(page, email);
  await page.getByText('We were unable to create an account').waitFor();
}

test('who has a family account agrees to the terms, also after a first attempt failed', async (t) => {
  const email = 'family@example.com';
  const page = await takePhone(app, t);
  await addFamilyAccount(page, email);
  // Their e-mail leads to the login that was made, and that one to an account.
  await enterEmail(page, email);
  await logInOnHostedPage(page);
  await button(page, 'Create An Account').click();
  await leaveStep(page, 'How can we help?');
  await tellGoals(page);
  await enterAccount(page, email);
  await page.getByText('It looks like you already have a Velmor account.').waitFor();
  await button(page, 'Continue to log in').click();
  await logInOnHostedPage(page);
  await page.getByText('Terms & Policies').waitFor();
  await button(page, 'I Agree').click();
  await button(page, 'No thanks').click();
  await page.getByText('Terms & Policies').waitFor({ state: 'detached' });
});

test('an account is joined to its family account with a code', async (t) => {
  const email = 'separate@example.com';
  const user = { email, name: 'Sep Arate', password: PASSWORD, velmorAccount: 'separate' };
  await app.service('POST', '/test/users', user);
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  await page.getByText('A single account for all Velmor products!').waitFor();
  await button(page, 'Continue').click();
  await logInOnHostedPage(page);

  const codeField = field(page, '6-digit code');
  await codeField.waitFor();
  const code = await readCode(email);
  await codeField.fill(anotherCode(code));
  await button(page, 'Verify my account').click();
  await page.getByText('The code you entered is not valid').waitFor();
  await codeField.fill(code);
  await button(page, 'Verify my account').click();
  await button(page, 'No thanks').click();
  await waitForHome(page);
});

test('an account without a family account gets one', async (t) => {
  const email = 'alone@example.com';
  await app.service('POST', '/test/users', { email, name: 'Al One', velmorAccount: 'none' });
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  await page.getByText('Welcome to Velmor!').waitFor();
  await button(page, 'Continue').click();
  await field(page, '6-digit code').waitFor();
  await field(page, '6-digit code').fill(await readCode(email));
  await button(page, 'Continue').click();
  await page.getByText('We’ll create it for Al One.').waitFor();
  await button(page, 'Continue').click();

  await choosePassword(page);
  await enterCode(page, email);
  await button(page, 'No thanks').click();
  await waitForHome(page);
});
