/*
 * Checks what the app tells users who have no bank data to look at. One test signs in a user whose
 * bank has delivered nothing yet and closes that page at its end. The others share one page of a
 * user without a linked bank. The last test links a bank for that user, so it has to stay behind
 * the tests that rely on there being none.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { startApp } from './support/app.ts';
import { card, openDashboard } from './support/dashboard.ts';
import { hands } from './support/hands.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { button } from './support/signIn.ts';
import { signInToBank } from './support/signInToBank.ts';

const app = await startApp({ after });

/**
 * Visits the Spending tab and then both lists of the Recurring tab, and expects the given messages
 * there. Both callers use it with their own wording, and the page must already be signed in with
 * the tab bar in reach.
 */
async function seeWhatIsMissing(page: Page, spending: string, recurring: string): Promise<void> {
  const { press, see } = hands(page);
  await page.getByRole('tab', { name: 'Spending' }).click();
  await press('View my spending');
  await see(spending);
  // count() does not wait, so the message has to be visible first. Otherwise 0 could just mean
  // that the page had not loaded.
  assert.equal(await page.getByTestId('spending-summary').count(), 0);

  await followLink(page, '/dashboard/recurring');
  await page.getByRole('tab', { name: 'Upcoming', selected: true }).waitFor();
  await see(recurring);
  // The list of all recurring payments must give the same explanation as the upcoming ones, not an
  // empty list.
  await followLink(page, '/dashboard/recurring?tab=list');
  await page.getByRole('tab', { name: 'All', selected: true }).waitFor();
  await see(recurring);
}

test('a user whose bank has not delivered any data is told to wait', async (t) => {
  const page = await signInQuietly(app, 'waiting@example.com', '/dashboard/recurring');
  t.after(() => page.context().close());
  await seeWhatIsMissing(page, "We're waiting on your bank", "We're waiting on your bank");
});

const { page } = await openDashboard(app, { after }, 'new');
const { press, see } = hands(page);

test('without a linked bank, the Spending and Recurring tabs ask the user to link one', () =>
  seeWhatIsMissing(page, 'Review your spending', 'Find your subscriptions'));

test('the spending quiz does not start without enough data', async () => {
  await followLink(page, '/dashboard/spending/spendingQuiz');
  await press('Start quiz');
  await see('Not enough spending data');
  // The refusal seen above shows that the press has been handled, so a missing first question now
  // means that the quiz did not start.
  assert.equal(await page.getByText('Question 1 of 5').count(), 0);
});

test('for a week without transactions, each step of the weekly review says that there is no data', async () => {
  await followLink(page, '/dashboard/weeklyReplay');
  await press(/Tap to go/);
  for (const heading of [
    'total spending',
    'top spending categories',
    'top merchants',
    'weekly spending comparison',
    'largest transactions',
  ]) {
    await press('Next insight');
    await see(`Your ${heading}`);
    // Just the beginning is compared, because the rest of the sentence varies.
    await see(/^No spending data available for /);
  }
});

test('an empty inbox says that there are no notifications yet', async () => {
  await followLink(page, '/dashboard/inbox');
  await see('No notifications yet');
});

test('after the user links a first bank on the dashboard, the dashboard shows its transactions', async () => {
  await followLink(page, '/dashboard');
  await press('Connect my accounts');
  await page.getByPlaceholder('Search all institutions').fill('Pinecrest Savings');
  await button(page, 'Connect to Pinecrest Savings').click();
  await signInToBank(page);
  // Waits for presence in the document and not for visibility, so the test need not scroll to this
  // part of the dashboard. The same holds for the row of transactions below.
  await page.getByText('Current spend this month').first().waitFor({ state: 'attached' });
  await card(page, 'recentTransactions')
    .getByTestId('recent_transaction_row')
    .first()
    .waitFor({ state: 'attached' });
});
