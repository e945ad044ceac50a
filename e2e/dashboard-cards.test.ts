/*
 * Checks the dashboard cards: offers, swiping between charts, loading order, the user's own order
 * and selection, and the lists of setup steps. The tests up to the one with two browser tabs share
 * one `page` and run on what the former ones stored, so their order matters. For example, the
 * loading test turns `Upcoming` off and the next one turns it on again. The last two tests open
 * dashboards of their own for other users. Where a test reloads the page, it first waits until the
 * change has been stored.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { startApp } from './support/app.ts';
import { card, openDashboard } from './support/dashboard.ts';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { backgroundOf } from './support/backgroundOf.ts';
import { openTab } from './support/openTab.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

/**
 * Each card in the customizing list has a handle that is a slider, whose value is the position of
 * the card, counted from 1. Tests can therefore move cards by finger or keyboard and read the
 * result in the same way.
 */
const handle = (page: Page, label: string) =>
  page.getByRole('slider', { name: `Position of ${label}` });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const standsAt = (page: Page, label: string, position: number) =>
  handle(page, label)
    .and(page.locator(`[aria-valuenow="${position}"]`))
    .waitFor();

/** Waits until the browser has stored a text that matches the pattern. */
const isStored = (page: Page, pattern: string) =>
  page.waitForFunction(
    (text) => Object.values(localStorage).some((value) => new RegExp(text).test(value)),
    pattern,
  );

const { page, ask } = await openDashboard(app, { after }, 'sam', {
  'cash-management': 'safe-to-spend',
});

test('an offer on the dashboard opens the advertiser’s page', async () => {
  // Begins to wait before the click, since the advertiser's page may open at once.
  const opened = page.context().waitForEvent('page');
  await button(page, 'Check my rate').click();
  await (await opened).getByRole('heading', { name: 'Lower your electric rate' }).waitFor();
});

test('the user can switch between the chart cards by touch, mouse and keyboard', async () => {
  const dots = page.getByRole('slider', { name: 'Instant Insights' });
  const shows = (label: string) => dots.and(page.locator(`[aria-valuetext^="${label}"]`)).waitFor();
  await page.getByTestId('chart_card_cash_management').first().waitFor({ state: 'attached' });
  // Hovering scrolls the chart cards into view, so the fixed coordinates below land on them.
  await dots.hover();

  // Moves the finger at a slant, and so fast that it passes all limits in one frame.
  await moveFinger(page, { x: 80, y: 300 }, [260, -200]);
  await shows('Cash Management');
  await page.mouse.move(340, 220);
  await page.mouse.down();
  // Moves in several steps, so the page receives a series of mouse movements as in a real drag.
  await page.mouse.move(60, 220, { steps: 12 });
  await page.mouse.up();
  await shows('Current Spend');
  await dots.press('ArrowLeft');
  await shows('Cash Management');

  // Waits for a stored index other than 0. The pattern allows a backslash before the quote,
  // because the value may be JSON inside another JSON text. The next test starts the app anew and
  // expects the Cash Management card.
  await isStored(page, 'currentSwipeyCardIndex\\\\?":[1-9]');
});

test('at startup, the dashboard does not load its lower cards until the first card is ready', async () => {
  await card(page, 'upcomingSubscriptions').getByText('See all upcoming').waitFor();
  await button(page, 'Customize My Dashboard').click();
  await toggle(page, 'Upcoming').click();
  // Leaving the page before the choice is stored would lose it, and the `Upcoming` card would load
  // again below.
  await isStored(page, 'upcomingSubscriptions\\\\?",\\\\?"isEnabled\\\\?":false');

  // Holds promises and not finished texts, so `has` also takes into account scripts that are still
  // being fetched.
  const scripts: Promise<string>[] = [];
  const has = async (text: string) =>
    (await Promise.all(scripts)).some((code) => code.includes(text));
  // `held` tells the test that the code of the accounts card has been requested. `released` keeps
  // that request waiting until the test calls `release`.
  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  const { promise: held, resolve: hold } = Promise.withResolvers<void>();
  // Leaves the app before the route is set, so that all scripts of the next start pass through it.
  await page.goto('about:blank');
  await page.route('**/*.js', async (route) => {
    // Fetches the script a second time from the test itself, to search its text before the browser
    // gets it.
    const code = fetch(route.request().url()).then((response) => response.text());
    scripts.push(code);
    // Holds back the code of the accounts card. Until this card appears, the app must not load the
    // code of the cards below it.
    if ((await code).includes('What is Net Cash?')) {
      hold();
      await released;
    }
    await route.continue();
  });
  await page.goto(app.url);
  await held;
  await button(page, 'Cash Management Card').waitFor();
  // Gives the app an idle moment in which it could start loading more, so that the check below
  // does not come too early.
  await page.evaluate(() => new Promise((idle) => requestIdleCallback(idle)));
  // Each text occurs in the code of a lower card, so finding one would mean that this code was
  // loaded too soon.
  for (const text of [
    'Manage/History',
    'Review Latest Transactions',
    'My Watchlist',
    'Left For Spending',
  ]) {
    assert.equal(await has(text), false, text);
  }

  release();
  await button(page, 'Manage/History').waitFor();
  await page.getByText('Review Latest Transactions').waitFor();
  // Shows that `has` does find the code once it is loaded, so the negative results above mean
  // something. The code of the card that is turned off must still be missing.
  assert.equal(await has('Manage/History'), true);
  assert.equal(await has('See all upcoming subscriptions'), false);

  await page.unroute('**/*.js');
  await button(page, 'Cash Management Card').click();
  await page.getByText('Cash Management L2 Screen').waitFor();
  await button(page, 'Back button').click();
});

test('the order and selection of dashboard cards stay the same after a restart', async () => {
  await card(page, 'budget').getByText('Left For Spending').waitFor();
  await button(page, 'Customize My Dashboard').click();
  const title = page.getByText('Choose your cards and drag them into the order you want.');
  assert.equal(await backgroundOf(title), await backgroundOf(button(page, /^Close/)));

  const charts = page.getByRole('switch', { name: /^(Net Worth|Credit Score|Cash Management)$/ });
  await toggle(page, 'Current Spend').waitFor();
  await toggle(page, 'Upcoming').click();
  // Turns off the other chart cards, skipping those that the list does not offer. `Current Spend`
  // is then the last one, and the app must refuse to turn it off.
  for (const name of ['Net Worth', 'Credit Score', 'Cash Management']) {
    if ((await charts.and(toggle(page, name)).count()) > 0)
      await toggle(page, name).first().click();
  }
  await toggle(page, 'Current Spend').click();
  await page.getByText('One Instant Insight Card Required').waitFor();
  await button(page, 'Got It').click();
  // After the refusal, the switch has to be on again.
  await eventually(async () =>
    assert.equal(await toggle(page, 'Current Spend').getAttribute('aria-checked'), 'true'),
  );

  // Hovering scrolls the handle into view. The positions are measured afterwards, because
  // scrolling would make them wrong.
  await handle(page, 'Upcoming').hover();
  const [from, to] = [
    await middleOf(handle(page, 'Upcoming')),
    await middleOf(handle(page, 'Accounts')),
  ];
  // Rests before moving, so that the touch picks the card up, and again before lifting. The target
  // is 10 pixels above the handle of `Accounts`: with handles at 400 and 200, the finger moves by
  // -210.
  await moveFinger(page, from, [0, to.y - from.y - 10], {
    restMs: 300,
    beforeLifting: () => page.waitForTimeout(300),
  });
  await standsAt(page, 'Upcoming', 1);

  await handle(page, 'Recent Transactions').focus();
  // The card starts at position 3, goes down to 4 and then up to 2, which puts it between
  // `Upcoming` and `Accounts`.
  for (const [key, position] of [
    ['ArrowDown', 4],
    ['ArrowUp', 3],
    ['ArrowUp', 2],
  ] as const) {
    await page.keyboard.press(key);
    await standsAt(page, 'Recent Transactions', position);
  }
  await toggle(page, 'Budget').click();
  // Waits for the answer that confirms the first card. The wait starts before the window is
  // closed, because closing it sends the change.
  const saved = page.waitForResponse(
    async (response) =>
      !!response.request().postData()?.includes('UpdateUserAttributes') &&
      (await response.text()).includes('firstDashboardCard'),
  );
  await button(page, 'Close Modal').click();
  await saved;
  assert.deepEqual(await ask('attributes { firstDashboardCard }'), {
    attributes: { firstDashboardCard: 'upcomingSubscriptions' },
  });

  // The reload must not come before the browser has stored that the budget card is off.
  await isStored(page, 'budget\\\\?",\\\\?"isEnabled\\\\?":false');
  await page.reload();
  await card(page, 'offers').waitFor();
  await card(page, 'accounts').waitFor();
  await card(page, 'recentTransactions').waitFor();
  // Reads the cards in the order of the page and keeps only the type from each test ID.
  const shown = await page
    .getByTestId(/^dashboard_card_/)
    .evaluateAll((cards) =>
      cards.map((one) => one.getAttribute('data-testid')!.replace('dashboard_card_', '')),
    );
  // Leaves out the setup card, which is not part of the order that the user chose.
  assert.deepEqual(shown.filter((type) => type !== 'journeyCard').slice(0, 3), [
    'upcomingSubscriptions',
    'recentTransactions',
    'accounts',
  ]);
  assert.ok(!shown.includes('budget'));
});

test('a dashboard card that is turned off in one browser tab also disappears in the other', async () => {
  const tabs = [page, await openTab(page)];
  // Turns off one card in each tab. The second tab must know about the first change, or saving its
  // own selection would bring `Accounts` back.
  for (const [index, name] of ['Accounts', 'Recent Transactions'].entries()) {
    const tab = tabs[index]!;
    await button(tab, 'Customize My Dashboard').click();
    await toggle(tab, name).click();
    await button(tab, 'Close Modal').click();
  }
  for (const tab of tabs) {
    // Waits for a card that stays, because on a dashboard that has not been drawn yet the other
    // two would count as missing.
    await card(tab, 'offers').waitFor();
    await card(tab, 'accounts').waitFor({ state: 'detached' });
    await card(tab, 'recentTransactions').waitFor({ state: 'detached' });
  }
});

test('a user can remove a setup task from the dashboard’s list and restore it', async (t) => {
  const { page, control } = await openDashboard(app, t, 'thousand', {
    'complete-setup-value-prop': 'sheet',
  });
  await button(page, /Get more from Velmor Money/).click();
  const dots = page.getByRole('slider', { name: 'Tasks' });
  const shows = (position: string) =>
    dots.and(page.locator(`[aria-valuetext$="${position}"]`)).waitFor();
  // Goes from the first task to the last, since removing the last one also tests that the list
  // moves back to a task that exists.
  for (const position of [2, 3, 4, 5]) {
    await dots.press('ArrowRight');
    await shows(`${position} of 5`);
  }

  // Lets the removal fail once. The task has to stay, so that the same button can be pressed
  // again.
  await control({ operation: 'MarkDismissible', code: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Remove from list').click();
  await page.getByText('We couldn’t remove this task. Please try again.').first().waitFor();
  await button(page, 'Remove from list').click();
  // Without the fifth task, the list shows the fourth of four, `Start your Budget`. Undoing puts
  // the removed task back at position 5 and shows it.
  await shows('4 of 4');
  await button(page, 'Start your Budget').waitFor();
  await button(page, 'Undo task removal').click();
  await shows('5 of 5');
  await button(page, 'Create a Goal').waitFor();
});

test('“Skip for now” on the dashboard’s setup card skips only the current group of steps', async (t) => {
  const { page, control } = await openDashboard(app, t, 'journey');
  const reaches = (name: string) =>
    card(page, 'journeyCard').getByRole('heading', { name, exact: true }).waitFor();
  await reaches('Cost Cutting');
  assert.equal(await card(page, 'activation').count(), 0);

  // The failed attempt must leave the card at the same group of steps.
  await control({ operation: 'MarkDismissible', code: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Skip for now').click();
  await page.getByText('Failed to skip, please try again later.').first().waitFor();
  await reaches('Cost Cutting');

  // Each press leads to the next group and shows its first open step. A press that skipped several
  // groups would miss one of these headings.
  for (const [level, step] of [
    ['Savings', 'Start a savings goal'],
    ['Spend Control', 'Set up a budget'],
    ['Complete Your Journey', 'Activate Net Worth'],
  ] as const) {
    await button(page, 'Skip for now').click();
    await card(page, 'journeyCard').getByText(step, { exact: true }).waitFor();
    await reaches(level);
  }
  // The last group has nothing after it, so it offers no way to skip.
  assert.equal(await button(page, 'Skip for now').count(), 0);
});
