/*
 * Edits selected transactions together, first by tagging thirty rows and undoing it, then by
 * renaming one. Both tests use the page opened at the top. failOnce makes the next request of the
 * named operation fail, so each test first checks that the form keeps its input and then sends it
 * again.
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

const rows = page.getByTestId('transaction_row');
/**
 * Locators are evaluated at each use, so these two follow the current ticks.
 */
const ticked = page.getByRole('checkbox', { checked: true });
const open = page.getByRole('checkbox', { checked: false });

/** The rows in sight that show a tag. */
const countTagged = (name: string) => rows.getByText(name, { exact: true }).count();

async function selectThirty(): Promise<void> {
  // Holding the mouse button down for 700 ms starts the selection with the first row ticked.
  await rows.first().click({ delay: 700 });
  await page.getByText('Edit 1 transaction', { exact: true }).waitFor();
  for (let count = 2; count <= 30; count += 1) {
    // The list draws only what is near, and the menu covers its end.
    const inSight = open.first();
    await inSight.scrollIntoViewIfNeeded();
    // Ticking the row removes it from open, so first() finds another one next time. Waiting for
    // the new number prevents a second click on the same row, which would untick it.
    await inSight.click();
    await page.getByText(`Edit ${count} transactions`, { exact: true }).waitFor();
  }
}

test('thirty transactions get a tag at the second try, and lose it again', async () => {
  await selectThirty();

  await failOnce(app, 'SetTransactionTagsForTransactions');
  await button(page, 'Apply Tags').click();
  const tag = page.getByRole('checkbox', { name: 'Home Project', exact: true });
  await tag.click();
  await button(page, 'Apply').click();
  // A trial click performs no click but fails if something covers the message.
  await page
    .getByText('There was an error applying tags to these transactions.')
    .first()
    .click({ trial: true });
  await eventually(async () => assert.equal(await tag.isChecked(), true));

  await button(page, 'Apply').click();
  await page.getByText('Applied 1 tag to 30 transactions').first().waitFor();
  await page.getByRole('tab', { name: 'Transactions' }).waitFor();
  assert.equal(await ticked.count(), 0);
  // Counted before undoing, as the number to compare with at the end.
  const tagged = await countTagged('Home Project');

  // The answer is lost, and asking again reverts nothing twice.
  await failOnce(app, 'UndoRecentTransactionTagBatch', { drop: true });
  await button(page, 'Undo').click();
  await page.getByText('Error Undoing Transactions Changes').first().waitFor();
  await button(page, 'Undo').click();
  await page.getByText('Reverted tags change for 30 transactions').first().waitFor();
  // Some had the tag before, and keep it.
  assert.ok((await countTagged('Home Project')) < tagged);
});

test('a new name is kept when it could not be saved', async () => {
  // The previous test ended with nothing selected, so a new selection is started.
  await rows.first().click({ delay: 700 });
  await failOnce(app, 'RenameTransactions');
  await button(page, 'Rename Transactions').click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('A name of my own');
  await button(page, 'Apply to 1 transaction').click();
  await page
    .getByText('There was an error renaming this transaction.')
    .first()
    .click({ trial: true });
  await eventually(async () => assert.equal(await name.inputValue(), 'A name of my own'));
  await button(page, 'Apply to 1 transaction').click();
  await rows.first().getByText('A name of my own').waitFor();
});
