/*
 * Checks how long a sign-in lasts and how far it reaches: behind the lock screen, after a pause,
 * across browser tabs and after a logout. The tests steer the service through /test/controls,
 * shift the clock where hours must pass, and judge the outcome by the screen and by the requests
 * that the service recorded. The first five tests each take a phone of their own. The last three
 * share one page and need their order: the first ends logged out, the second signs in again, and
 * the third starts from that session.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { clockOffset } from '../service/testClock.ts';
import { SAMPLE, startApp } from './support/app.ts';
import { waitForHome } from './support/home.ts';
import { openTab } from './support/openTab.ts';
import { followLink, withPushes } from './support/session.ts';
import { button, deviceOf, enterEmail, hostedPage, signIn, takePhone } from './support/signIn.ts';
import { reopenApp } from './support/reopenApp.ts';

const app = await startApp({ after });

/**
 * A request as the service recorded it. Both operation and user can be null: readers filter by
 * operation where they need a named one, and a null user is what the last test expects after a
 * logout.
 */
interface Received {
  path: string;
  operation: string | null;
  headers: Record<string, string>;
  variables: Record<string, string>;
  user: string | null;
}

/**
 * Limited to the page's device, so that requests from other phones do not mix in. Callers treat
 * the last entry as the newest.
 */
const requestsOf = async (page: Page): Promise<Received[]> =>
  app.service('GET', `/test/requests?device=${await deviceOf(page)}`);

type Answer = 'accept' | 'reject' | 'cancel';

/**
 * Changes the answer in the document that is loaded now. A reload discards it, so a lock screen
 * that appears after a reload needs an init script instead.
 */
const answerUnlock = (page: Page, answer: Answer) =>
  page.evaluate((given) => {
    const biometrics = { level: 'biometricStrong', types: ['fingerprint'], answer: given };
    Object.assign(window, { testDevice: { biometrics } });
  }, answer);

async function logOut(page: Page): Promise<void> {
  await button(page, 'Settings Menu').click();
  await button(page, 'Log Out').click();
  await page.getByText('Are you sure you want to log out?').waitFor();
  // The menu's button and the button in the question have the same name. The question comes later
  // in the document, so last picks its button.
  await button(page, 'Log Out').last().click();
  await button(page, 'Create account').waitFor();
}

test('the lock screen stays after a refused fingerprint, and opens after an accepted one', async (t) => {
  const page = await takePhone(app, t);
  const unlock = button(page, 'Continue with Fingerprint');
  await answerUnlock(page, 'accept');
  await signIn(page);
  for (const answer of ['reject', 'cancel'] as const) {
    // An init script runs in each new document before the page's own scripts. So the reloaded app
    // finds the answer as soon as it starts.
    await page.addInitScript((given) => {
      const biometrics = { level: 'biometricStrong', types: ['fingerprint'], answer: given };
      Object.assign(window, { testDevice: { biometrics } });
    }, answer);
    await page.reload();
    await unlock.waitFor();
    // Without includeHidden, tabs that are rendered but hidden from assistive technology would
    // escape the count.
    const tabs = page.getByRole('tablist', { includeHidden: true });
    assert.equal(await tabs.count(), 0, 'no tab is rendered behind the lock screen');

    await unlock.click();
    await unlock.waitFor();
  }
  // There is no reload here, so the lock screen that has just been cancelled must itself accept
  // another attempt.
  await answerUnlock(page, 'accept');
  await unlock.click();
  await unlock.waitFor({ state: 'hidden' });
  await waitForHome(page);
});

/** Signs in on the hosted page. Stops when the app offers to stay logged in. */
async function signInOnHostedPage(page: Page, email = SAMPLE.email): Promise<void> {
  // Bound to the device and not to an email, so the helper works for whichever user signs in on
  // this page. The answer is what sends the email step on to the hosted page.
  await app.service('POST', '/test/controls', {
    path: '/login-email',
    device: await deviceOf(page),
    status: 200,
    body: { status: 'velmor-account' },
  });
  await enterEmail(page, email);
  await hostedPage(page).getByLabel('Password').fill(SAMPLE.password);
  await hostedPage(page).getByRole('button', { name: 'Log in' }).click();
  await button(page, 'Stay logged in').waitFor();
}

test('a user stays signed in if the network returns seconds after the app is reopened', async (t) => {
  const page = await takePhone(app, t, { prepare: withPushes() });
  await signInOnHostedPage(page);
  await button(page, 'Stay logged in').click();
  await waitForHome(page);

  const twoHours = 2 * 3_600_000;
  // Keeps the real function. A mock that called Date.now itself would call itself without end.
  const { now } = Date;
  t.mock.method(Date, 'now', () => now() + twoHours);
  // Aborts only the calls to the APIs and to /sso/. The page itself can still load, as it must
  // when the app is reopened.
  await page.route(/-api\/|\/sso\//, (route) => route.abort());
  await reopenApp(page, { clockOffset: clockOffset + twoHours });
  await page.getByRole('tab', { name: 'Transactions' }).click();
  // Gives the app four seconds of failing requests before the network returns. The spending text
  // can load only after that.
  await page.waitForTimeout(4000);
  await page.unrouteAll();
  await page
    .getByText(/total spend/)
    .first()
    .waitFor();
  // Checked after the data has arrived, because count does not wait and would also find nothing on
  // a page that is still loading.
  assert.equal(await page.getByText('You’ve been logged out').count(), 0);
});

/** Signs in with a token that is valid for four seconds, and waits until it has expired. */
async function signInWithShortToken(page: Page): Promise<void> {
  // The lifetime must be set before the sign-in, because that is when the token is issued.
  await app.service('POST', '/test/controls', { user: SAMPLE.email, tokenLifetimeSeconds: 4 });
  await signInOnHostedPage(page);
  // The token was issued before this wait begins, so 4000 ms cover its whole lifetime of four
  // seconds.
  await page.waitForTimeout(4000);
}

/**
 * Leaves out token requests without a refresh token. The count covers all devices, so a test must
 * compare it with an earlier count or begin after DELETE /test has emptied the list.
 */
async function countRefreshes(): Promise<number> {
  const requests = await app.service<Received[]>('GET', '/test/requests?path=/sso/token');
  return requests.filter(({ variables }) => variables['refresh_token']).length;
}

test('all browser tabs share one sign-in and one token refresh, even after a reload or a change of user', async (t) => {
  const page = await takePhone(app, t, { prepare: withPushes() });
  await signInOnHostedPage(page);
  // The second tab opens while the first still shows its offer, and must show the welcome page.
  // Once the first tab accepts, both must reach the home screen without a sign-in in the second.
  const second = await openTab(page);
  const tabs = [page, second];
  const all = (act: (tab: Page) => Promise<unknown>) => Promise.all(tabs.map(act));
  await button(second, 'Create account').waitFor();
  await button(page, 'Stay logged in').click();
  await all(waitForHome);
  await page.reload();
  await waitForHome(page);
  // Finds a session or token that is stored as readable JSON. The optional backslashes also catch
  // JSON nested as text inside other JSON, as in \"accessToken\":\"x\".
  const inTheClear = /"(sessionId|accessToken|refreshToken)\\?":\\?"/;
  const kept = await page.evaluate(() => Object.values(localStorage));
  assert.ok(!kept.some((text) => inTheClear.test(text)));

  const before = await countRefreshes();
  const { now } = Date;
  // Refreshes the token twice. A tab that kept an outdated token after the first refresh would fail
  // only at the second.
  for (const times of [1, 2]) {
    // Counted from the real time and not from the previous round: two hours (7,200,000 ms) in the
    // first round and four in the second. So each round begins two hours after the last refresh.
    const passed = times * 2 * 3_600_000;
    t.mock.method(Date, 'now', () => now() + passed);
    // Keeps the refresh of one tab open for a second, while the other tab also finds its token
    // expired. Without the delay, the two might never overlap, and the count would prove less.
    await app.service('POST', '/test/controls', { path: '/sso/token', delayMs: 1000 });
    await all(async (tab) => {
      await reopenApp(tab, { clockOffset: clockOffset + passed });
      // Each round opens another screen, because the first link would lead to the one that is
      // already shown.
      await followLink(tab, times === 1 ? 'dashboard/transactions' : 'dashboard/recurring');
    });
    // Leaves time for a surplus refresh to reach the service before the count.
    await page.waitForTimeout(2500);
    assert.equal(await countRefreshes(), before + times);
  }
  await all(async (tab) => assert.equal(await tab.getByText('You’ve been logged out').count(), 0));
  t.mock.restoreAll();

  await logOut(page);
  await all((tab) => button(tab, 'Create account').waitFor());
  await signIn(page, { ...SAMPLE, email: 'new@example.com' });
  await all(waitForHome);
  // Looks again after a pause, so that a tab which reaches the home screen but is logged out
  // shortly afterwards also fails the test.
  await page.waitForTimeout(1500);
  await all(waitForHome);
});

test('over plain http, logging out ends the session in all tabs, but opening a tab does not', async (t) => {
  const page = await takePhone(app, t, { isRemote: true, prepare: withPushes() });
  await signInOnHostedPage(page);
  await button(page, 'Stay logged in').click();
  await waitForHome(page);
  const second = await openTab(page);
  // Here the second tab signs in by itself. The first tab must keep its session all the same,
  // which the link to another screen and the pause put to the test.
  await signIn(second);
  await page.bringToFront();
  await followLink(page, 'dashboard/recurring');
  await page.waitForTimeout(1500);
  await waitForHome(page);
  await logOut(page);
  await button(second, 'Create account').waitFor();
});

test('after the user changes in one browser tab, an inactive tab also continues as the new user', async (t) => {
  const asleep = await takePhone(app, t, {
    user: SAMPLE.email,
    prepare: (page) =>
      page.addInitScript(() => {
        // Registered before the app's own listeners, so it stops the event before they see it. The
        // tab then does not learn what other tabs change in localStorage. The script belongs to
        // this page alone, so the tab opened from it still hears such changes.
        addEventListener('storage', (event) => event.stopImmediatePropagation(), true);
      }),
  });
  const awake = await openTab(asleep);
  await awake.bringToFront();
  await logOut(awake);
  await signIn(awake, { ...SAMPLE, email: 'new@example.com' });

  // Delays the reload that switches the tab to the new user. Until then, the tab must not end the
  // new user's session.
  await asleep.route('**', async (route) => {
    // Holds back navigations only. Other requests go out at once, so the old document has time to
    // act while its reload is pending.
    if (route.request().isNavigationRequest()) await asleep.waitForTimeout(1500);
    await route.continue();
  });
  // Starts to listen before the steps that cause the reload. Otherwise the load event could fire
  // unnoticed, and the wait would run into its timeout.
  const reloaded = asleep.waitForEvent('load');
  await Promise.all([reopenApp(asleep), followLink(asleep, 'dashboard/recurring'), reloaded]);
  // Reloads both tabs, so that they must continue from what is stored and not from memory.
  for (const tab of [asleep, awake]) {
    await tab.reload();
    await waitForHome(tab);
  }
  assert.equal((await requestsOf(awake)).at(-1)!.user, 'user_new');
});

/**
 * Created outside the tests and with the file's own after hook, because its session has to outlast
 * a single test.
 */
const page = await takePhone(app, { after });

test('a refused token refresh logs the user out, and the app requests no further token', async () => {
  await signInWithShortToken(page);
  // Empties the list of requests after the sign-in, so that the count below starts from zero.
  await app.service('DELETE', '/test');
  await app.service('POST', '/test/controls', {
    path: '/sso/token',
    times: 'always',
    status: 400,
    body: { error: 'invalid_grant' },
  });
  await button(page, 'Stay logged in').click();
  await page.getByText('You’ve been logged out').waitFor();
  const refreshes = await countRefreshes();
  // The app may retry, so one to four refreshes are accepted. The second count, after two idle
  // seconds, shows that they have stopped.
  assert.ok(refreshes > 0 && refreshes < 5, `${refreshes} refreshes`);
  await page.waitForTimeout(2000);
  assert.equal(await countRefreshes(), refreshes);
  await page.getByText('You’ve been logged out').waitFor();
  await button(page, 'OK').click();
  // Ends the permanent refusal. Otherwise the next test could not refresh its token.
  await app.service('DELETE', '/test');
});

test('all requests of the home screen wait for a single token refresh', async () => {
  await signInWithShortToken(page);
  // Delays the home screen by five seconds. Its requests then need a new token, because the current
  // one expires after four seconds.
  const device = await deviceOf(page);
  const slow = { operation: 'UserProducts', device, delayMs: 5000, times: 2 };
  await app.service('POST', '/test/controls', slow);
  await button(page, 'Stay logged in').click();
  await page.waitForTimeout(3000);
  // The token had already expired when the offer was accepted, so one refresh is due at once. Its
  // successor lasts four seconds, and the delayed answer takes five, so the second refresh is
  // still to come after three.
  assert.equal(await countRefreshes(), 1);
  // The short lifetime was registered for this user, so this ends it. The next token then lasts
  // for the rest of the test.
  await app.service('DELETE', `/test?user=${SAMPLE.email}`);
  // Keeps the second refresh open, so that the home screen's requests gather behind it. One that
  // did not wait would start a third refresh or carry another token.
  await app.service('POST', '/test/controls', { path: '/sso/token', delayMs: 1500 });

  await waitForHome(page);
  await page.waitForTimeout(2500);
  assert.equal(await countRefreshes(), 2);
  // Leaves out UserProducts, because it was sent with the token from before the second refresh.
  const waiting = (await requestsOf(page)).filter(
    ({ operation, headers }) => operation !== 'UserProducts' && headers['authorization'],
  );
  const operations = new Set(waiting.map(({ operation }) => operation));
  // If only a few operations had waited, a single shared token would prove little.
  assert.ok(operations.size >= 10, [...operations].join());
  const tokens = waiting.flatMap(({ operation, headers }) =>
    operation ? [headers['authorization']] : [],
  );
  assert.equal(new Set(tokens).size, 1);
});

test('after a logout, nothing on the device or in later requests identifies the former user', async () => {
  const readSession = async () => {
    // Takes the newest request that names an operation. The service lists both headers in redacted
    // form, and that form is enough to compare sessions later.
    const { headers } = (await requestsOf(page)).findLast(({ operation }) => operation)!;
    assert.match(headers['x-carvolin-session']!, /redacted/);
    assert.match(headers['authorization']!, /redacted/);
    return headers['x-carvolin-session'];
  };
  const sessions = [await readSession()];
  // Closes the question about notifications, because it covers the rest of the page.
  await button(page, 'Not now').click();
  await logOut(page);
  // Gives late writes a second to land, so that data stored after the logout is found too.
  await page.waitForTimeout(1000);
  const kept = await page.evaluate(async () => {
    const databases = await indexedDB.databases();
    const caches = await window.caches.keys();
    // The two storages give keys and values, whereas databases and caches give their names. All of
    // it becomes one text to search for traces.
    const stores = [localStorage, sessionStorage].map((store) => Object.entries(store));
    return JSON.stringify({ stores, databases, caches, cookies: document.cookie });
  });
  for (const trace of [SAMPLE.email, 'user_sam', 'Samira']) {
    assert.ok(!kept.includes(trace), `"${trace}" is still stored`);
  }

  await page.evaluate(() => {
    const seen: string[] = [];
    Object.assign(window, { seen });
    // Looks at the page's text on each animation frame and keeps what it finds, so that even a
    // name that flashes up briefly is caught. If a reload dropped the array, the comparison with
    // an empty one below would fail and not pass.
    const look = () => {
      if (/Samira|Okafor|sam@example/.test(document.body.textContent)) seen.push('the first user');
      requestAnimationFrame(look);
    };
    look();
  });
  await signInOnHostedPage(page, 'new@example.com');
  await button(page, 'No thanks').click();
  await waitForHome(page);
  await page.waitForTimeout(1500);
  assert.deepEqual(await page.evaluate(() => (window as never as { seen: string[] }).seen), []);
  assert.equal((await requestsOf(page)).at(-1)!.user, 'user_new');

  sessions.push(await readSession());
  await logOut(page);
  await page.waitForTimeout(1000);
  // Empties the list after the logout, so that the loop below sees only what the logged-out app
  // sends from here on.
  await app.service('DELETE', '/test');
  await button(page, 'Have an account? Log in').click();
  await page.reload();
  await button(page, 'Create account').waitFor();
  for (const { headers, user } of await requestsOf(page)) {
    assert.ok(!sessions.includes(headers['x-carvolin-session']));
    assert.equal(headers['authorization'], undefined);
    assert.equal(user, null);
  }
});
