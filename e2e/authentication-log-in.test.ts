/*
 * Drives the sign-in screens in a browser against one app instance that all tests here share: the
 * reasons why a login fails, the offers to stay logged in, and a hosted sign-in that another site
 * tries to complete. A test first prepares the service through its /test routes, by adding users
 * or by registering canned answers, and then acts on a page of its own from takePhone. Because the
 * service is shared, canned answers are limited to one user or one device.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { waitForHome } from './support/home.ts';
import { lastMail } from './support/service.ts';
import {
  button,
  deviceOf,
  enterEmail,
  enterPassword,
  field,
  hostedPage,
  takePhone,
} from './support/signIn.ts';
import { postFromOtherSite } from './support/postFromOtherSite.ts';

const app = await startApp({ after });

/**
 * The spread comes last, so a caller can replace the default name or password as well as add
 * fields.
 */
const addUser = (email: string, more: object = {}) =>
  app.service('POST', '/test/users', {
    email,
    name: 'Jo March',
    password: 'little-women',
    ...more,
  });

/**
 * Adds a user who has a Velmor account, but no password for this app. Such a user can sign in only
 * on the hosted page.
 */
async function addFamilyUser(email: string, times = 1): Promise<void> {
  await addUser(email);
  // Overrides what /login-email says about this email. The times value has to cover each time that
  // a test submits the email.
  await app.service('POST', '/test/controls', {
    path: '/login-email',
    user: email,
    times,
    status: 200,
    body: { status: 'velmor-account' },
  });
}

/**
 * The common part of the two failing answers in REFUSALS. It names the sample user, so logins with
 * other emails are not affected.
 */
const DOWN = { path: '/login', user: SAMPLE.email };

/** The sign-in page's error texts, each with the email and the failure that lead to it. */
const REFUSALS: [says: string, email: string, control?: object][] = [
  ['Too many attempts. Please wait a few minutes and try again.', 'guessed@example.com'],
  ['Invalid email or password', SAMPLE.email],
  ['Invalid email or password', 'nobody@example.com'],
  ['Unexpected error. Please try again later', SAMPLE.email, { ...DOWN, status: 500 }],
  ['Request failed. Please check your internet connection', SAMPLE.email, { ...DOWN, drop: true }],
];

test('the sign-in page explains each reason why a login can fail', async (t) => {
  // Ten wrong guesses use up the attempts for this email before the page tries it. So the first
  // row of REFUSALS meets the limit and not the message about a wrong password.
  for (let count = 0; count < 10; count += 1) {
    const guess = { email: 'guessed@example.com', password: 'wrong' };
    await assert.rejects(app.service('POST', '/client-api/login', guess));
  }
  const page = await takePhone(app, t);
  const enter = async (email: string) => {
    await field(page, 'Email Address').fill(email);
    await button(page, 'Continue').click();
  };
  await button(page, 'Have an account? Log in').click();
  for (const [says, email, control] of REFUSALS) {
    // Registered right before its own attempt, because an earlier row uses the same email and
    // needs the service's real answer.
    if (control) await app.service('POST', '/test/controls', control);
    await enter(email);
    await enterPassword(page, 'not-this-one');
    await page.getByText(says).waitFor();
    // The typed password has to stay in the field after the failure. The check is repeated through
    // eventually, because inputValue reads the field once and does not wait for a certain value.
    await eventually(async () =>
      assert.equal(await page.getByLabel('Password', { exact: true }).inputValue(), 'not-this-one'),
    );

    // Leaves the password step and returns to it with the same email, to show that the old error
    // is gone. The wait for the heading must come before the count, which reads the page at once
    // and would also be zero on a step that has not opened yet.
    await button(page, 'Go Back').click();
    await button(page, 'Continue').click();
    await page.getByText('Enter your password').waitFor();
    assert.equal(await page.getByText(says).count(), 0);
    await button(page, 'Go Back').click();
  }

  await enter('not an address');
  await page.getByText('Email is invalid').waitFor();
  const email = 'forgetful@example.com';
  await addUser(email);
  // Without a network, the email step itself fails. Once the network is back, Continue sends the
  // address that is still in the field.
  await page.context().setOffline(true);
  await enter(email);
  await page.getByText('Request failed. Please check your internet connection').waitFor();
  await page.context().setOffline(false);
  await button(page, 'Continue').click();

  await button(page, 'Forgot password?').click();
  await button(page, 'Reset Password').click();
  await page.getByText('Password reset instructions sent').waitFor();
  await button(page, 'OK').click();

  const mail = await lastMail(app, email);
  // The link opens in a second page of the same browser context. The first page stays on its
  // password step and can take the new password below.
  const link = await page.context().newPage();
  await link.goto(mail.link);
  await link.getByLabel('New Password').fill('jo-writes-again');
  await link.getByRole('button').click();
  await link.getByText('Your password has been changed').waitFor();

  await enterPassword(page, 'jo-writes-again');
  await waitForHome(page);
  // The reload shows that the sign-in is stored and does not live only in the page's memory.
  await page.reload();
  await waitForHome(page);
});

// The offers are pressed in the listed order, and the home screen must follow the last one. A case
// with a single offer therefore fails if another offer keeps the home screen from opening.
for (const { what, biometrics, offers } of [
  {
    what: 'Both offers are declined',
    biometrics: true,
    offers: ['Maybe later', 'No thanks'],
  },
  {
    what: 'After the first offer is accepted, there is no second one',
    biometrics: true,
    offers: ['Use Fingerprint'],
  },
  {
    what: 'A device without a screen lock gets only one offer',
    biometrics: false,
    offers: ['Stay logged in'],
  },
]) {
  test(`after the offers to stay logged in, the home screen opens. Case: ${what}`, async (t) => {
    // The cases share one service, so each needs its own user: hosted-2-true, hosted-1-true and
    // hosted-1-false.
    const email = `hosted-${offers.length}-${biometrics}@example.com`;
    await addFamilyUser(email);
    const page = await takePhone(app, t);
    if (biometrics) {
      // The value lives on the window of the loaded page. A reload before the offers appear would
      // lose it.
      await page.evaluate(() => {
        Object.assign(window, {
          testDevice: { biometrics: { level: 'biometricStrong', types: ['fingerprint'] } },
        });
      });
    }
    await enterEmail(page, email);
    const hosted = hostedPage(page);
    // A wrong password must leave the form usable, so that the right one works in the same place.
    await hosted.getByLabel('Password').fill('wrong');
    await hosted.getByRole('button', { name: 'Log in' }).click();
    await hosted.getByText('Invalid email or password').waitFor();
    await hosted.getByLabel('Password').fill('little-women');
    await hosted.getByRole('button', { name: 'Log in' }).click();
    for (const offer of offers) await button(page, offer).click();
    await waitForHome(page);
  });
}

test('another website cannot complete a user’s sign-in', async (t) => {
  const email = 'refused@example.com';
  // The email is submitted three times: once by enterEmail, and once in each of the two rounds
  // below through Continue.
  await addFamilyUser(email, 3);
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  const hosted = hostedPage(page);
  // The list from page.frames() holds only the frames that exist at that moment. Waiting for a
  // field inside the hosted page ensures that its frame can be found below.
  await hosted.getByLabel('Password').waitFor();
  const frame = page.frames().find((entry) => entry.url().includes('/sso/'))!;
  const url = `${app.url}/sso/callback?code=planted`;
  const address = () => page.locator('iframe').getAttribute('src');
  const before = await address();
  await postFromOtherSite(page, frame, { type: 'velmor-page', url, height: 1 });
  // The other site's message must not complete the sign-in, which would change the frame's address.
  assert.equal(await address(), before);
  await button(page, 'Cancel').click();

  const device = await deviceOf(page);
  // With as const, each row is a tuple, so status keeps its number type and the other entries stay
  // strings.
  for (const [status, says, next, leadsTo] of [
    [500, 'We ran into an issue', 'Try Again', 'Good to see'],
    [
      404,
      'We couldn’t find a Velmor Money account linked to that email address.',
      'Create An Account',
      'How can we help?',
    ],
  ] as const) {
    // Refuses every request, because the app retries before it gives up.
    const refusal = { path: '/start-sso-session', device, status, times: 'always' };
    await app.service('POST', '/test/controls', refusal);
    await button(page, 'Continue').click();
    await hosted.getByLabel('Password').fill('little-women');
    await hosted.getByRole('button', { name: 'Log in' }).click();
    await page.getByText(says).waitFor();
    await button(page, next).click();
    await page.getByText(says).waitFor({ state: 'hidden' });
    await page.getByText(leadsTo).waitFor();
    // The refusal has no end of its own. Without this deletion, the 500 of the first round could
    // still answer in the second, which expects the 404.
    await app.service('DELETE', `/test?device=${device}`);
  }
});
