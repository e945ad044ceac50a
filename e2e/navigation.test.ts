/*
 * Checks that tabs, the menu, the drawer, alerts, pages and sheets open and close properly, and
 * that whatever lies beneath cannot be reached meanwhile. The tests share one app and one page and
 * build on each other: a test starts on the screen where the previous one stopped. They must
 * therefore run in this order, and one that fails can take later ones with it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';

/**
 * Receives the hook of the whole file, not of a single test, because the app has to outlive each
 * test.
 */
const app = await startApp({ after });

const page = await app.openPhone({ user: SAMPLE.email });

const tab = (name: string) => page.getByRole('tab', { name, exact: true });

/**
 * Resolves once the tab is selected and rejects if that does not happen in time, so callers need
 * no assertion.
 */
const isChosen = (name: string): Promise<void> =>
  page.getByRole('tab', { name, exact: true, selected: true }).waitFor();

/** What a keyboard reaches from where it stands, by its spoken name. */
async function pressTab(times: number): Promise<(string | null)[]> {
  // Starts from the current focus, so the result depends on what was clicked before. An element
  // without an aria-label is recorded by its text.
  const reached: (string | null)[] = [];
  for (let press = 0; press < times; press += 1) {
    await page.keyboard.press('Tab');
    reached.push(
      await page.evaluate(
        () =>
          document.activeElement?.getAttribute('aria-label') ?? document.activeElement!.textContent,
      ),
    );
  }
  return reached;
}

test('tabs open by a tap and by a link', async () => {
  for (const name of ['Recurring', 'Spending', 'Transactions', 'Dashboard']) {
    await tab(name).click();
    await isChosen(name);
    // A tab may have tabs of its own.
    const bar = page.getByRole('tablist').filter({ has: tab('More') });
    // Tries again for a while, since the old and the new tab could both be marked during the
    // change.
    await eventually(async () =>
      assert.equal(await bar.getByRole('tab', { selected: true }).count(), 1),
    );
  }
  await followLink(page, '/dashboard/transactions');
  await isChosen('Transactions');
});

test('the more menu opens what has no tab, and a touch beside it closes it', async () => {
  await tab('More').click();
  // Clicks a chosen point, because the default is the middle of the button, where the menu may lie
  // over it.
  await button(page, 'Close More menu').click({ position: { x: 200, y: 100 } });
  await tab('Net Worth').waitFor({ state: 'hidden' });
  // Transactions was selected by the previous test, and closing the menu must not change that.
  await isChosen('Transactions');

  await tab('More').click();
  await tab('Net Worth').click();
  await isChosen('More');
  await tab('More').click();
  await isChosen('Net Worth');
  await tab('Dashboard').click();
  await isChosen('Dashboard');
});

test('the settings drawer opens by a link, and only then a keyboard gets into it', async () => {
  // Proves that the closed drawer is out of the keyboard's reach; otherwise finding the button
  // later would say nothing about opening it.
  assert.ok(!(await pressTab(25)).includes('Log Out'));
  await followLink(page, '/settings');
  // The click moves the keyboard's starting point into the drawer. It also succeeds only if
  // nothing covers the heading.
  await page.getByRole('heading', { name: 'Hi Samira' }).click();
  const reached = await pressTab(17);
  assert.ok(reached.includes('Log Out') && !reached.includes('More'), reached.join());
});

test('an alert stands over the drawer, and leaves it as it was', async () => {
  await button(page, 'Log Out').click();
  await page.getByText('Are you sure you want to log out?').waitFor();
  // The drawer from the previous test has a button of the same name. Role queries skip hidden
  // elements, so a count of 2 would mean that the drawer is still reachable behind the alert.
  await eventually(async () =>
    assert.equal(await button(page, 'Log Out').count(), 1, 'what lies beneath is out of reach'),
  );
  await button(page, 'Cancel').click();
  await page.getByText('Are you sure you want to log out?').waitFor({ state: 'detached' });
  await page.getByRole('heading', { name: 'Hi Samira' }).click();
});

test('a page over everything opens by a link, and closes to where the user was', async () => {
  await followLink(page, '/dashboard/transactions');
  await isChosen('Transactions');
  for (const close of [
    () => button(page, 'Close Modal').click(),
    () => page.keyboard.press('Escape'),
  ]) {
    await followLink(page, '/dashboard/notifications');
    await page.getByRole('heading', { name: 'Notifications' }).waitFor();
    // A count does not wait, so the heading is awaited first; too early a look would still find
    // the tab.
    assert.equal(await tab('Transactions').count(), 0, 'what lies beneath is out of reach');
    await close();
    await isChosen('Transactions');
  }
});

// Creates one test for each way of closing. The constant assertion keeps each entry a tuple, which
// gives the three parts their own types.
for (const [way, link, close] of [
  [
    'a touch beside it',
    '/dashboard/transactions/export',
    () => button(page, 'Close dialog').click({ position: { x: 200, y: 100 } }),
  ],
  [
    'the Escape key',
    '/dashboard/transactions/export?period=lastMonth',
    () => page.keyboard.press('Escape'),
  ],
] as const) {
  test(`a sheet opens by a link, and ${way} closes it`, async () => {
    await followLink(page, link);
    await button(page, 'Close dialog').waitFor();
    await close();
    await button(page, 'Close dialog').waitFor({ state: 'detached' });
    await isChosen('Transactions');
  });
}
