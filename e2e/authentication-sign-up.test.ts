/*
 * Takes users through the ways to get an account: the form followed by the hosted page, a single
 * form, a sign-up resumed after it failed halfway, and a login for this app that is linked to a
 * Velmor account or gains one. The helpers are the steps of that path, and each leaves the page
 * where the next can start: questions, account form, password, mailed code. Codes are looked up by
 * email address, so each test works towards an account under an address of its own.
 */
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

// Skips the introductions after a sign-up, because the onboarding has tests of its own.
await app.service('POST', '/test/controls', NO_INTERSTITIALS);

/**
 * Serves new accounts as well as the user that a test adds through the service, so
 * logInOnHostedPage fits both.
 */
const PASSWORD = 'a-long-password';

const readCode = async (email: string): Promise<string> => (await lastMail(app, email)).code;

/**
 * Checks the sign-in in the service's list of requests, because a new user does not reach the home
 * screen yet.
 */
async function assertSignedIn(page: Page): Promise<void> {
  const requests = await app.service<{ user: string | null }[]>(
    'GET',
    `/test/requests?device=${await deviceOf(page)}`,
  );
  // Only the last request counts, because earlier ones were sent before the sign-in. If the list
  // is empty, at(-1) gives undefined and the assertion fails.
  assert.ok(requests.at(-1)?.user, 'the new user is signed in');
}

/** Returns the code with the blanks that a copied code may contain. */
const asCopied = (code: string) => ` ${code.slice(0, 3)} ${code.slice(3)}`;

/**
 * Enters the mailed code on the hosted page. Waits for the code's field first, because the service
 * sends the mail just before the field appears.
 */
async function enterCode(page: Page, email: string, change = asCopied) {
  const hosted = hostedPage(page);
  await hosted.getByLabel('Code').waitFor();
  // By default, 123456 is entered as a blank, 123, a blank and 456, which the hosted page must
  // accept. A caller can pass anotherCode to enter a wrong code.
  await hosted.getByLabel('Code').fill(change(await readCode(email)));
  await hosted.getByRole('button', { name: 'Continue' }).click();
}

/**
 * Must run before enterCode, because the field for the code follows the choice of a password.
 */
async function choosePassword(page: Page) {
  const hosted = hostedPage(page);
  await hosted.getByLabel('Password').fill(PASSWORD);
  await hosted.getByRole('button', { name: 'Continue' }).click();
}

/**
 * Gives a code of six digits that is sure to be wrong: 123456, or 654321 if the right code happens
 * to be 123456.
 */
const anotherCode = (code: string) => (code === '123456' ? '654321' : '123456');

/** Answers the questions before the sign-up, and fills in the form for the account. */
async function askForAccount(page: Page, email: string): Promise<void> {
  await answerQuestions(page);
  await enterAccount(page, email);
}

/**
 * Separate from the questions, because a user who returns from the login page fills in this form
 * again without answering all of them again.
 */
async function enterAccount(page: Page, email: string): Promise<void> {
  await field(page, 'First Name').fill('Ann');
  await field(page, 'Last Name').fill('O’Neil');
  await button(page, 'Continue').click();
  await field(page, 'Email Address').fill(email);
  // Matched by its beginning only, because the label continues after these words.
  await page.getByRole('checkbox', { name: /^I agree to the Velmor Money Terms/ }).click();
  await button(page, 'Continue').click();
}

/** Returns to the sign-up form from the login page, which opens if an email is already taken. */
async function leaveLogIn(page: Page): Promise<void> {
  await page.getByText('Good to see').waitFor();
  // Nothing is typed first, because the login page has taken over the email from the sign-up.
  // Reaching the password step confirms this.
  await button(page, 'Continue').click();
  await page.getByText('Enter your password').waitFor();
  await button(page, 'Go Back').click();
  await button(page, 'Create account').click();
  await leaveStep(page, 'How can we help?');
  await tellGoals(page);
}

test('a registered email leads to the login page, and a new email signs up with a mailed code', async (t) => {
  const email = 'ann@example.com';
  const page = await takePhone(app, t, { isRemote: true });
  // A locator searches anew at each use, so it can be defined before the hosted page exists.
  const refusal = hostedPage(page).getByText('The code you entered is not valid');
  await askForAccount(page, SAMPLE.email);
  await page.getByText('A user with this email already exists').waitFor();
  await button(page, 'Tap here to log in instead').click();
  await leaveLogIn(page);
  await enterAccount(page, email);
  // With a lifetime of zero, even the correct code has expired when it is entered. This must be
  // set before the password is chosen, because the code is created after that.
  await app.service('POST', '/test/controls', { user: email, codeLifetimeSeconds: 0 });
  await choosePassword(page);
  await enterCode(page, email);
  await refusal.waitFor();

  // Ends the zero lifetime before the restart, so that the next code is valid.
  await app.service('DELETE', `/test?user=${email}`);
  await hostedPage(page).getByText('Start again').click();
  await choosePassword(page);
  // A wrong code must not use up the right one, which is entered next in the same form.
  await enterCode(page, email, anotherCode);
  await refusal.waitFor();
  await enterCode(page, email);

  await button(page, 'Stay logged in').click();
  // Waits until the offer has left the page, because assertSignedIn reads the list of requests
  // once and does not wait.
  await page.getByText('Stay logged in').first().waitFor({ state: 'detached' });
  await assertSignedIn(page);
});

/**
 * Does not fill in the full name. It stays in the form after a refused attempt, but the caller
 * must enter it again after a detour to the login page.
 */
async function submitSingleForm(page: Page, email: string, confirmed = email, password = PASSWORD) {
  await field(page, 'Email Address').fill(email);
  await field(page, 'Confirm Email Address').fill(confirmed);
  await inFront(page.getByLabel('Password', { exact: true })).fill(password);
  await button(page, 'Create Account').click();
}

test('in a build without company-wide Velmor accounts, a user can sign up with a single form', async (t) => {
  const page = await openWelcome(app, t);
  await answerQuestions(page);
  await field(page, 'Full Name').fill('Ann Single');
  // Makes two mistakes at once: the confirmation has singel for single, and the password has five
  // characters where six are needed. Both messages must appear.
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

/**
 * Makes a sign-up fail halfway. The user then has a Velmor account for all products of the company,
 * but no account in this app.
 */
async function addFamilyAccount(page: Page, email: string): Promise<void> {
  await askForAccount(page, email);
  await choosePassword(page);
  const device = await deviceOf(page);
  // Registered before the code is entered, because the code is what sets off the creation of the
  // account in this app. It is limited to the device, so sign-ups on other phones still work.
  await app.service('POST', '/test/controls', {
    path: '/create-app-account',
    device,
    status: 500,
    body: { status: 'error', message: 'Down' },
  });
  await enterCode(page, email);
  await page.getByText('We were unable to create an account').waitFor();
}

test('a user whose sign-up failed halfway can log in, agree to the terms and get an account', async (t) => {
  const email = 'family@example.com';
  const page = await takePhone(app, t);
  await addFamilyAccount(page, email);
  // The failed sign-up has already created the Velmor account. So entering the email now opens the
  // login page.
  await enterEmail(page, email);
  // The password from the failed sign-up works, which shows that the Velmor account was kept.
  await logInOnHostedPage(page);
  await button(page, 'Create An Account').click();
  await leaveStep(page, 'How can we help?');
  await tellGoals(page);
  // Entering the same email again must lead to a login and not to a second Velmor account. The
  // user then agrees to the terms after that login.
  await enterAccount(page, email);
  await page.getByText('It looks like you already have a Velmor account.').waitFor();
  await button(page, 'Continue to log in').click();
  await logInOnHostedPage(page);
  await page.getByText('Terms & Policies').waitFor();
  await button(page, 'I Agree').click();
  await button(page, 'No thanks').click();
  await page.getByText('Terms & Policies').waitFor({ state: 'detached' });
});

test('a user links their login for this app to their company-wide Velmor account with a mailed code', async (t) => {
  const email = 'separate@example.com';
  // The user has a login for this app and also a Velmor account that is not linked to it yet. This
  // is the state in which the app asks for the link.
  const user = { email, name: 'Sep Arate', password: PASSWORD, velmorAccount: 'separate' };
  await app.service('POST', '/test/users', user);
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  await page.getByText('A single account for all Velmor products!').waitFor();
  await button(page, 'Continue').click();
  await logInOnHostedPage(page);

  const codeField = field(page, '6-digit code');
  await codeField.waitFor();
  // Read only once the field is shown, when the mail has been sent. The same code serves both
  // attempts, so it must stay valid after the wrong one.
  const code = await readCode(email);
  await codeField.fill(anotherCode(code));
  await button(page, 'Verify my account').click();
  await page.getByText('The code you entered is not valid').waitFor();
  await codeField.fill(code);
  await button(page, 'Verify my account').click();
  await button(page, 'No thanks').click();
  await waitForHome(page);
});

test('a user whose login works only in this app can create an account for all Velmor products', async (t) => {
  const email = 'alone@example.com';
  // Has no password here, because the user confirms the existing login with a mailed code. A
  // password is chosen only later, for the new Velmor account.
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
  // This is the second code of the test. The first confirmed the existing login, and this one
  // belongs to the new account. Because enterCode waits for the hosted page's field, it does not
  // read the first code again.
  await enterCode(page, email);
  await button(page, 'No thanks').click();
  await waitForHome(page);
});
