/*
 * Makes single and bulk changes to transactions and checks that a failed request loses nothing the
 * user entered. The tests share one page and run in order: renaming opens the details of the row
 * plain, the note and tag tests continue there, and the next one goes back to the list. The
 * category tests use the rows position and next, and the test about budgets again leaves the
 * details open for the one that follows. The bulk tests start by returning to the list of
 * transactions. Wherever failOnce is called, it comes before the request it should affect.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { openTransactionsTab } from './support/openTransactionsTab.ts';
import { failOnce } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

const page = await openTransactionsTab(app);

const rows = page.getByTestId('transaction_row');
// Looks only in the rows of the list, because the dashboard behind it also shows transactions with
// icons.
const icons = rows.locator('..').getByTestId('transaction_category');
// allTextContents and evaluateAll read what is there without waiting, so a first row must exist
// before they run. With income in row 0 and a transfer in row 2, the indexes kept are 1, 3 and so
// on, which makes position 1 and next 3.
await rows.first().waitFor();
// Finds two purchases. Income is unsuitable, because the app asks for a confirmation before it
// moves income to an expense category.
const [position = 0, next = 0] = (await rows.allTextContents()).flatMap((text, index) =>
  /\+\$|Transfer|Payment/.test(text) ? [] : [index],
);
// Finds a transaction without a note, because the tests add one. Skips the first rows, because other
// tests change these.
const labels = await rows.evaluateAll((all) => all.map((row) => row.getAttribute('aria-label')));
/**
 * Row 3 is the earliest that can be chosen. A row without a label counts as having no note.
 */
const plain = labels.findIndex((label, index) => index > 2 && !label?.includes('has a note'));

/**
 * Checks that nothing covers a text. A toast behind the sheet would also be in the page, but users
 * could not see it.
 */
const seeInFront = (text: string) => page.getByText(text).click({ trial: true });

test('if renaming a transaction fails, the form keeps the new name for another attempt', async () => {
  // Opens the details, which stay open for the next two tests.
  await rows.nth(plain).click();
  await failOnce(app, 'RenameTransaction');
  await button(page, 'Rename').click();
  const name = page.getByRole('textbox', { name: 'Name' });
  await name.fill('A name of my own');
  await button(page, 'Save').click();
  await seeInFront('There was an error renaming this transaction.');
  // inputValue returns the current text without waiting for a particular one, so the comparison is
  // repeated.
  await eventually(async () => assert.equal(await name.inputValue(), 'A name of my own'));

  // failOnce affected just the first request, so the same press now succeeds without typing the
  // name again.
  await button(page, 'Save').click();
  await page.getByText('Transaction renamed').waitFor();
  await name.waitFor({ state: 'detached' });
});

test('if saving a note fails, the form keeps the note for another attempt', async () => {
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

test('the tag Tax Deductible turns on the switch with the same name', async () => {
  // Continues in the same details. The switch is not touched; applying the tag alone must turn it
  // on.
  await button(page, /Tags Row/).click();
  await page.getByRole('checkbox', { name: 'Tax Deductible', exact: true }).click();
  await button(page, 'Apply').click();
  await page.getByRole('switch', { name: /Tax Deductible/, checked: true }).waitFor();
});

test('the row of a renamed transaction with a note shows the new name and the note', async () => {
  // Several buttons may match this pattern, and click refuses a locator with more than one match,
  // so first() picks one.
  await page
    .getByRole('button', { name: /^(Go back|Back|Close)/i })
    .first()
    .click();
  const row = rows.nth(plain);
  await row.getByText('A name of my own').waitFor();
  await eventually(async () =>
    assert.match((await row.getAttribute('aria-label')) ?? '', /This transaction has a note/),
  );
});

// Registers one test per way of closing. as const keeps each pair a tuple, so close has the type
// of a function rather than of string or function.
for (const [way, close] of [
  ['a tap next to the categories', () => page.mouse.click(20, 500)],
  ['the Escape key', () => page.keyboard.press('Escape')],
] as const) {
  test(`${way} closes the list of categories`, async () => {
    await icons.nth(position).click();
    await button(page, 'Education').waitFor();
    // Both ways act on the page as a whole and so do not wait for the list to stop moving, as a
    // click on a locator would.
    await page.waitForTimeout(500);
    await close();
    await button(page, 'Education').waitFor({ state: 'detached' });
  });
}

test('the icon in a transaction’s row can change the category, even after a failed attempt', async () => {
  await failOnce(app, 'SetTransactionCategory');
  await icons.nth(position).click();
  await button(page, 'Education').click();
  // Dismisses the error. The list of categories is still open, so Education can be pressed again
  // at once.
  await button(page, 'OK').click();

  await button(page, 'Education').click();
  await page.getByText('Category updated', { exact: true }).waitFor();
  await button(page, 'Education').waitFor({ state: 'detached' });
});

test('a toast stays open while its button has the keyboard focus', async () => {
  const toast = page.getByText('Category updated', { exact: true });
  // The toast of the previous test has the same text, so it must be gone before a new one can be
  // recognized.
  await toast.waitFor({ state: 'detached' });
  const other = icons.nth(next);
  await other.click();
  await button(page, 'Education').click();
  await toast.waitFor();
  await button(page, 'Education').waitFor({ state: 'detached' });
  const search = page.getByPlaceholder(/search/i);
  const focused = page.locator(':focus');
  await search.focus();
  await page.keyboard.press('Tab');
  const rule = button(page, /^Creates a new transaction rule/).and(focused);
  await rule.waitFor();
  await page.waitForTimeout(4000);
  await rule.waitFor();
  await page.keyboard.press('Tab');
  await search.and(focused).waitFor();
});

test('a user can choose to ignore a transaction only in budgets', async () => {
  await rows.nth(position).click();
  await button(page, /^Ignore/).click();
  await button(page, 'Ignore from Budgets').click();
  await button(page, /^Ignore Budgets/).waitFor();
});

test('after a transaction’s category is changed in its details, the app offers to create a rule', async () => {
  // Relies on the open details of the previous test and on the category Education that the icon
  // test chose.
  await button(page, 'Education').click();
  await button(page, 'Pets').click();
  await button(page, 'Education').waitFor({ state: 'detached' });
  await button(page, 'Pets').waitFor();

  await button(page, 'Creates a new transaction rule for matching transactions').last().click();
  await page.getByText('Apply these updates...').waitFor();
});

/**
 * Both locators are evaluated anew at each use, so a row moves from open to ticked once its
 * checkbox changes.
 */
const ticked = page.getByRole('checkbox', { checked: true });
const open = page.getByRole('checkbox', { checked: false });

/**
 * Returns how many of the rendered rows show the tag. The list renders only the rows near the
 * visible ones.
 */
const countTagged = (name: string) => rows.getByText(name, { exact: true }).count();

async function selectThirty(): Promise<void> {
  await followLink(page, '/dashboard/transactions');
  // A press of 700 ms starts the selection and ticks this row, which is why the loop counts from
  // 2.
  await rows.first().click({ delay: 700 });
  await page.getByText('Edit 1 transaction', { exact: true }).waitFor();
  for (let count = 2; count <= 30; count += 1) {
    // Scrolls down row by row, because the list renders only the rows near the visible ones.
    const inSight = open.first();
    await inSight.scrollIntoViewIfNeeded();
    await inSight.click();
    // The new number proves that the tick has registered. Without this wait, open.first() could
    // find the same row again and untick it.
    await page.getByText(`Edit ${count} transactions`, { exact: true }).waitFor();
  }
}

test('applying a tag to thirty transactions can be retried after a failure, and can then be undone', async () => {
  await selectThirty();

  await failOnce(app, 'SetTransactionTagsForTransactions');
  await button(page, 'Apply Tags').click();
  const tag = page.getByRole('checkbox', { name: 'Home Project', exact: true });
  await tag.click();
  await button(page, 'Apply').click();
  await page
    .getByText('There was an error applying tags to these transactions.')
    .first()
    .click({ trial: true });
  await eventually(async () => assert.equal(await tag.isChecked(), true));

  await button(page, 'Apply').click();
  await page.getByText('Applied 1 tag to 30 transactions').first().waitFor();
  await page.getByRole('tab', { name: 'Transactions' }).waitFor();
  assert.equal(await ticked.count(), 0);
  const tagged = await countTagged('Home Project');

  // The service undoes the changes, but its response is lost. The second request must not undo
  // anything again.
  await failOnce(app, 'UndoRecentTransactionTagBatch', { drop: true });
  await button(page, 'Undo').click();
  await page.getByText('Error Undoing Transactions Changes').first().waitFor();
  await button(page, 'Undo').click();
  await page.getByText('Reverted tags change for 30 transactions').first().waitFor();
  // Some tagged rows may remain, because their transactions already had the tag before and keep it.
  assert.ok((await countTagged('Home Project')) < tagged);
});

test('if renaming selected transactions fails, the form keeps the new name', async () => {
  // Nothing is selected after the previous test, so a long press starts again with one row.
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
