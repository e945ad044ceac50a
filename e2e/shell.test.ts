/*
 * Drives one phone page through the app's navigation: tabs, the More menu, the settings drawer,
 * pages and sheets opened by links, and the screens for maintenance, failures and ended sessions.
 * The tests share that page and run in order, so a test starts on the screen where the one before
 * it stopped. Faults are requested from the service through /test/controls, tied to this page's
 * device. The test of the ended session leaves the shared page signed out, and the last test takes
 * a second phone.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { followLink } from './support/session.ts';
import { button, deviceOf, signIn, takePhone } from './support/signIn.ts';

const app = await startApp({ after });

/**
 * Reads page, which is declared further down. This works because nothing calls control before the
 * tests run. The fields are spread after the device, so a field named device would replace it.
 */
const control = async (fields: object): Promise<void> => {
  await app.service('POST', '/test/controls', { device: await deviceOf(page), ...fields });
};

const page = await takePhone(app, { after });

// Closes the tip about a list's gestures whenever it appears. Otherwise, it could cover the
// controls that the tests press.
const tip = page.getByTestId('tooltip_backdrop');
// dispatchEvent sends the click straight to the element, without Playwright's checks that it is
// visible and uncovered.
await page.addLocatorHandler(tip, () => tip.dispatchEvent('click'));

/**
 * Without exact, Playwright would also accept a tab whose name merely contains the given text.
 */
const tab = (name: string) => page.getByRole('tab', { name, exact: true });

/**
 * Waits instead of asserting, so a tab that is never selected fails the test by a timeout.
 */
const isChosen = (name: string): Promise<void> =>
  page.getByRole('tab', { name, exact: true, selected: true }).waitFor();

/** Presses the Tab key and returns the names of the controls that receive the focus. */
async function pressTab(times: number): Promise<(string | null)[]> {
  const reached: (string | null)[] = [];
  for (let press = 0; press < times; press += 1) {
    await page.keyboard.press('Tab');
    // A control without an aria-label is named by its text. If nothing has the focus,
    // activeElement is the body and its whole text becomes one entry. The callers look for
    // complete entries, so a page that merely contains “Log Out” somewhere does not count as
    // reaching that button.
    reached.push(
      await page.evaluate(
        () =>
          document.activeElement?.getAttribute('aria-label') ?? document.activeElement!.textContent,
      ),
    );
  }
  return reached;
}

test('the sample user signs in and is greeted by name', async () => {
  await signIn(page);
  await button(page, 'Not now').click();
  await button(page, 'Settings Menu').click();
  await page.getByRole('heading', { name: 'Hi Samira' }).waitFor();
  await page.getByText('Net Cash').waitFor();
});

test('in the browser, the app has a tab icon, and its scroll bars do not take up space', async () => {
  // offsetWidth includes borders and a classic scroll bar, clientWidth neither. An element of 390
  // px with 375 px inside differs by 15 and is listed; two borders of 1 px differ by 2 and are
  // not. Inline elements have a clientWidth of 0 and are left out. The markup is cut to 200
  // characters to keep a failure readable.
  const bars = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('#root *')]
      .filter((it) => it.offsetWidth - it.clientWidth > 10 && it.clientWidth > 0)
      .map((it) => it.outerHTML.slice(0, 200)),
  );
  assert.deepEqual(bars, []);
  // The content type is compared because a successful status alone would also fit an HTML page
  // served under this path.
  const icon = await page.request.get(`${app.url}/favicon.ico`);
  assert.equal(icon.headers()['content-type'], 'image/x-icon');
});

test('after a restart, the app loads the data of other screens before the user opens them', async () => {
  // Waits for the response that contains data. The app first sends only the query's hash, and the
  // service may have to ask for the full query.
  const hasFigures = (operation: string) =>
    page.waitForResponse(
      async (response) =>
        response.request().postData()?.includes(`"${operation}"`) === true &&
        (await response.text().catch(() => '')).includes('"viewer"'),
    );
  const query = `operation=DashboardQuery&device=${await deviceOf(page)}`;
  // Counts what the service has recorded for this device so far. Older requests are included, so
  // only the difference between two counts is meaningful.
  const countRequests = async () =>
    (await app.service<object[]>('GET', `/test/requests?${query}`)).length;

  const before = await countRequests();
  // The wait for the response is set up before the reload starts; the other way round, a fast
  // response could be missed.
  await Promise.all([hasFigures('Spending'), page.reload()]);
  await page.getByText('Net Cash').waitFor();
  // The app requests the dashboard's data at startup. The screen must use this data instead of
  // requesting it again.
  assert.equal(await countRequests(), before + 1);

  // Opening the menu is enough to make the app load the net worth. The response must have arrived
  // before the next line cuts off the service.
  await Promise.all([hasFigures('NetWorthSummary'), tab('More').click()]);
  // The handler neither answers nor continues a request, so GraphQL calls hang from here on.
  // Figures that still appear on the two screens below must have been loaded earlier.
  await page.route('**/graphql*', () => undefined);
  await tab('Net Worth').click();
  await page.getByTestId('total of Net Worth').getByText('$').waitFor();
  await tab('Spending').click();
  await page.getByTestId('spending-summary').getByText('$').first().waitFor();
  await page.unroute('**/graphql*');
});

test('the maintenance page closes by itself once the maintenance is over', async () => {
  for (const name of ['Recurring', 'Spending']) {
    // Both controls must be set before the reload, because they concern what the app sends while
    // it starts. Nothing in the test ends the maintenance or presses a button; it only waits up to
    // 60 seconds for the dashboard to return.
    await control({ operation: 'DashboardScreenQuery', maintenance: 'on' });
    await control({ operation: 'Ping', delayMs: 2000 });
    await page.reload();
    await page.getByText('Some changes are happening here').waitFor();
    await page.getByText('Net Cash').waitFor({ timeout: 60_000 });
    // Playwright's click needs a target that nothing covers, so this also shows that the
    // maintenance page is really gone.
    await tab(name).click();
  }
});

test('each connection problem has its own error screen, which closes once the problem is solved', async () => {
  // With times set to always, the failure lasts until pass() deletes the controls of this device.
  const failure = { operation: 'DashboardQuery', times: 'always' };
  const pass = async () => app.service('DELETE', `/test?device=${await deviceOf(page)}`);
  const seeTitle = (name: string) => page.getByRole('heading', { name }).waitFor();
  await control({ ...failure, status: 403 });
  await page.reload();
  await seeTitle('Your connection was blocked');
  await pass();
  // The new failure is in place before the retry, so pressing “Try again” has to replace the first
  // error screen with the second. After the next pass(), nothing is pressed: that screen must
  // close by itself.
  await control({ ...failure, status: 500 });
  // Retries manually, because the app does not retry by itself after a blocked connection.
  await button(page, 'Try again').click();
  await seeTitle('We can’t connect right now');
  await pass();
  await page.getByText('Net Cash').waitFor();

  // A dropped connection gives no status at all, yet must lead to the same screen as status 500.
  await control({ ...failure, drop: true });
  await page.reload();
  await seeTitle('We can’t connect right now');
  await pass();
  await page.getByText('Net Cash').waitFor();
});

test('if a new release has replaced the code of a screen, “Try again” reloads the whole page', async () => {
  let isOld = true;
  // isOld turns false at the first navigation request and can't become true again. Until then the
  // screen's script answers 404; after a full reload it is served normally. A retry that only
  // fetched the script again would keep getting 404. The route stays active for the later tests,
  // where it just passes requests on.
  page.on('request', (request) => (isOld &&= !request.isNavigationRequest()));
  await page.route('**/*NotificationsScreen*.js', (route) =>
    isOld ? route.fulfill({ status: 404 }) : route.continue(),
  );
  await followLink(page, '/dashboard/notifications');
  await page.getByRole('heading', { name: 'We can’t connect right now' }).waitFor();
  // The wait for the load event begins before the click, so that a quick reload is not missed.
  await Promise.all([page.waitForEvent('load'), button(page, 'Try again').click()]);
  await page.getByText('Net Cash').waitFor();
});

test('tabs can be opened by a tap or by a link', async () => {
  for (const name of ['Recurring', 'Spending', 'Transactions', 'Dashboard']) {
    await tab(name).click();
    await isChosen(name);
    // The screen of a tab may contain other tabs, so only those of the main bar are counted.
    const bar = page.getByRole('tablist').filter({ has: tab('More') });
    await eventually(async () =>
      assert.equal(await bar.getByRole('tab', { selected: true }).count(), 1),
    );
  }
  await followLink(page, '/dashboard/transactions');
  await isChosen('Transactions');
});

test('the More menu opens screens that have no tab of their own', async () => {
  await tab('More').click();
  // Presses a chosen point of the button, since Playwright would otherwise aim at its centre,
  // where the menu may lie on top.
  await button(page, 'Close More menu').click({ position: { x: 200, y: 100 } });
  await tab('Net Worth').waitFor({ state: 'hidden' });
  // Transactions is still selected from the end of the previous test: closing the menu must not
  // change the tab.
  await isChosen('Transactions');

  await tab('More').click();
  await tab('Net Worth').click();
  // While a screen from the menu is shown, More is the selected tab of the main bar. The menu
  // itself marks the screen, which the next two lines check.
  await isChosen('More');
  await tab('More').click();
  await isChosen('Net Worth');
  await tab('Dashboard').click();
  await isChosen('Dashboard');
});

test('the Tab key reaches the settings drawer only while the drawer is open', async () => {
  assert.ok(!(await pressTab(25)).includes('Log Out'));
  await followLink(page, '/settings');
  // A click on plain text focuses nothing but sets the place from which the Tab key continues,
  // here inside the drawer.
  await page.getByRole('heading', { name: 'Hi Samira' }).click();
  const reached = await pressTab(17);
  // Both halves are needed: the drawer's last controls must be reachable, and the focus must not
  // escape to the tab bar behind it. The names reached are shown on failure.
  assert.ok(reached.includes('Log Out') && !reached.includes('More'), reached.join());
});

test('the logout confirmation appears in front of the settings drawer, which stays open', async () => {
  await button(page, 'Log Out').click();
  await page.getByText('Are you sure you want to log out?').waitFor();
  // Two matches would mean that the drawer's own button can still be reached behind the
  // confirmation.
  await eventually(async () =>
    assert.equal(await button(page, 'Log Out').count(), 1, 'a covered control can be reached'),
  );
  await button(page, 'Cancel').click();
  await page.getByText('Are you sure you want to log out?').waitFor({ state: 'detached' });
  // This click succeeds only if the drawer is still open and nothing covers it any more.
  await page.getByRole('heading', { name: 'Hi Samira' }).click();
});

test('a link opens a page in front of the tabs, and closing it leads back to the same tab', async () => {
  await followLink(page, '/dashboard/transactions');
  await isChosen('Transactions');
  for (const close of [
    () => button(page, 'Close Modal').click(),
    () => page.keyboard.press('Escape'),
  ]) {
    await followLink(page, '/dashboard/notifications');
    await page.getByRole('heading', { name: 'Notifications' }).waitFor();
    // Counts at once, without waiting. That is sound only after the heading is visible, when the
    // page is in front of the tabs.
    assert.equal(await tab('Transactions').count(), 0, 'a covered control can be reached');
    await close();
    await isChosen('Transactions');
  }
});

// The rows differ in the link as well as in the way of closing: the second link carries a query,
// so both forms get opened.
for (const [way, link, close] of [
  [
    'a tap next to it',
    '/dashboard/transactions/export',
    () => button(page, 'Close dialog').click({ position: { x: 200, y: 100 } }),
  ],
  [
    'the Escape key',
    '/dashboard/transactions/export?period=lastMonth',
    () => page.keyboard.press('Escape'),
  ],
] as const) {
  test(`a sheet that was opened by a link can be closed by ${way}`, async () => {
    await followLink(page, link);
    await button(page, 'Close dialog').waitFor();
    await close();
    await button(page, 'Close dialog').waitFor({ state: 'detached' });
    await isChosen('Transactions');
  });
}

test('a session that the service has ended leads to the sign-in screens, with an explanation', async () => {
  // Nothing removes this control, so the shared page can't return to a signed-in state afterwards.
  await control({ operation: 'DashboardScreenQuery', status: 401, times: 'always' });
  await page.reload();
  await page.getByText('You’ve been logged out').waitFor();
  await button(page, 'OK').click();
  await button(page, 'Create account').click();
});

test('a damaged storage entry logs the user out and is reported once, but the theme is kept', async (t) => {
  // Hides the shared page within this test. Passing t ties the cleanup to the end of this test
  // instead of the end of the run.
  const page = await takePhone(app, t, { user: SAMPLE.email });
  // Changes the storage before the app starts, because the running app could overwrite it.
  await page.addInitScript(() => {
    localStorage.setItem('velmor-money/theme', JSON.stringify({ colorScheme: 'dark-mode' }));
    // The JSON breaks off inside a string, so parsing it throws. The init script runs at each load
    // of the page, which means that a further reload would damage the entry again.
    localStorage.setItem('velmor-money/cv-redux-store', '{"session":{"sessionId":"ab');
  });
  await page.reload();
  await button(page, 'Create account').waitFor();
  const device = await deviceOf(page);
  const reports = (): Promise<unknown[]> =>
    app.service('GET', `/test/events?name=Platform%20storage%20error&device=${device}`);
  const deadline = Date.now() + 20_000;
  // Polls until the first report arrives or 20 seconds have passed. The assertion then tells the
  // cases apart: 0 means that no report came in time, 2 that the damage was reported twice.
  while ((await reports()).length === 0 && Date.now() < deadline) await page.waitForTimeout(200);
  assert.equal((await reports()).length, 1);
  const theme = await page.evaluate(() => localStorage.getItem('velmor-money/theme'));
  assert.match(theme ?? '', /dark-mode/);
});
