/*
 * Works the rows of the transactions list by touch, on one signed-in page that all the tests
 * share. The first test has to run first, because it closes the tips that would otherwise cover
 * the rows. Whether a row's actions are open is read from the number of `Rename transaction`
 * buttons, which is 0 when all rows are closed.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { middleOf } from './support/finger.ts';
import { failOnce } from './support/service.ts';
import { button, signIn } from './support/signIn.ts';
import { swipeRow } from './support/swipeRow.ts';

const app = await startApp({ after });

const page = await app.openPhone();
await signIn(page);
await button(page, 'Not now').click();
await page.getByRole('tab', { name: 'Transactions' }).click();

const rows = page.getByTestId('transaction_row');
const rename = button(page, 'Rename transaction');

test('the first visit to the list of transactions shows two tips about its gestures', async () => {
  await page.getByText('Got it!').click();
  // The second tip usually appears during the long press. If it appears earlier, it covers the
  // rows, so it has to be closed first.
  const second = page.getByText('OK!');
  // Records whether the handler has already closed the tip, so that it is clicked exactly once,
  // either there or after the long press.
  let isThere = true;
  const closeEarly = async () => {
    await second.click();
    isThere = false;
  };
  await page.addLocatorHandler(second, closeEarly, { times: 1 });
  // Holding for 800 ms makes this a long press, which selects the row for editing instead of
  // opening it.
  await rows.nth(2).click({ delay: 800 });
  // From here on the tip is closed explicitly, and a handler that is still registered could
  // compete with that click.
  await page.removeLocatorHandler(second);
  await page.getByText('Edit 1 transaction', { exact: true }).waitFor();
  await button(page, 'Go Back').click();
  if (isThere) await second.click();
  await rename.waitFor({ state: 'detached' });
  await second.waitFor({ state: 'detached' });
});

test('swiping far enough opens a row’s actions, and a tap or swipe on another row closes them', async () => {
  // A swipe of 40 pixels must not open the row, while the later one of 50 must. The pause lets a
  // late opening show up before the count.
  await swipeRow(rows.nth(2), -40);
  await swipeRow(rows.nth(2), 60);
  await page.waitForTimeout(300);
  assert.equal(await rename.count(), 0);
  await swipeRow(rows.nth(2), -50);
  await rename.waitFor();

  await swipeRow(rows.nth(4), -150);
  await page.waitForTimeout(300);
  // Exactly one button means that row 4 has opened and row 2 has closed. Two would mean that both
  // are open.
  await eventually(async () => assert.equal(await rename.count(), 1));
  await rows.nth(3).tap();
  await rename.waitFor({ state: 'detached' });
  // The tap must not open the transaction, whose details also have a `Rename` button.
  assert.equal(await button(page, 'Rename').count(), 0);
});

test('tags that fail to save stay selected, and the next attempt adds them once', async () => {
  await failOnce(app, 'SetTagsToTransaction');
  const row = rows.nth(2);
  await swipeRow(row, -150);
  await button(page, 'Add tags').click();
  const kids = page.getByRole('checkbox', { name: 'Kids' });
  await kids.click();
  await button(page, 'Apply').click();
  // A trial click does all the checks of a real one without pressing, so it proves that the
  // message is visible and not covered.
  await page.getByText('Failed to apply tags', { exact: true }).click({ trial: true });
  // The tag has to be still checked, because the second `Apply` follows without selecting it
  // again.
  await eventually(async () => assert.equal(await kids.isChecked(), true));

  await button(page, 'Apply').click();
  await page.getByText('Tag Added', { exact: true }).waitFor();
  // `waitFor` accepts only a single match, so a tag that was added twice would fail here.
  await row.getByText('Kids').waitFor();
});

test('a quick finger that moves at a slant opens a row’s actions, and a steeper one scrolls the list', async () => {
  // This path goes 150 pixels sideways and 120 up, so it counts as a swipe. The next goes 120
  // sideways and 210 up, so it has to scroll the list and leave the row's horizontal position
  // unchanged.
  await swipeRow(rows.nth(3), -150, -120);
  await rename.waitFor();

  const row = rows.nth(5);
  const { x, y } = await middleOf(row);
  await swipeRow(row, -120, -210);
  const scrolled = await middleOf(row);
  assert.ok(scrolled.y < y - 100);
  assert.equal(scrolled.x, x);
});
