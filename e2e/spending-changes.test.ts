/*
 * Changes last month's transactions through the app and checks that the cards of the Spending tab
 * follow. The expected figures come from the service: a test reads them before its change, works
 * out the effect, and compares that with what seeMonth returns once the cards agree with the
 * service. Page and data are shared and changes are not undone, so a test must take its own
 * starting figures and leave the page on last month. Amounts are in cents.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { LAST_MONTH } from './support/days.ts';
import { inFront } from './support/hands.ts';
import { wholeDollars } from './support/money.ts';
import { askAs } from './support/service.ts';
import { followLink } from './support/session.ts';
import { button } from './support/signIn.ts';
import { openSpending, seeRow, stepBack } from './support/spending.ts';

const app = await startApp({ after });
const ask = await askAs(app);
const page = await openSpending(app, { after });
await stepBack(page, 1);

/**
 * The aliases become the keys of the result, so they must match the names in the type. budgeted
 * leaves out what is ignored in budgets, while spent still contains it.
 */
const readMonth = (): Promise<Record<'spent' | 'budgeted' | 'ignored', number>> =>
  ask(`spent: transactionAmountSum(${LAST_MONTH}, type: spent)
    budgeted: transactionAmountSum(${LAST_MONTH}, type: spent, excludeIgnoredFrom: [budget])
    ignored: transactionAmountSum(${LAST_MONTH}, type: ignored)`);

/** Waits until every card shows the service's current amounts, without pulling to refresh. */
async function seeMonth() {
  // The service is asked once, before the cards are read. Call seeMonth only when the change has
  // reached the service; otherwise the cards would be held against outdated amounts.
  const month = await readMonth();
  await seeRow(page.getByTestId('spending-summary'), 'Total Spend', wholeDollars(month.spent));
  await page.getByTestId('donut-total').getByText(wholeDollars(month.spent)).waitFor();
  await page
    .getByTestId('spend-limit')
    .getByText(`You spent ${wholeDollars(month.budgeted)},`)
    .waitFor();
  await seeRow(page.getByTestId('non-spending'), 'Ignored', wholeDollars(month.ignored));
  // Compares only the end of the description, because the bar's income is named before its total
  // spend.
  await page
    .getByTestId('period-bars')
    .locator(`[aria-description$="total spend ${wholeDollars(month.spent)}"]`)
    .waitFor();
  const { top } = await ask(
    `top: spendingByCategories(${LAST_MONTH}) { amount transactionCategory { label } }`,
  );
  // Follows the service's order and stops after five categories; with fewer, slice returns what
  // there is.
  for (const { amount, transactionCategory } of top.slice(0, 5)) {
    await seeRow(
      page.getByTestId('spending-breakdown'),
      transactionCategory.label,
      wholeDollars(amount),
    );
  }
  return month;
}

/**
 * Covered screens may still be in the document. The last match is pressed, which belongs to the
 * screen in front if later screens come later in the document.
 */
const leave = () =>
  page
    .getByRole('button', { name: /^(Close|Go back|Back)/ })
    .last()
    .click();

async function largestPurchase(): Promise<{ amount: number; shortName: string }> {
  // The filter has to select the same purchase as the first row of the card, because the tests
  // take the amount from here and then press that row with openLargest.
  const { list } = await ask(`list: largestNonSubscriptionTransactions(${LAST_MONTH}, limit: 1,
    excludeCategoryIconKeys: [bills_utilities]) { amount shortName }`);
  return list[0];
}

const openLargest = () =>
  page.getByTestId('largest_purchases').getByTestId('transaction_row').first().click();

test('a payment that gets a category disappears from the list and the card of uncategorized payments', async () => {
  const before = await seeMonth();
  await page.getByTestId('needs_categorization').getByRole('button', { name: 'See more' }).click();
  await page.getByText(/ total spend$/).waitFor();

  const row = inFront(page.getByTestId('transaction_row')).filter({ hasText: 'M. Alvarez' });
  // The category control is not inside the row but next to it, hence the step up to the parent.
  await row.locator('..').getByTestId('transaction_category').click();
  await button(page, 'Groceries').click();
  await page.getByText('Category updated', { exact: true }).waitFor();
  // Another payment must still be listed. Otherwise an empty or reloading list would pass as the
  // removal of this one.
  await inFront(page.getByText('Lakefront Kiosk')).waitFor();
  await row.waitFor({ state: 'detached' });
  await leave();

  // A new category moves the payment between categories and must leave the total as it was.
  assert.equal((await seeMonth()).spent, before.spent);
  assert.equal(await page.getByTestId('needs_categorization').getByText('M. Alvarez').count(), 0);
});

test('spending includes a purchase that is ignored only in budgets, but not one that is ignored everywhere', async () => {
  const before = await readMonth();
  const { amount } = await largestPurchase();
  const ignore = async (choice: string) => {
    await openLargest();
    // The pattern must not match the `Ignored` card, which is visible until the purchase's page
    // covers it.
    await button(page, /^Ignore\b/).click();
    await page.getByText(choice).click();
    await page.getByText("Don't Ignore").waitFor({ state: 'detached' });
    await leave();
    return seeMonth();
  };

  // With 500000 spent and a purchase of 20000, the first choice keeps spent at 500000, lowers
  // budgeted to 480000 and raises ignored by 20000. The second choice lowers only spent, to
  // 480000, since the other two have already changed. Both calls open the same purchase, which
  // stays the largest until it is ignored everywhere.
  const ignored = before.ignored + amount;
  const budgeted = before.budgeted - amount;
  assert.deepEqual(await ignore('Ignore from Budgets'), { spent: before.spent, budgeted, ignored });
  const spent = before.spent - amount;
  assert.deepEqual(await ignore('Ignore from Everything'), { spent, budgeted, ignored });
  const next = await largestPurchase();
  // The last six characters avoid the thousands separator: 123456 cents give “1234.56”, of which
  // “234.56” is searched, and this also occurs in “1,234.56”. Shorter amounts are used whole.
  await page
    .getByTestId('largest_purchases')
    .getByTestId('transaction_row')
    .first()
    .getByText((next.amount / 100).toFixed(2).slice(-6))
    .waitFor();
});

test('if a purchase is split and one part is ignored, spending includes only the other part', async () => {
  const before = await readMonth();
  const { amount } = await largestPurchase();
  await openLargest();
  await button(page, /^Split/).click();
  await inFront(page.getByText('Equal amounts')).click();
  await button(page, 'Add a split').click();
  // nth counts from zero, so this is the part that was just added.
  const second = page.getByTestId('split_row').nth(1);
  await second.getByText('Add note or ignore').click();
  await second.getByText("Don't Ignore").click();
  await inFront(page.getByText('Ignore from Everything')).click();
  await inFront(button(page, 'Save')).click();
  await second.waitFor({ state: 'detached' });
  await leave();

  // The ignored part is half the amount, rounded down. Of 1001 cents, 500 are ignored and 501
  // still count.
  assert.equal((await seeMonth()).spent, before.spent - Math.floor(amount / 2));
  const whole = page
    .getByTestId('largest_purchases')
    .getByText((amount / 100).toFixed(2).slice(-6));
  // Read after seeMonth has seen the cards update, so the old row can't be found merely because
  // the card is out of date.
  assert.equal(await whole.count(), 0);
});

test('spending includes the past transactions of a hidden account, unless they are hidden, too', async () => {
  const before = await readMonth();
  const { accounts } = await ask('accounts { edges { node { id name } } }');
  const countCardPayments = async (): Promise<number> =>
    (
      await ask(
        `sum: transactionAmountSum(${LAST_MONTH}, type: spent, transactionCategoryIds: ["category_credit_card_payment"])`,
      )
    ).sum;
  // Reads what the account contributes to last month's spending before removing it, because the
  // sum may no longer be available afterwards. An unknown account name fails at once, since find
  // returns undefined.
  const hide = async (name: string, choice: string) => {
    const { id } = accounts.edges.find(
      ({ node }: { node: { name: string } }) => node.name === name,
    ).node;
    const { part } = await ask(
      `part: transactionAmountSum(${LAST_MONTH}, type: spent, accountIds: ["${id}"])`,
    );
    await followLink(page, `/dashboard/account/${id}`);
    await button(page, 'Edit account').click();
    await button(page, /^Remove /).click();
    await button(page, choice).click();
    await button(page, choice).waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Spending' }).click();
    return { part, spent: (await seeMonth()).spent };
  };

  assert.equal((await hide('Family Checking', 'No, show past data')).spent, before.spent);
  // Taken after the first account was removed, so the difference below comes from the second
  // removal alone.
  const paidBefore = await countCardPayments();
  const { part, spent } = await hide('Summit Cash Back', 'Yes, hide past data');
  assert.ok(part > 0);
  // The purchases of the credit card are hidden, so spending includes the payments to the card
  // instead.
  const paid = (await countCardPayments()) - paidBefore;
  // Both amounts must be above zero, or the equation below would hold without showing anything.
  // Example: 500000 before, minus 120000 of card purchases, plus 90000 of payments to the card
  // gives 470000.
  assert.ok(paid > 0);
  assert.equal(spent, before.spent - part + paid);
});
