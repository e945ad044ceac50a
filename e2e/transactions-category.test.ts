/*
 * Changes the category of a purchase from the list and from its details. The tests share one page
 * and build on each other: the icon test moves the purchase to Education, the test about budgets
 * leaves its details open, and the last one changes Education to Pets there. A second purchase is
 * used to check the toast.
 */
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { openTransactionsTab } from './support/openTransactionsTab.ts';
import { failOnce } from './support/service.ts';
import { button } from './support/signIn.ts';

const app = await startApp({ after });

const page = await openTransactionsTab(app);

// A purchase can go to any expense without a question.
const rows = page.getByTestId('transaction_row');
// The dashboard behind the list has rows too.
const icons = rows.locator('..').getByTestId('transaction_category');
// allTextContents does not wait, so the rows must be there first. If rows 0 and 2 are income or
// transfers, position is 1 and next is 3.
await rows.first().waitFor();
const [position = 0, next = 0] = (await rows.allTextContents()).flatMap((text, index) =>
  /\+\$|Transfer|Payment/.test(text) ? [] : [index],
);

test('a touch beside the categories puts them away', async () => {
  await icons.nth(position).click();
  await button(page, 'Education').waitFor();
  // A click at coordinates does not wait for an animation to end, unlike a click on a locator,
  // hence the pause before it.
  await page.waitForTimeout(500);
  await page.mouse.click(20, 500);
  await button(page, 'Education').waitFor({ state: 'detached' });
});

test('the icon of a row changes its category, and the next try makes up for a failure', async () => {
  await failOnce(app, 'SetTransactionCategory');
  await icons.nth(position).click();
  await button(page, 'Education').click();
  // OK closes the error message. The categories are still open behind it for the second attempt.
  await button(page, 'OK').click();

  await button(page, 'Education').click();
  await page.getByText('Category updated', { exact: true }).waitFor();
  await button(page, 'Education').waitFor({ state: 'detached' });
});

test('the Tab key leads to the button of a toast, which waits for the user', async () => {
  const toast = page.getByText('Category updated', { exact: true });
  // The toast of the previous test has the same text and would otherwise be taken for the new one.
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

test('leaving it out of the budget asks where, and shows the answer', async () => {
  await rows.nth(position).click();
  await button(page, /^Ignore/).click();
  await button(page, 'Ignore from Budgets').click();
  await button(page, /^Ignore Budgets/).waitFor();
});

test('the detail changes it too, and offers to make it a rule', async () => {
  await button(page, 'Education').click();
  await button(page, 'Pets').click();
  await button(page, 'Education').waitFor({ state: 'detached' });
  await button(page, 'Pets').waitFor();

  await button(page, 'Creates a new transaction rule for matching transactions').last().click();
  await page.getByText('Apply these updates...').waitFor();
});
