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
  signIn,
  takePhone,
} from './support/signIn.ts';
import { speakAsStranger } from './support/speakAsStranger.ts';

const app = await startApp({ after });

const addUser = (email: string, more: object = {}) =>
  app.service('POST', '/test/users', {
    email,
    name: 'Jo March',
    password: 'little-women',
    ...more,
  });

/** Without a password of its own, such an account has only the family's page. */
async function addFamilyUser(email: string): Promise<void> {
  await addUser(email);
  await app.service('POST', '/test/controls', {
    path: '/login-email',
    user: email,
    status: 200,
    body: { status: 'velmor-account' },
  });
}

test('a password signs in, and a reload stays signed in', async (t) => {
  const page = await takePhone(app, t);
  await signIn(page);
  await page.reload();
  await waitForHome(page);
});

const DOWN = { path: '/login', user: SAMPLE.email };

test('too many wrong passwords are told as that', async (t) => {
  const email = 'guessed@example.com';
  for (let count = 0; count < 10; count += 1) {
    await assert.rejects(app.service('POST', '/client-api/login', { email, password: 'wrong' }));
  }
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  await enterPassword(page, 'wrong');
  await page.getByText('Too many attempts. Please wait a few minutes and try again.').waitFor();
});

for (const { what, email = SAMPLE.email, control, says } of [
  { what: 'a wrong password', says: 'Invalid email or password' },
  {
    what: 'an e-mail that nobody has',
    email: 'nobody@example.com',
    says: 'Invalid email or password',
  },
  {
    what: 'a service that fails',
    control: { ...DOWN, status: 500 },
    says: 'Unexpected error. Please try again later',
  },
  {
    what: 'a lost connection',
    control: { ...DOWN, drop: true },
    says: 'Request failed. Please check your internet connection',
  },
]) {
  test(`${what} is told in the page, which lets the user try again`, async (t) => {
    const page = await takePhone(app, t);
    if (control) await app.service('POST', '/test/controls', control);
    await enterEmail(page, email);
    await enterPassword(page, 'not-this-one');
    await page.getByText(says).waitFor();
    await eventually(async () =>
      assert.equal(await page.getByLabel('Password', { exact: true }).inputValue(), 'not-this-one'),
    );

    await button(page, 'Go Back').click();
    await button(page, 'Continue').click();
    await page.getByText('Enter your password').waitFor();
    assert.equal(await page.getByText(says).count(), 0);
  });
}

test('no connection is told beside the e-mail already', async (t) => {
  const page = await takePhone(app, t);
  await button(page, 'Have an account? Log in').click();
  await field(page, 'Email Address').fill('not an address');
  await button(page, 'Continue').click();
  await page.getByText('Email is invalid').waitFor();
  await field(page, 'Email Address').fill(SAMPLE.email);
  await page.context().setOffline(true);
  await button(page, 'Continue').click();
  await page.getByText('Request failed. Please check your internet connection').waitFor();
  await page.context().setOffline(false);
  await button(page, 'Continue').click();
  await enterPassword(page, SAMPLE.password);
  await waitForHome(page);
});

test('a forgotten password is replaced through the e-mail', async (t) => {
  const email = 'forgetful@example.com';
  await addUser(email);
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  await button(page, 'Forgot password?').click();
  await button(page, 'Reset Password').click();
  await page.getByText('Password reset instructions sent').waitFor();
  await button(page, 'OK').click();

  const mail = await lastMail(app, email);
  const link = await page.context().newPage();
  await link.goto(mail.link);
  await link.getByLabel('New Password').fill('jo-writes-again');
  await link.getByRole('button').click();
  await link.getByText('Your password is changed').waitFor();

  await enterPassword(page, 'jo-writes-again');
  await waitForHome(page);
});

for (const { what, biometrics, offers } of [
  {
    what: 'Both offers are declined',
    biometrics: true,
    offers: ['Maybe later', 'No thanks'],
  },
  {
    what: 'The first offer is taken, and no second one made',
    biometrics: true,
    offers: ['Use Fingerprint'],
  },
  {
    what: 'A device without an unlock has one offer',
    biometrics: false,
    offers: ['Stay logged in'],
  },
]) {
  test(`the hosted page signs in. ${what}`, async (t) => {
    const email = `hosted-${offers.length}-${biometrics}@example.com`;
    await addFamilyUser(email);
    const page = await takePhone(app, t);
    if (biometrics) {
      await page.evaluate(() => {
        Object.assign(window, {
          testDevice: { biometrics: { level: 'biometricStrong', types: ['fingerprint'] } },
        });
      });
    }
    await enterEmail(page, email);
    const hosted = hostedPage(page);
    await hosted.getByLabel('Password').fill('wrong');
    await hosted.getByRole('button', { name: 'Log in' }).click();
    await hosted.getByText('Invalid email or password').waitFor();
    await hosted.getByLabel('Password').fill('little-women');
    await hosted.getByRole('button', { name: 'Log in' }).click();
    for (const offer of offers) await button(page, offer).click();
    await waitForHome(page);
  });
}

for (const { status, says, next, leadsTo } of [
  {
    status: 404,
    says: 'We couldn’t find a Velmor Money account linked to that email address.',
    next: 'Create An Account',
    leadsTo: 'How can we help?',
  },
  { status: 500, says: 'We ran into an issue', next: 'Try Again', leadsTo: 'Good to see' },
]) {
  test(`a sign-on that the app refuses with ${status} leads on`, async (t) => {
    const email = `refused-${status}@example.com`;
    await addFamilyUser(email);
    const page = await takePhone(app, t);
    await enterEmail(page, email);
    const device = await deviceOf(page);
    // The app asks again before it gives up.
    const refusal = { path: '/start-sso-session', device, status, times: 'always' };
    await app.service('POST', '/test/controls', refusal);
    const hosted = hostedPage(page);
    await hosted.getByLabel('Password').fill('little-women');
    await hosted.getByRole('button', { name: 'Log in' }).click();
    await page.getByText(says).waitFor();
    await button(page, next).click();
    await page.getByText(says).waitFor({ state: 'hidden' });
    await page.getByText(leadsTo).waitFor();
  });
}

test('another site in the hosted page’s frame can’t end the sign-in', async (t) => {
  const email = 'framed@example.com';
  await addFamilyUser(email);
  const page = await takePhone(app, t);
  await enterEmail(page, email);
  await hostedPage(page).getByLabel('Password').waitFor();
  const frame = page.frames().find((entry) => entry.url().includes('/sso/'))!;
  const url = `${app.url}/sso/callback?code=planted`;
  const address = () => page.locator('iframe').getAttribute('src');
  const before = await address();
  await speakAsStranger(page, frame, { type: 'velmor-page', url, height: 1 });
  // An attempt that has ended leaves an empty frame, or that of a new attempt.
  assert.equal(await address(), before);
});
