/*
 * Imports a card statement from a CSV file and checks that its transactions arrive once, even when
 * requests fail or the file is imported again. The tests share one page and build on each other:
 * the first leaves the screen that offers another file, the second imports two transactions, the
 * third replaces them, and the last counts them in the list.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { SCREEN_WITHOUT_DASHBOARD, SAMPLE, startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

const page = await app.openPhone({ user: SAMPLE.email, link: SCREEN_WITHOUT_DASHBOARD });
await followLink(page, '/link/applecard');

/**
 * Starts waiting for the file dialog before the click, because the event would otherwise be
 * missed. Without any lines, the file has zero bytes, which is how the first test makes an empty
 * one. Name and type stay the same, so files differ only in their content.
 */
async function choose(name: string, ...lines: string[]): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  const file = { name: 'statement.csv', mimeType: 'text/csv' };
  await (await chooser).setFiles({ ...file, buffer: Buffer.from(lines.join('\n')) });
}

const failOnce = (control: object) =>
  app.service('POST', '/test/controls', { user: SAMPLE.email, ...control });

/**
 * The rows follow the seven columns of this header. Their dates give the import its title,
 * February 2026, and the shared ending of the merchants lets one search find both.
 */
const HEADER = 'Transaction Date,Clearing Date,Description,Merchant,Category,Type,Amount (USD)';
const CAFE = '02/05/2026,02/06/2026,CAFE,Cafe of the Statement,Food,Purchase,7.50';
const BOOKS = '02/08/2026,02/09/2026,BOOKS,Books of the Statement,Books,Purchase,32.50';

test('the app reports a file that is empty or not a statement', async () => {
  await choose('Choose a statement', 'name,phone', 'Ada,1');
  await page.getByText('something is wrong with the statement').waitFor();
  await choose('Choose another');
  await page.getByText('the statement you are trying to upload is empty').waitFor();
});

test('a statement is imported only once, despite failures', async () => {
  // The first of three attempts. It fails at this request, the second loses its response, and the
  // third must still report two transactions, as many as the file has rows.
  await failOnce({ path: '/api/sign-s3', status: 500 });
  await choose('Choose another', HEADER, CAFE, BOOKS);
  await page.getByText('We ran into an error processing your statement').waitFor();

  // The service imports the statement, but its response is lost. Another attempt must not import
  // the transactions twice.
  await failOnce({ operation: 'ImportAppleCardTransactions', drop: true });
  await button(page, 'Try again').click();
  await button(page, 'Do this later').waitFor();
  await button(page, 'Try again').click();
  await page.getByText('2 Transactions Imported').waitFor();
  await page.getByText('Apple Card - February 2026').waitFor();
  await eventually(async () => assert.equal(await page.getByTestId('transaction_row').count(), 2));
  await button(page, 'Done').click();
});

test('importing a statement again replaces its transactions if the user agrees', async () => {
  await followLink(page, '/link/applecard');
  // The same content as before, so the app must recognize the statement and ask first.
  await choose('Choose a statement', HEADER, CAFE, BOOKS);
  await page.getByText("We've seen this statement before...").waitFor();
  await button(page, 'Yes, replace').click();
  await page.getByText('2 Transactions Imported').waitFor();
  await button(page, 'Done').click();
});

test('each imported transaction appears in the list exactly once', async () => {
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByPlaceholder(/search/i).fill('of the Statement');
  // `first()` is needed because waiting on a locator with several matches throws. The counts below
  // then decide: had the second import added to the first, each merchant would appear twice.
  await page.getByText('Books of the Statement').first().waitFor();
  await eventually(async () =>
    assert.equal(await page.getByText('Books of the Statement').count(), 1),
  );
  await eventually(async () =>
    assert.equal(await page.getByText('Cafe of the Statement').count(), 1),
  );
});
