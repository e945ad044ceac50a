/*
 * Follows a user's assets and debts through adding, changing, linking and removing, and compares
 * the totals after the steps that should move them. Expected totals are in cents, while the forms
 * take dollars. Tests on existing data read the totals first and expect a difference from them, so
 * they don't depend on the sample amounts. Some answers are dropped on purpose and the step
 * repeated, where a second entry would show up as a total that is too high.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openNetWorth } from './support/netWorth.ts';
import { amountOf } from './support/recurring.ts';
import { signInToBank } from './support/signInToBank.ts';

test('a new user adds, changes, excludes and removes, and all totals follow', async (t) => {
  const { page, text, press, type, tab, row, follow, fail, agreeOn } = await openNetWorth(t, {
    email: 'new@example.com',
  });
  await follow('/dashboard/grow');
  await text('Let us do the math').waitFor();
  await press('Activate Net Worth');
  await text('Welcome to Net Worth!').waitFor();
  // Starting from zero lets the later steps state whole totals instead of differences.
  await agreeOn({ asset: 0, debt: 0 });

  await press('Add an asset');
  await press('Boat');
  // Submits the empty form to see that the name is demanded and that the form stays open for the
  // entries below.
  await press('Add Boat');
  await text('Name is required').waitFor();
  await type(/^Name/, 'Dinghy');
  await type(/^Current Value/, '1200.25');
  // The app reports an error for the lost answer, OK dismisses it, and the boat is submitted
  // again. If both attempts counted, the assets below would come to 240,050 instead of 120,025.
  await fail('CreateAsset', { drop: true });
  await press('Add Boat');
  await press('OK');
  await press('Add Boat');
  await row('Dinghy').waitFor();

  await tab('Debt');
  await press('Add Debt');
  await press('Credit Card');
  await press(/^Add Manually/);
  await type(/^Name/, 'Store card');
  await type(/^Current Balance/, '300.10');
  await press('Add Credit Card');
  await row('Store card').waitFor();
  // The typed 1200.25 and 300.10 dollars, in cents.
  await agreeOn({ asset: 120_025, debt: 30_010 });

  await tab('Assets');
  await row('Dinghy').click();
  await press('Update balance');
  // Presses the keys of the on-screen pad one after the other. The new balance replaces the old
  // one, so the assets become 90,000 cents.
  for (const key of '900') await press(key);
  await press('Save');
  await text('$900').waitFor();
  await agreeOn({ asset: 90_000, debt: 30_010 });

  await tab('Assets');
  await row('Dinghy').click();
  await press('Edit');
  // Takes the boat out of the total without deleting it. Its row must remain, because the next
  // block opens it to remove it.
  await page.getByRole('checkbox', { name: /Include in Net Worth/ }).click();
  await press('Save');
  await text('History').waitFor();
  await agreeOn({ asset: 0, debt: 30_010 });

  await tab('Assets');
  await row('Dinghy').click();
  await press('Edit');
  await press('Remove boat');
  await press('Delete');
  await tab('Debt');
  await row('Store card').click();
  await press('Edit account');
  await press(/^Remove /);
  await press('Delete');
  await page.getByRole('img', { name: 'No debt' }).waitFor();
  await agreeOn({ asset: 0, debt: 0 });
});

test('a home by estimate on the linked mortgage raises the assets alone, also after a lost answer', async (t) => {
  const { page, text, press, type, tab, follow, fail, totals, agreeOn, answer, pickDate } =
    await openNetWorth(t);
  // The linked mortgage is already part of this debt, which is why the test can expect the debt to
  // stay the same.
  const before = await totals();
  await follow('/dashboard/grow/debt');
  await press('Add Debt');
  await press('Mortgage');
  await pickDate(/^Start Date/);
  await press('Continue');
  await answer(/^Loan Amount/, '340000');
  await answer(/^Remaining Balance/, '275000');
  await press('Skip');
  await press('Yes, it is');
  await press('Continue');
  await answer(/^Purchase Price/, '380000');
  await answer(/^Home Name/, 'Our home');
  await press('Track Automatically');
  await type(/^Address/, '12 Maple St');
  await press(/12 Maple Street/);
  await press('Continue');
  // Read while the form still shows it; the amount is needed for the final comparison.
  const estimate = await amountOf(page.getByTestId('home estimate'));
  await fail('CreateManualAssetBackedDebt', { drop: true });
  await press('Looks Good, Continue');
  await press('OK');
  await press('Looks Good, Continue');
  await press('Done');
  await text('12 Maple Street').waitFor();
  // The typed balance of 275,000 must not be added, since that would count the mortgage twice. A
  // home saved by both attempts would raise the assets by two estimates.
  await agreeOn({ asset: before.asset + estimate, debt: before.debt });

  const netWorth = page.getByTestId('total of Net Worth');
  // Equity values take the loan off the asset side and off the debt side alike, so the difference
  // between the two must read the same after the switch.
  const shown = await netWorth.innerText();
  await tab('Assets');
  await page.getByRole('switch', { name: 'Use equity values in charts' }).click();
  await tab('Debt');
  await text('Asset-backed loans not included in charts').waitFor();
  await tab('Summary');
  assert.equal(await netWorth.innerText(), shown);
});

test('an address without an estimate leads to a typed value, and is corrected later', async (t) => {
  const { text, press, type, follow, answer, pickDate } = await openNetWorth(t);
  await follow('/dashboard/grow/assets');
  await press('Add Asset');
  await press('Real Estate');
  await press('No, I don’t have a mortgage');
  await press('Continue');
  await pickDate(/^Purchase Date/);
  await press('Continue');
  await answer(/^Purchase Price/, '90000');
  await answer(/^Home Name/, 'Cabin');
  await press('Track Automatically');
  await type(/^Address/, '12 Maple St');
  await press(/12 Maple Street/);
  await text('Wisconsin').waitFor();
  // This zip code makes the address fail, which leads to the typed value. The correct one is
  // entered further down, and the notice about the address must then disappear.
  await answer(/^Zip/, '00000');
  await press('Edit Value Manually');
  await answer(/^Home Value/, '95000');
  await press('Done');

  await press(/We found an error with your address/);
  await answer(/^Zip/, '53703');
  await press('Looks Good, Continue');
  await press('Done');
  await text('History').waitFor();
  await text('We found an error with your address').waitFor({ state: 'hidden' });
});

test('the report’s loan is added, and a manual loan gives way to a linked one', async (t) => {
  const { page, text, press, type, row, follow, ask } = await openNetWorth(t);
  await follow('/dashboard/grow/debt');
  await press('Link account to track automatically');
  await press('Add Institution');
  await type(/Search/, 'Edwell');
  await press(/Edwell Student Loans/);
  await signInToBank(page);
  await text('We found 2 accounts').waitFor();
  await press(/^Graduate Student Loan/);
  // The question has to be gone before the next step, which shows that the choice of one of the
  // two accounts was taken.
  await text('We found 2 accounts').waitFor({ state: 'hidden' });

  await press(/^1 new account detected/);
  await type(/^Estimated Vehicle Value/, '13000');
  await press('Continue');
  await row('Timberline Auto Finance').waitFor();
  // The count is taken at once, so the row is awaited first to be sure that the list has been
  // updated.
  assert.equal(await page.getByText('1 new account detected').count(), 0);
  const { debts } = (await ask('netWorth { debts { name source } }')).netWorth;
  // Only the loan just added may have a manual source. Any older manual loan still in the list
  // would make the comparison fail.
  assert.deepEqual(
    debts.filter(({ source }: { source: string }) => source === 'manual'),
    [{ name: 'Timberline Auto Finance', source: 'manual' }],
  );
});

test('one loan of the report is ignored, and the skipped one filled in', async (t) => {
  const { text, press, follow, totals } = await openNetWorth(t, { email: 'credit@example.com' });
  const before = await totals();
  await follow('/dashboard/grow/debt');
  await press(/^2 new accounts detected/);
  await press(/^Stonebridge Lending/);
  await press('Ignore this account');
  await text('1 new account detected').waitFor();
  await press(/^Quillfield Education/);
  await press('Continue');
  await text('Link account to track automatically').waitFor();
  // The product is 18,300, which leaves 13,700 dollars or 1,370,000 cents. The ignored loan must
  // add nothing to this.
  assert.equal((await totals()).debt, before.debt + (32_000 - 150 * 122) * 100);
});
