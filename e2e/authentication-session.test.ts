import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE, startApp } from './support/app.ts';
import {
  button,
  deviceOf,
  enterEmail,
  hostedPage,
  signIn,
  takePhone,
  waitForHome,
} from './support/signIn.ts';

const app = await startApp({ after });

interface Received {
  path: string;
  operation: string | null;
  headers: Record<string, string>;
  variables: Record<string, string>;
  user: string | null;
}

const requestsOf = async (page: Page): Promise<Received[]> =>
  app.service('GET', `/test/requests?device=${await deviceOf(page)}`);

type Answer = 'accept' | 'reject' | 'cancel';

const answerUnlock = (page: Page, answer: Answer) =>
  page.evaluate((given) => {
    const biometrics = { level: 'biometricStrong', types: ['fingerprint'], answer: given };
    Object.assign(window, { testDevice: { biometrics } });
  }, answer);

async function logOut(page: Page): Promise<void> {
  const later = button(page, 'Not now');
  await later.or(page.getByRole('tablist')).first().waitFor();
  if (await later.isVisible()) await later.click();
  // The drawer slides in from beside the screen, where a real click can't reach.
  await button(page, 'Log Out').first().dispatchEvent('click');
  await page.getByText('Are you sure you want to log out?').waitFor();
  await button(page, 'Log Out').last().click();
  await button(page, 'Create account').waitFor();
}

for (const answer of ['reject', 'cancel'] as const) {
  test(`the lock stays shut after a "${answer}", and opens to its user`, async (t) => {
    const page = await takePhone(app, t);
    await answerUnlock(page, 'accept');
    await signIn(page);
    await page.addInitScript((given) => {
      const biometrics = { level: 'biometricStrong', types: ['fingerprint'], answer: given };
      Object.assign(window, { testDevice: { biometrics } });
    }, answer);
    await page.reload();
    await button(page, 'Continue with Fingerprint').waitFor();
    assert.equal(await page.getByRole('tablist').count(), 0, 'nothing shows through the lock');

    await button(page, 'Continue with Fingerprint').click();
    await button(page, 'Continue with Fingerprint').waitFor();
    await answerUnlock(page, 'accept');
    await button(page, 'Continue with Fingerprint').click();
    await button(page, 'Continue with Fingerprint').waitFor({ state: 'hidden' });
    await waitForHome(page);
  });
}

/** Signed in on the hosted page, with a token that has run out by the time the app opens. */
async function signInWithShortToken(page: Page): Promise<string | null> {
  const device = await deviceOf(page);
  await app.service('POST', '/test/controls', { user: SAMPLE.email, tokenLifetimeSeconds: 4 });
  await app.service('POST', '/test/controls', {
    path: '/login-email',
    device,
    status: 200,
    body: { status: 'velmor-account' },
  });
  await enterEmail(page, SAMPLE.email);
  await hostedPage(page).getByLabel('Password').fill(SAMPLE.password);
  await hostedPage(page).getByRole('button', { name: 'Log in' }).click();
  await button(page, 'Stay logged in').waitFor();
  await page.waitForTimeout(4000);
  await app.service('DELETE', `/test?user=${SAMPLE.email}`);
  return device;
}

const refreshes = (requests: Received[]) =>
  requests.filter(({ path, variables }) => path === '/sso/token' && variables['refresh_token']);

test('many requests wait for one refresh of the token', async (t) => {
  const page = await takePhone(app, t);
  await signInWithShortToken(page);
  await button(page, 'Stay logged in').click();
  await waitForHome(page);
  await page.waitForTimeout(1500);
  const requests = await app.service<Received[]>('GET', '/test/requests');
  assert.equal(refreshes(requests).length, 1);
  const mine = await requestsOf(page);
  const tokens = mine.flatMap(({ headers }) => headers['authorization'] ?? []);
  assert.ok(tokens.length >= 10, `${tokens.length} requests`);
  assert.equal(new Set(tokens.slice(-10)).size, 1);
});

test('a refused refresh signs out, once', async (t) => {
  const page = await takePhone(app, t);
  const device = await signInWithShortToken(page);
  await app.service('DELETE', '/test');
  await app.service('POST', '/test/controls', {
    path: '/sso/token',
    times: 'always',
    status: 400,
    body: { error: 'invalid_grant' },
  });
  t.after(() => app.service('DELETE', '/test'));
  await button(page, 'Stay logged in').click();
  await button(page, 'Create account').waitFor();
  await page.waitForTimeout(2000);
  await button(page, 'Create account').waitFor();
  const requests = await app.service<Received[]>('GET', '/test/requests');
  assert.equal(refreshes(requests).length, 1);
  assert.ok(device);
});

test('a logout leaves nothing of the user, and no request carries the old session', async (t) => {
  const page = await takePhone(app, t);
  await signIn(page);
  const session = (await requestsOf(page)).at(-1)!.headers['x-carvolin-session'];
  assert.match(session!, /redacted/);
  await logOut(page);
  await page.waitForTimeout(1000);
  await app.service('DELETE', '/test');

  const kept = await page.evaluate(async () => {
    const databases = await indexedDB.databases();
    const caches = await window.caches.keys();
    const stores = { ...localStorage, ...sessionStorage };
    return JSON.stringify({ stores, databases, caches, cookies: document.cookie });
  });
  for (const trace of [SAMPLE.email, 'user_sam', 'Samira']) {
    assert.ok(!kept.includes(trace), `"${trace}" is still stored`);
  }
  await button(page, 'Have an account? Log in').click();
  await page.reload();
  await button(page, 'Create account').waitFor();
  for (const { headers, user } of await requestsOf(page)) {
    assert.notEqual(headers['x-carvolin-session'], session);
    assert.equal(headers['authorization'], undefined);
    assert.equal(user, null);
  }
});

test('of two users one after the other, the second never sees the first', async (t) => {
  const page = await takePhone(app, t);
  await signIn(page);
  await logOut(page);
  await page.evaluate(() => {
    const seen: string[] = [];
    Object.assign(window, { seen });
    const look = () => {
      if (/Samira|Okafor|sam@example/.test(document.body.textContent)) seen.push('the first user');
      requestAnimationFrame(look);
    };
    look();
  });
  await signIn(page, { email: 'new@example.com', password: SAMPLE.password });
  await page.waitForTimeout(1500);
  assert.deepEqual(await page.evaluate(() => (window as never as { seen: string[] }).seen), []);
  const users = (await requestsOf(page)).map(({ user }) => user);
  assert.equal(users.at(-1), 'user_new');
});
