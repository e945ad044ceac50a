/*
 * Checks that a home and its mortgage enter the net worth once, whether the mortgage was linked
 * beforehand or is linked while the home is being added. Both tests read the totals first, go
 * through the forms, and compare the server's totals and the screen with what the steps should
 * have changed. The first also compares the totals with and without equity values; the second ends
 * by excluding homes, which must take their loans out as well.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { eventually } from './support/eventually.ts';
import { amountOf, amountsIn } from './support/money.ts';
import { openNetWorth } from './support/netWorth.ts';
import { signInToBank } from './support/signInToBank.ts';

test('if the mortgage of a new home is already linked, adding the home raises only the user’s assets', async (t) => {
  const {
    page,
    text,
    press,
    type,
    tab,
    follow,
    fail,
    totals,
    seeTotal,
    agreeOn,
    answer,
    pickDate,
  } = await openNetWorth(t, { email: 'protected@example.com' });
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
  const estimate = await amountOf(page.getByTestId('home estimate'));
  // The home is saved while its answer gets lost, and then submitted again. The comparison below
  // allows for one estimate, so a second home would be noticed.
  await fail('CreateManualAssetBackedDebt', { drop: true });
  await press('Looks Good, Continue');
  await press('OK');
  await press('Looks Good, Continue');
  await press('Done');
  await text('12 Maple Street').waitFor();
  await agreeOn({ asset: before.asset + estimate, debt: before.debt });

  const after = await totals();
  // Asks for the totals with equity values, while the variable above holds the plain ones. Both
  // are needed to judge the switch.
  const equity = await totals(true);
  // Makes sure that the two views differ at all; with equal numbers, the checks after the switch
  // would pass even if it did nothing.
  assert.ok(equity.debt < after.debt);
  await tab('Assets');
  await page.getByRole('switch', { name: 'Use equity values in charts' }).click();
  await seeTotal('Total Assets', equity.asset);
  await tab('Debt');
  await seeTotal('Total Debt', equity.debt);
  await text('Asset-backed loans not included in charts').waitFor();
  await tab('Summary');
  await seeTotal('Net Worth', after.asset - after.debt);
  // Both sides lose the same loan. A home of 400,000 with a loan of 275,000 counts as 125,000
  // against 0, and the difference is 125,000 either way.
  assert.equal(equity.asset - equity.debt, after.asset - after.debt);

  await follow('/dashboard/grow/assets');
  await press('Add Asset');
  await press('Real Estate');
  await press('No, I don’t have a mortgage');
  await text("Let's add your property!").waitFor();
  // Leaves the flow part way and enters it again, to see that an abandoned attempt does not get in
  // the way of a new one.
  await press(/^Close/);
  await press('Exit');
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
  await answer(/^Zip/, '00000');
  await press('Edit Value Manually');
  await answer(/^Home Value/, '95000');
  await press('Done');

  // The home was saved with the typed value, so the address can be corrected afterwards from the
  // notice.
  await press(/We found an error with your address/);
  await answer(/^Zip/, '53703');
  await press('Looks Good, Continue');
  await press('Done');
  await text('History').waitFor();
  await text('We found an error with your address').waitFor({ state: 'hidden' });
});

test('a mortgage that is linked while its home is added counts only once in the net worth', async (t) => {
  const { page, text, press, type, row, follow, fail, ask, totals, agreeOn, answer, pickDate } =
    await openNetWorth(t, {
      email: 'credit@example.com',
      variants: { 'add-property-mortgage-flow': 'on' },
    });
  const before = await totals();
  await follow('/dashboard/grow/debt');
  await press(/^2 new accounts detected/);
  await press(/^Stonebridge Lending/);
  await press('Ignore this account');
  await text('1 new account detected').waitFor();
  await press(/^Quillfield Education/);
  // Takes the balance that the form has filled in, before Continue closes it. If the field held no
  // amount, the sum below would become NaN and the comparison would fail.
  const [balance] = amountsIn(
    await page.getByRole('textbox', { name: /^Current Balance/ }).inputValue(),
  );
  await press('Continue');
  await text('Link account to track automatically').waitFor();
  await row('Add Details').waitFor({ state: 'detached' });
  // The ignored loan adds nothing, so the debt grows by this one balance. The check is repeated
  // because the totals may follow a little later than the list.
  await eventually(async () =>
    assert.deepEqual(await totals(), { asset: before.asset, debt: before.debt + balance! }),
  );

  await follow('/dashboard/grow/debt');
  await press('Add Debt');
  await press('Mortgage');
  await pickDate(/^Start Date/);
  await press('Continue');
  await answer(/^Loan Amount/, '240000');
  // This typed balance differs slightly from that of the account linked below, which makes it
  // visible which of the two is used.
  await answer(/^Remaining Balance/, '215000');
  await answer(/^Interest Rate/, '5.1');
  await press(/^Connect mortgage via Plaid/);
  await type(/Search/, 'Highland');
  await press(/Highland/);
  await signInToBank(page);
  await text("Let's add your property!").waitFor();
  await press('Continue');
  await answer(/^Purchase Price/, '300000');
  await answer(/^Home Name/, 'Townhouse');
  await press('Enter Value Manually');
  await answer(/^Home Value/, '350000.5');
  await press('Done');
  // The home's 350,000.50 less the linked balance of 214,862.50 gives exactly 135,138. With the
  // typed 215,000 it would be 135,000.50.
  await text('$135,138').waitFor();

  // While an account is still waiting, the totals can change, so they are read only after this.
  await eventually(async () => {
    const { masterAccounts } = await ask('masterAccounts { edges { node { metaStatus } } }');
    assert.ok(!JSON.stringify(masterAccounts).includes('waiting'));
  });
  const counted = await totals();
  await agreeOn(counted);
  // The locator is looked up anew for each click and matches only a switch that is on. The second
  // click therefore works only if the app has turned the switch back on after the failure.
  const homes = page.getByRole('switch', { name: 'Include homes in Net Worth', checked: true });
  await fail('ToggleBatchIncludeInNetWorth');
  await homes.click();
  await press('OK');
  await homes.click();
  // Excluding homes removes the home's 350,000.50 and also its loan of 214,862.50. Dropping only
  // the home would leave a debt with nothing to set against it.
  await agreeOn({ asset: counted.asset - 35_000_050, debt: counted.debt - 21_486_250 });
});
