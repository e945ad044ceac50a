/*
 * Tours the app as one user, logs out, and checks that this user's words are gone. The tour comes
 * first because only loaded screens leave data behind. Before the logout the test collects the
 * user's name, account names and balances as search words. Afterwards it looks for them in the
 * browser's storage, then in a heap snapshot, and last on the tabs shown to a second user who
 * signs in on the same page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { SAMPLE } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { dollars, wholeDollars } from './support/money.ts';
import { openOrganize } from './support/organize.ts';
import { button, signIn } from './support/signIn.ts';

/** Links to screens, each with a text that the screen shows once its data has loaded. */
const FEATURES: Record<string, string | RegExp> = {
  '/dashboard/spending?period=thisMonth': /^Total spend\s+in /,
  '/dashboard/recurring?tab=list': 'Recurring Monthly Spend',
  '/dashboard/grow/debt': 'Home Mortgage',
  '/link/smartsavings': 'Goal Insights',
  '/link/debtpaydown': 'left to pay',
  '/dashboard/creditReport': 'Card Usage',
  '/link/budgets': 'Everything Else',
  '/dashboard/transactionCategory/category_groceries': 'Total of Transactions',
  '/settings/accounts': 'Harborview Rewards Card',
  '/settings/profile': 'I own a home',
};

/**
 * Joins everything into one string, so that a single substring search covers it. Databases and
 * caches contribute their names, not their contents.
 */
const readStorage = (page: Page) =>
  page.evaluate(async () =>
    JSON.stringify([
      Object.entries(localStorage),
      Object.entries(sessionStorage),
      document.cookie,
      await indexedDB.databases(),
      await caches.keys(),
    ]),
  );

/**
 * Returns every text in the memory of the running app, such as its state, its caches and closed
 * screens.
 */
async function readMemory(page: Page): Promise<string[]> {
  const devTools = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  // The snapshot arrives in pieces through this event, so the listener must be in place before the
  // snapshot is taken. Only the joined pieces form valid JSON.
  devTools.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  // Without this, objects that are unreachable but not yet freed would count as remains.
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('HeapProfiler.takeHeapSnapshot');
  await devTools.detach();
  return JSON.parse(chunks.join('')).strings;
}

test('a logout removes the user’s data from storage, memory and the screens of the next user', async (t) => {
  const phone = await openOrganize(t);
  const { page, follow, text, press } = phone;
  await follow('/dashboard/spending');
  await press('View my spending');
  for (const [link, words] of Object.entries(FEATURES)) {
    await follow(link);
    await text(words).waitFor();
  }
  await follow('/dashboard/transactions');
  await phone.type('Search my transactions', 'Farmers');
  await phone.rows.filter({ hasText: 'Farmers Market' }).first().waitFor();

  const { name, accounts } = await phone.ask(
    'name accounts(first: 50) { edges { node { name displayedBalance } } }',
  );
  const words: string[] = [name, 'Farmers Market'];
  for (const { node } of accounts.edges) {
    // Skips balances of $0, because the next user's screens show this amount, too.
    if (node.displayedBalance !== 0)
      words.push(dollars(node.displayedBalance), wholeDollars(node.displayedBalance));
    // Skips these two names, because the app's own list of loan types contains them, too.
    if (!/^(Auto|Student) Loan$/.test(node.name)) words.push(node.name);
  }
  // Returns the words themselves instead of a yes or no, so that a failed comparison with the
  // empty list names what was left behind.
  const foundIn = (texts: string[]) =>
    words.filter((word) => texts.some((one) => one.includes(word)));
  await press('Settings Menu');
  await press('Log Out');
  await text('Are you sure you want to log out?').waitFor();
  await button(page, 'Log Out').last().click();
  await text('Create account').waitFor();

  assert.deepEqual(foundIn([await readStorage(page)]), []);
  // Takes a new snapshot on each try, since memory may be released some time after the logout
  // screen appears.
  await eventually(async () => {
    const memory = await readMemory(page);
    // A broken or foreign snapshot would contain none of the user's words and pass, so a text of
    // the app must be found in it first.
    assert.ok(
      memory.includes('Have an account? Log in'),
      'the memory snapshot lacks the app’s own texts',
    );
    assert.deepEqual(foundIn(memory), []);
  });

  await signIn(page, { ...SAMPLE, email: 'new@example.com' });
  for (const tab of ['Recurring', 'Spending', 'Transactions', 'Dashboard']) {
    await phone.choose('tab', tab);
    // Reading the body before the tab is selected could check the previous screen twice.
    await page.getByRole('tab', { name: tab, selected: true }).waitFor();
    assert.deepEqual(foundIn([await page.locator('body').innerText()]), []);
  }
});
