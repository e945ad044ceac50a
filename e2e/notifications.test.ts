/*
 * Follows notifications from the dashboard and the bell to the forms they open. The tests share
 * one signed-in page and a separate connection, ask, that reads the service's own state for
 * comparison. They build on each other: the second test expects the card dismissed by the first to
 * stay away, and the third starts where the second leaves the page. The number on the bell serves
 * as the running check that an action has been completed.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { dollars, wholeDollars } from './support/money.ts';
import { failOnce, sendAs } from './support/service.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { button } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';
import { IN_FRONT } from './support/hands.ts';

const SAM = 'sam@example.com';

const app = await startApp({ after });
const page = await signInQuietly(app);
const ask = await sendAs(app);

const bell = page.getByTestId('notifications').first();
/**
 * The pattern covers the whole text, so 6 does not match 16. A count of 0 becomes an empty string,
 * which means that the bell must show no number at all.
 */
const bellShows = (count: number) =>
  bell.filter({ hasText: new RegExp(`^${count || ''}$`) }).waitFor({ state: 'attached' });

test('a campaign’s card on the dashboard opens the campaign’s link, and can be dismissed', async () => {
  await button(page, 'Create an alert').click();
  await button(page, 'Save alert').waitFor();
  await button(page, 'Close Modal').click();

  await page.getByLabel('dismiss card').first().click();
  await button(page, 'Create an alert').waitFor({ state: 'detached' });
  // Waits until the dismissal is stored in the browser. The next test reloads the page and expects
  // the card to stay away, which would fail if the reload came before this.
  await page.waitForFunction(() =>
    Object.values(localStorage).some((value) => String(value).includes('campaign_balanceAlert')),
  );
});

test('the number on the notification bell drops with each notification that the user deals with', async () => {
  const { viewer } = await ask(
    '{ viewer { notificationFeedEvents { edges { node { is_read } } } } }',
  );
  const unread = viewer.notificationFeedEvents.edges.filter(
    ({ node }: { node: { is_read: boolean } }) => !node.is_read,
  );
  // The bell counts 1 broken connection, 5 to-do cards and the unread notifications. With 3 unread
  // ones it shows 9. Opening the inbox takes care of the unread ones, which leaves 6.
  await bellShows(1 + 5 + unread.length);

  await bell.click();
  await bellShows(6);
  await page.getByRole('heading', { name: 'New', exact: true }).waitFor();

  await button(page, 'Fix Connection').first().click();
  await signInToBank(page);
  await page.getByRole('heading', { name: 'Action Needed' }).waitFor({ state: 'detached' });
  // Repairing the connection removes the one item under "Action Needed", so the 5 to-do cards
  // remain.
  await bellShows(5);

  await button(page, 'Categorize').click();
  await page.getByText('Groceries', { exact: true }).locator(IN_FRONT).first().click();
  await bellShows(4);

  // Makes the dismissal fail on the server. The card must then stay at "2 of 5", and pressing the
  // same button again must work.
  await app.service('POST', '/test/controls', {
    user: SAM,
    operation: 'DismissTodoCard',
    status: 500,
  });
  await button(page, 'Got it').click();
  await page.getByText('We couldn’t dismiss that').waitFor();
  await page.getByText('2 of 5').waitFor();
  await button(page, 'Got it').click();
  await bellShows(3);

  const [viewAll, looksGood] = [button(page, 'View all').last(), button(page, 'Looks good')];
  // isVisible() answers at once without waiting, so the third card must have arrived before the
  // next line decides whether the full list has to be opened.
  await page.getByText('3 of 5').waitFor();
  if (!(await looksGood.isVisible())) await viewAll.click();
  await looksGood.click();
  await bellShows(2);

  // Reads last month's spending only now, because the bank connection was repaired above and may
  // have delivered more transactions.
  const { todoCards } = (
    await ask(`{ viewer { todoCards {
      ... on MonthlySpendReviewCard { details { amountSpentCents } } } } }`)
  ).viewer;
  // Cards of other types come back without details, because the query selects that field for the
  // monthly review alone. Its presence therefore identifies the card.
  const { amountSpentCents } = todoCards.find((card: { details?: object }) => card.details).details;
  await page.getByText(`Spent ${wholeDollars(amountSpentCents)}`).waitFor();
  await button(page, 'See spending').click();
  await page.getByText('TO-DO LIST').waitFor({ state: 'detached' });
  await page
    .getByRole('tab', { name: 'Spending', selected: true })
    .first()
    .waitFor({ state: 'attached' });
  await bellShows(1);
  await followLink(page, '/dashboard/inbox');
  // Putting a card off counts as dealing with it, so the bell loses its last number here as well.
  await button(page, 'Remind me later').click();
  await page.getByText(/all caught up/).waitFor();
  await bellShows(0);

  await page.reload();
  // Shows that the dashboard has loaded. Without this wait, the count of 0 in the next line could
  // come from a page that is still empty.
  await page.getByText('Stay ahead of bills').first().waitFor();
  assert.equal(await button(page, 'Create an alert').count(), 0);
  await followLink(page, '/dashboard/inbox');
  await page.getByRole('heading', { name: 'Earlier' }).waitFor();
  assert.equal(
    await page.getByRole('heading', { name: /^(TO-DO LIST|Action Needed|New)$/ }).count(),
    0,
  );
  // The service must agree with the page, so the number was not merely hidden in the browser.
  assert.equal((await ask('{ viewer { badgeItems { total } } }')).viewer.badgeItems.total, 0);
});

test('the feed shows all notifications, and tapping one opens its transaction or form', async () => {
  // The previous test ends in the inbox, which has to be closed before the bell can be pressed.
  await button(page, 'Close Modal').last().click();
  await app.service('POST', '/test/cancellation/ticket', {
    user: SAM,
    name: 'Netflix',
    status: 'needs_more_info',
  });
  const { viewer } = await ask(
    '{ viewer { notificationFeedEvents { edges { node { data transaction { amount shortName } } } } } }',
  );
  const events: { data: { kind: string }; transaction: { amount: number; shortName: string } }[] =
    viewer.notificationFeedEvents.edges.map(({ node }: { node: object }) => node);
  await bell.click();

  // Recognises a notification by the age at its start, for example "3 days ago - " or "less than a
  // minute ago - ".
  const rows = page.getByText(/^(\d+ \w+|less than a minute) ago - /);
  // Scrolls to the last row of each batch of 20 to make the feed load the next one. With 45 events
  // it scrolls to rows 20 and 40 and then waits for row 45. With 20 or fewer it does not scroll.
  for (let shown = 20; shown < events.length; shown += 20) {
    await rows.nth(shown - 1).scrollIntoViewIfNeeded();
  }
  await rows.nth(events.length - 1).waitFor();
  // An exact count also notices rows that were loaded twice, which waiting for the last row would
  // not.
  await eventually(async () => assert.equal(await rows.count(), events.length));

  const { amount, shortName } = events.find(({ data }) => data.kind === 'bank_fee')!.transaction;
  await page
    .getByText(`You were charged ${dollars(amount)}: ${shortName}.`)
    .filter({ visible: true })
    .first()
    .click();
  await page.getByText(shortName, { exact: true }).filter({ visible: true }).first().waitFor();
  await button(page, 'Close Modal').last().click();

  await button(page, 'Fix This').click();
  await page.getByText('We need more information').locator(IN_FRONT).first().waitFor();
  await button(page, 'Fix This').waitFor({ state: 'detached' });
});

test('after a failed save, the form for a balance alert keeps its entries, and a retry adds one alert', async () => {
  await followLink(page, '/link/createbalancealert');
  await button(page, /^Harborview Bank/).click();
  await button(page, /^Summit Card Services/).click();
  await button(page, 'goes below').click();
  await button(page, 'Above').click();
  await button(page, '$100.00').click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('1500');
  await button(page, 'Save amount').click();

  // Has to come directly before the save that should fail, so that the retry below goes through.
  await failOnce(app, 'AddBalanceAlert');
  await button(page, 'Save alert').click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'OK').click();
  // The direction and the amount differ from what the form started with, so seeing both proves
  // that the entries survived and the form was not reset.
  await button(page, 'goes above').waitFor();
  await button(page, '$1,500.00').waitFor();

  await button(page, 'Save alert').click();
  await button(page, 'Save alert').waitFor({ state: 'detached' });
  const { viewer } = await ask(
    '{ viewer { balanceAlerts { edges { node { account { name } direction amount active } } } } }',
  );
  // Picks the new alert by its amount, so that other alerts of this user do not matter: 1500
  // dollars are 150_000 cents. The comparison expects exactly one, so a failed attempt that was
  // stored anyway would show up as a second.
  const saved = viewer.balanceAlerts.edges.filter(
    ({ node }: { node: { amount: number } }) => node.amount === 150_000,
  );
  const account = { name: 'Summit Cash Back' };
  assert.deepEqual(saved, [
    { node: { account, direction: 'above', amount: 150_000, active: true } },
  ]);
});
