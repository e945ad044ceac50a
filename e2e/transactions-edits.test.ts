/*
 * Renames a transaction, adds a note and a tag in its details, and finally checks its row in the
 * list. The details of the fourth row are opened once at the top and stay open until the last test
 * closes them, so each test continues where the previous one stopped. The last test needs the name
 * and the note saved before it.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { openTransactionsTab } from './support/openTransactionsTab.ts';
import { failOnce } from './support/service.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

const page = await openTransactionsTab(app);
// nth counts from zero. The last test looks for the changes in the same position.
await page.getByTestId('transaction_row').nth(3).click();
await button(page, 'Rename').waitFor();

/** Whether a person could read it: a toast behind the sheet is in the page as well. */
const seeInFront = (text: string) => page.getByText(text).click({ trial: true });

test('a name that could not be saved stays in its sheet, and the next try saves it', async () => {
  // Only one request fails, so the second press of Save goes through with the text still in the
  // field.
  await failOnce(app, 'RenameTransaction');
  await button(page, 'Rename').click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('A name of my own');
  await button(page, 'Save').click();
  await seeInFront('There was an error renaming this transaction.');
  await eventually(async () => assert.equal(await name.inputValue(), 'A name of my own'));

  await button(page, 'Save').click();
  await page.getByText('Transaction renamed').waitFor();
  // Waits for the sheet to close, so that the next test starts from the details.
  await name.waitFor({ state: 'detached' });
});

test('a note that could not be saved stays in its sheet, and the next try saves it', async () => {
  await failOnce(app, 'SetTransactionNote');
  await button(page, 'Note').click();
  const note = page.getByPlaceholder('Enter here...');
  await note.fill('Paid for Ann');
  await button(page, 'Save').click();
  await seeInFront('Failed to update note');
  await eventually(async () => assert.equal(await note.inputValue(), 'Paid for Ann'));

  await button(page, 'Save').click();
  await page.getByText('Note added').waitFor();
  await note.waitFor({ state: 'detached' });
});

test('the tag for taxes turns on the switch for taxes', async () => {
  // Only the tag is set here; the switch must follow by itself.
  await button(page, /Tags Row/).click();
  await page.getByRole('checkbox', { name: 'Tax Deductible', exact: true }).click();
  await button(page, 'Apply').click();
  await page.getByRole('switch', { name: /Tax Deductible/, checked: true }).waitFor();
});

test('the row in the list shows every change', async () => {
  await page
    .getByRole('button', { name: /^(Go back|Back|Close)/i })
    .first()
    .click();
  const row = page.getByTestId('transaction_row').nth(3);
  await row.getByText('A name of my own').waitFor();
  await eventually(async () =>
    assert.match((await row.getAttribute('aria-label')) ?? '', /This transaction has a note/),
  );
});
