/*
 * Moves a simulated finger over the app and checks how the drawer, a chart, a list and a sheet
 * respond. The tests share one signed-in phone and depend on their order, because each starts on
 * the screen that the one before it left. For instance, the long press selects the row whose
 * category sheet the last test opens.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { button, signIn } from './support/signIn.ts';

const app = await startApp({ after });

const page = await app.openPhone();
await signIn(page);
await button(page, 'Not now').tap();

/**
 * The x position of the tab list in px while the drawer is open. It is compared exactly, so a
 * half-open drawer does not count.
 */
const DRAWER = 306;

/**
 * Waits until the settings drawer is completely open, or closed if `drawer` is false. A press while
 * the drawer moves may have no effect.
 */
const isOpen = (drawer: boolean) =>
  page.waitForFunction(
    (place) => document.querySelector('[role=tablist]')!.getBoundingClientRect().x === place,
    drawer ? DRAWER : 0,
  );

test('a finger can pull the settings drawer in from the edge and push it back', async () => {
  // The finger stops at x = 208, short of 306, so the app has to finish the movement itself.
  await moveFinger(page, { x: 8, y: 500 }, [200, 5]);
  await isOpen(true);
  await moveFinger(page, { x: 250, y: 500 }, [-200, 5]);
  await isOpen(false);
});

test('a finger that is held on a chart before it moves shows values instead of scrolling the page', async () => {
  await page.getByRole('button', { name: /^Checking, / }).tap();
  await page.getByText('Everyday Checking', { exact: true }).tap();
  const range = page.getByText('3M', { exact: true });
  await range.waitFor();
  const { y } = await middleOf(range);
  const onChart = { x: 200, y: y - 100 };
  const day = page.getByText(/^as of /);
  await moveFinger(page, onChart, [0, 60], {
    restMs: 300,
    beforeLifting: () => day.waitFor(),
  });
  await day.waitFor({ state: 'detached' });
  assert.equal((await middleOf(range)).y, y);

  // Without the rest, the same starting point must scroll the page.
  await moveFinger(page, onChart, [0, -100]);
  assert.ok((await middleOf(range)).y < y - 50);
  // Waits until the page has stopped scrolling. An earlier tap would only stop the scrolling, and
  // not press the button.
  await page.waitForTimeout(500);
  await page.getByLabel('Back button').tap();
});

test('a list scrolls when a finger drags its rows, and reloads when it is pulled down', async () => {
  await page.getByRole('tab', { name: 'Transactions' }).tap();
  await page.getByText('Got it!').tap();
  await page.getByText('OK!').tap();
  const row = page.getByTestId('transaction_row').nth(3);
  const { x, y } = await middleOf(row);
  await moveFinger(page, { x, y }, [0, -150]);
  assert.ok((await middleOf(row)).y < y - 100);
  // Pulls further than the 150 px of the drag before, to bring the list back to its top. The next
  // pull reloads only from there.
  await moveFinger(page, { x, y }, [0, 400]);
  await page.waitForTimeout(300);
  assert.equal((await middleOf(row)).y, y);

  // Starts to listen before the pull, because the response could arrive while the finger still
  // moves.
  const answer = page.waitForResponse((response) => response.url().includes('graphql'));
  await moveFinger(page, { x, y }, [0, 250]);
  await answer;
});

test('a long press on a row selects that row and no other', async () => {
  await moveFinger(page, await middleOf(page.getByTestId('transaction_row').nth(3)), [0, 0], {
    restMs: 900,
  });
  await page.getByText('Edit 1 transaction').waitFor();
});

test('pulling a sheet down scrolls it to its top before it closes the sheet', async () => {
  await page.getByText('Category', { exact: true }).tap();
  const sheet = page.getByText('Change category');
  const entry = page.getByText('Business', { exact: true });
  await entry.waitFor();
  await page.waitForTimeout(100);
  const place = await middleOf(entry);
  await moveFinger(page, place, [0, -150]);
  assert.ok((await middleOf(entry)).y < place.y - 100);
  await moveFinger(page, place, [0, 250]);
  // A trial click presses nothing, but succeeds only if the sheet's title is still there and can
  // be clicked.
  await sheet.click({ trial: true });

  await page.waitForTimeout(300);
  // The same pull as before now closes the sheet, because its content is already at the top.
  await moveFinger(page, place, [0, 250]);
  await sheet.waitFor({ state: 'detached' });
});
