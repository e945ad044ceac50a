/*
 * Visits the same screens twice, first with the user's real data and then in demo mode, and
 * requires that no real amount appears on the same screen again. Afterwards it compares the
 * requests that the service received with the names of all mutations found in the app's own query
 * files. The table of screens drives both passes, so a screen added there is covered in both. Its
 * order matters, because some entries start from the screen that the entry before them opened.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { test } from 'node:test';
import { setDay } from './support/calendar.ts';
import { eventually } from './support/eventually.ts';
import { amountsIn } from './support/money.ts';
import { openTransaction } from './support/openTransaction.ts';
import { openOrganize } from './support/organize.ts';

const appFolder = path.resolve(import.meta.dirname, '../app');

/**
 * Takes the word after "mutation " at the start of a line, so "mutation SaveGoal(" gives
 * "SaveGoal". A file without a mutation yields null from match, which becomes an empty list.
 * Mutations that are indented or have no name are not found.
 */
const MUTATIONS = new Set(
  readdirSync(appFolder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .flatMap(
      (file) =>
        readFileSync(path.join(appFolder, file), 'utf8').match(/(?<=^mutation )\w+/gm) ?? [],
    ),
);

test('demo mode shows none of the user’s real amounts, and sends no changes', async (t) => {
  // Runs on a fixed day on which no demo amount happens to equal a real one.
  const phone = await openOrganize(t, {
    variants: { 'educational-guidance': 'off' },
    prepare: setDay(t, '2025-03-12').setPhone,
  });
  const { app, page, inFront, press, text, choose } = phone;
  const openFromMenu = async (name: string) => {
    await choose('tab', /^More/);
    await text(name).click();
  };
  // Objects keep the order of such keys, and the entries rely on it: "Assets" and "Debt" are tabs
  // of the Net Worth screen, and "a charge" is picked from the list that "Recurring, all" shows.
  const open: Record<string, () => Promise<void>> = {
    Dashboard: () => choose('tab', 'Dashboard'),
    Spending: () => choose('tab', 'Spending'),
    'Recurring, upcoming': async () => {
      await choose('tab', 'Recurring');
      await choose('tab', 'Upcoming');
    },
    'Recurring, all': () => choose('tab', 'All'),
    'a charge': () =>
      page.getByRole('button').filter({ hasText: 'Annual' }).locator(inFront).first().click(),
    Goals: () => openFromMenu('Goals'),
    'Net Worth': () => openFromMenu('Net Worth'),
    'Net Worth, assets': () => choose('tab', 'Assets'),
    'Net Worth, debt': () => choose('tab', 'Debt'),
    Transactions: () => choose('tab', 'Transactions'),
    'a transaction': () => openTransaction(page, phone.rows.first()),
  };
  /**
   * Reads the amounts on the screen. Skips axis labels and amounts up to ten dollars, because demo
   * data and real data may share them by chance.
   */
  const readAmounts = async () => {
    const texts = await page.getByText('$').locator(inFront).allInnerTexts();
    // Drops texts such as "$5K" or "-$10K" only if they are the entire text. An amount inside a
    // longer text is kept.
    const figures = texts.filter((one) => !/^-?\$\d+K$/.test(one));
    // Amounts are in cents, so 1000 is the limit of ten dollars. The absolute value lets large
    // negative amounts through as well.
    return amountsIn(figures.join('\n')).filter((amount) => Math.abs(amount) > 1000);
  };
  // Waits until two readings half a second apart are equal, since figures may still load or move.
  // An empty reading does not count, or a screen that is still blank would pass as settled.
  const settled = async (name: string) => {
    let last = await readAmounts();
    await eventually(async () => {
      const before = last;
      await page.waitForTimeout(500);
      last = await readAmounts();
      assert.ok(last.length > 0, `${name} shows no amount`);
      assert.deepEqual(last, before);
    });
    return last;
  };
  // Only these two entries open something on top of a tab. It has to be closed before the next
  // entry can choose its tab.
  const close = async (name: string) => {
    if (name === 'a charge') await phone.back();
    if (name === 'a transaction') await press('Close Modal');
  };
  await choose('tab', 'Spending');
  // Gets past this button before the first pass, so that the Spending tab leads straight to the
  // amounts in both passes.
  await press('View my spending');

  const real: Record<string, number[]> = {};
  for (const [name, go] of Object.entries(open)) {
    await go();
    real[name] = await settled(name);
    await close(name);
  }

  await press('Settings Menu');
  await press('Demo Mode');
  await text('🎲 You are now in Demo Mode').waitFor();
  await app.service('DELETE', '/test');
  for (const [name, go] of Object.entries(open)) {
    // Runs each screen as a subtest, so that a failure names its screen.
    await t.test(name, async () => {
      await go();
      const shown = await settled(name);
      // Compares the list of shared amounts with an empty one, so that a failure prints the very
      // amounts that leaked.
      assert.deepEqual(
        shown.filter((amount) => real[name]!.includes(amount)),
        [],
      );
      // Tries a change in demo mode, which the app must refuse with a message. The transaction may
      // stay open, because it is the last entry.
      if (name === 'a transaction') {
        await choose('switch', 'Tax Deductible');
        await text('Please exit Demo Mode').waitFor();
      } else await close(name);
    });
  }
  const received = await app.service<{ operation: string | null }[]>('GET', '/test/requests');
  // Without any recorded request, the check for mutations below would pass without proving
  // anything.
  assert.ok(received.length > 0);
  assert.deepEqual(
    received.filter(({ operation }) => MUTATIONS.has(operation ?? '')),
    [],
  );
});
