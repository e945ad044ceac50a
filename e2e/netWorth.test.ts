/*
 * Drives the net worth pages in a browser and checks that the totals follow what the user does.
 * The first test opens its own session for a new user, takes one asset and one debt through
 * creation, update, exclusion and removal, and compares the totals after each stage. The later
 * tests share a second session, so they run against the data that the tests before them have left.
 * Text typed into forms is in dollars, while the amounts given to agreeOn and read from the
 * service are in cents. Changes that must show up on the page are waited for, because the page
 * updates some time after a press.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { inDays } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { moveFinger } from './support/finger.ts';
import { waitForHome } from './support/home.ts';
import { openNetWorth } from './support/netWorth.ts';
import { sendAs } from './support/service.ts';
import { signInToBank } from './support/signInToBank.ts';

test('when a new user adds, edits, excludes or removes an item, all net worth totals change', async (t) => {
  const { page, text, press, type, tab, row, follow, fail, keyIn, saveAmount, seeTotal, agreeOn } =
    await openNetWorth(t, { email: 'new@example.com' });
  // Clicking flips the checkbox instead of setting it, so this excludes an item only if it is
  // included at that moment. Both items below still count towards the totals when this is called
  // for them.
  const toggleInclusion = () =>
    page.getByRole('checkbox', { name: /Include in Net Worth/ }).click();
  await follow('/dashboard/grow');
  await text('Let us do the math').waitFor();
  // The failure hits the first press, which ends in a message closed with OK. The second press
  // must then succeed from the same page, without a reload.
  await fail('SetGrowActivated');
  await press('Activate Net Worth');
  await press('OK');
  await press('Activate Net Worth');
  await text('Welcome to Net Worth!').waitFor();

  await press('Add an asset');
  await press('Boat');
  // Sends the empty form first. Both messages must appear together, and the form must stay open so
  // that the fields can be filled in next.
  await press('Add Boat');
  await text('Name is required').waitFor();
  await text('Current Value is required').waitFor();
  await type(/^Name/, 'Dinghy');
  await type(/^Current Value/, '12345678.25');
  // The retry must not create a second boat. If the failed attempt had been stored as well, the
  // asset total checked below would be twice 1_234_567_825.
  await fail('CreateAsset', { drop: true });
  await press('Add Boat');
  await press('OK');
  await press('Add Boat');
  await row('Dinghy').waitFor();

  await tab('Debt');
  await press('Add Debt');
  await press('Credit Card');
  await press(/^Add Manually/);
  await press('Add Credit Card');
  await text('Current Balance is required').waitFor();
  await type(/^Name/, 'Store card');
  await type(/^Current Balance/, '300.10');
  await fail('CreateManualDebt', { drop: true });
  await press('Add Credit Card');
  await press('OK');
  await press('Add Credit Card');
  await row('Store card').waitFor();
  // After the page for the credit card has closed, the add button must still offer debts, because
  // the Debt tab is open.
  await press('Add an asset');
  await text('Student Loan').waitFor();
  // The list of debt types has to be gone before the test goes on, or it could still cover the
  // page.
  await press(/^Close/);
  await text('Student Loan').waitFor({ state: 'hidden' });

  // The amount must fit on a small phone, too.
  const size = page.viewportSize()!;
  // Changes the width alone and keeps the height, so that a difference in the layout comes from
  // the width.
  await page.setViewportSize({ ...size, width: 320 });
  await follow('/dashboard');
  // The card shows assets minus debts in whole dollars: 12,345,678.25 - 300.10 = 12,345,378.15,
  // which appears as $12,345,378.
  const onCard = page.getByTestId('chart_card_net_worth').getByText('$12,345,378', { exact: true });
  // Text that is cut off has a scrollWidth larger than its clientWidth. The check for more than 0
  // is needed because an element without a layout box reports 0 for both, and 0 <= 0 would pass.
  const isWhole = () =>
    onCard.first().evaluate((line) => line.clientWidth > 0 && line.scrollWidth <= line.clientWidth);
  await eventually(async () => assert.ok(await isWhole()));
  const letters = () =>
    onCard.first().evaluate((line) => Number.parseFloat(getComputedStyle(line).fontSize));
  // Keeps the font size at 320 pixels for comparison. It must grow once the old width is back,
  // which shows that the amount fits by being set in smaller letters. The new size is polled,
  // because the layout follows the resize with a delay.
  const narrow = await letters();
  await page.setViewportSize(size);
  await eventually(async () => assert.ok((await letters()) > narrow));
  // The same amounts as typed above, now in cents: 12345678.25 becomes 1_234_567_825 and 300.10
  // becomes 30_010.
  await agreeOn({ asset: 1_234_567_825, debt: 30_010 });

  await tab('Assets');
  await row('Dinghy').click();
  await press('Update balance');
  await keyIn('900');
  const amountColor = () => text('900').evaluate((element) => getComputedStyle(element).color);
  // The colour has to be read before the failing save, since the failure is recognised by a change
  // from this colour and not by a message.
  const plain = await amountColor();
  await fail('CreateAssetValue', { drop: true });
  await press('Save');
  await eventually(async () => assert.notEqual(await amountColor(), plain));
  // Saves again without keying in the amount, so the failed attempt must have left 900 in place.
  // The page then shows $900, and the totals further down expect 90_000 cents.
  await saveAmount();
  await text('$900').waitFor();

  await follow('/dashboard/grow/debt');
  await row('Store card').click();
  await press('Update balance');
  await keyIn('250');
  await saveAmount();
  await agreeOn({ asset: 90_000, debt: 25_000 });

  await tab('Assets');
  await row('Dinghy').click();
  await press('Edit');
  await toggleInclusion();
  await press('Save');
  // Waits for the page that follows a successful save before going elsewhere, because leaving at
  // once could interrupt the save.
  await text('History').waitFor();

  await follow('/dashboard/grow/debt');
  await row('Store card').click();
  await press('Edit account');
  await toggleInclusion();
  await press('Save');
  await text('History').waitFor();
  // Both totals are 0 although the two items still exist: their rows are opened again below to
  // remove them.
  await agreeOn({ asset: 0, debt: 0 });

  await tab('Assets');
  await row('Dinghy').click();
  await press('Edit');
  await press('Remove boat');
  await press('Delete');
  await tab('Debt');
  // The count includes matches that are in the document but not visible, so it reaches 0 only when
  // no part of the page mentions the boat any more.
  await eventually(async () => assert.equal(await page.getByText('Dinghy').count(), 0));
  await row('Store card').click();
  await press('Edit account');
  await press(/^Remove /);
  await press('Delete');
  // The totals were already 0 through the exclusion, so they cannot prove the removal. The picture
  // for an empty list does that for the debt.
  await page.getByRole('img', { name: 'No debt' }).waitFor();
  await seeTotal('Total Debt', 0);
  await agreeOn({ asset: 0, debt: 0 });
});

/** All tests below share this phone. */
const sam = await openNetWorth({ after });
const { page, text, press, type, tab, row, follow, ask, totals, seeTotal } = sam;

test('linking a student loan replaces the manual entry for the same loan', async () => {
  const debts = async (): Promise<{ name: string; balanceCents: number }[]> =>
    (await ask('netWorth { debts { name balanceCents } }')).netWorth.debts;
  // Has to be read before linking starts, because the comparison at the end needs the list that
  // still contains the manual entry.
  const before = await debts();
  await follow('/dashboard/grow/debt');
  // Accepts the control as a link or as a button, so the test does not depend on which role it
  // has.
  await page
    .getByRole('link', { name: 'Link account to track automatically' })
    .or(page.getByRole('button', { name: 'Link account to track automatically' }))
    .click();
  // Links a new bank, because none of the linked banks has this loan.
  await press(/^Connect a new account/);
  await press('Add Institution');
  await type(/Search/, 'Edwell');
  await press(/Edwell Student Loans/);
  await press('Link another login');
  await signInToBank(page);
  await text('We found 3 accounts').waitFor();
  await row('Graduate Student Loan').last().click();
  await text('We found 3 accounts').waitFor({ state: 'hidden' });
  // The manual entry must leave the page once the linked loan has been chosen as its match.
  // Otherwise the same loan would be counted twice.
  await page.getByText('Graduate Loan', { exact: true }).waitFor({ state: 'detached' });

  // One of the accounts found still needs input: the auto loan appears as a row after a value for
  // its vehicle has been entered.
  await press(/^1 new account detected/);
  await type(/^Estimated Vehicle Value/, '13000');
  await press('Continue');
  await row('Timberline Auto Finance').waitFor();
  await page.getByText(/new accounts? detected/).waitFor({ state: 'detached' });
  // Waits for the balances, which the new bank delivers a little later than its accounts.
  await eventually(async () => {
    // Searches the whole answer as text instead of visiting each account, so a single account that
    // is still waiting keeps the loop going.
    const { masterAccounts } = await ask('masterAccounts { edges { node { metaStatus } } }');
    assert.ok(!JSON.stringify(masterAccounts).includes('waiting'));
  });
  // Reduces a list of debts to the sorted names of the loans in question, so neither other debts
  // nor the order of the answer matter. Ignoring case lets the pattern find "graduate" inside
  // "Undergraduate" as well. Before linking this leaves one name, afterwards three, and "Graduate
  // Loan" is no longer among them.
  const loansOf = (list: typeof before) =>
    list
      .map(({ name }) => name)
      .filter((name) => /graduate|Timberline/i.test(name))
      .sort();
  assert.deepEqual(loansOf(before), ['Graduate Loan']);
  assert.deepEqual(loansOf(await debts()), [
    'Graduate Student Loan',
    'Timberline Auto Finance',
    'Undergraduate Student Loan',
  ]);
  // The expected amounts are asked for instead of written down, because the linked accounts bring
  // balances that this test does not set.
  await sam.agreeOn(await totals());
});

test('saving the form for a car and its loan stores only the changes on the visible tab', async () => {
  await follow('/dashboard/grow/assets');
  await row('Family Car').click();
  await press('Update balance');
  await sam.keyIn('20777');
  await sam.saveAmount();
  await text('$20,777').waitFor();

  // Another phone corrects the car's value. The form must open with the corrected value, although
  // this page still shows the old one.
  const { netWorth } = await ask(
    'netWorth { assets { ... on AssetWithLoanNetWorthAsset { name assetNodeId } } }',
  );
  // The query selects fields for one type of asset only, so assets of other types arrive without a
  // name. That is why the name is optional here.
  const { assetNodeId } = netWorth.assets.find(
    ({ name }: { name?: string }) => name === 'Family Car',
  );
  const send = await sendAs(sam.app);
  const { asset } = await send(
    `{ asset(id: "${assetNodeId}") { valueHistory(interval: day) { id date } } }`,
  );
  // Changes the last entry of the history in place, with its own id and date, so that only the
  // value differs. 2088800 cents are the $20,888 expected below.
  const { id, date } = asset.valueHistory.at(-1);
  await send(`mutation { updateAssetValue(
    input: { assetValueNodeId: "${id}", date: "${date}", valueCents: 2088800 }) { __typename } }`);
  // The pattern contains the old amount on purpose: finding it proves that the page has not yet
  // heard of the correction when the form opens.
  await press(/Manual.*\$20,777/);
  await text('20,888').waitFor();
  await sam.saveAmount();
  await text('$20,888').waitFor();

  // In the first round the asset's name is typed, but the Debt tab is open when Save is pressed,
  // so just the loan's name may be stored. The second round does the same with the tabs swapped.
  await press('Edit');
  await type('Asset Name', 'Not saved');
  await tab('Debt');
  await type('Account Name', 'Wagon loan');
  await press('Save');
  await page.getByRole('tab', { name: 'Value', selected: true }).waitFor();
  await press('Edit');
  await tab('Debt');
  await type('Account Name', 'Not saved');
  await tab('Asset');
  await type('Asset Name', 'Wagon');
  await press('Save');
  await text('Wagon').waitFor();
  await follow('/dashboard/grow/debt');
  // The loan must still have its name from the first round. This shows that the second save left
  // out the entry on the hidden Debt tab.
  await row('Wagon loan').waitFor();
});

test('a double tap on a date opens the date picker but does not change the date', async () => {
  await follow('/dashboard/grow/debt');
  await press('Add Debt');
  await press('Auto Loan');
  await sam.pickDate(/^Start Date/);
  // The form must still show today's date. If the second tap had landed on a day in the picker, a
  // different date could appear.
  await text(inDays(0).toFormat('MM/dd/yyyy')).waitFor();
});

test('dragging a finger over the debt chart shows its values instead of switching tabs', async () => {
  const control = { experiment: 'debt-manager', cohort: 'debt-manager_on' };
  // The setting must be in place before the reload, so that the page starts with it.
  await sam.app.service('POST', '/test/controls', control);
  await page.reload();
  await waitForHome(page);
  await follow('/dashboard/grow/debt');
  await seeTotal('Total Debt', (await totals()).debt);

  const total = page.getByTestId('total of Total Debt');
  const readOut = text('Asset-Backed');
  // Repeats the touch, because the page may still be sliding in.
  await eventually(async () => {
    // Measured anew in every attempt, since the position changes while the page slides in. Without
    // a box this line throws, which counts as a failed attempt. The touch starts 100 pixels below
    // the top of the total and moves sideways by 220.
    const { y } = (await total.boundingBox())!;
    let wasRead = false;
    await moveFinger(page, { x: 120, y: y + 100 }, [220, 0], {
      restMs: 400,
      // The values are visible only while the finger is down, so they have to be looked for before
      // it lifts. A timeout is turned into false instead of an error, so the finger is still
      // lifted and the assertion below decides about another attempt.
      beforeLifting: () =>
        readOut.waitFor({ timeout: 4000 }).then(
          () => (wasRead = true),
          () => false,
        ),
    });
    assert.ok(wasRead);
  });
  await readOut.waitFor({ state: 'hidden' });
  // A sideways drag could also be taken as a swipe to the next tab, so the Debt tab must still be
  // the selected one.
  await page.getByRole('tab', { name: 'Debt', selected: true }).waitFor();

  for (const kind of ['Credit Card', 'Auto Loan', 'Mortgage']) await text(kind).waitFor();
  await press(/^Auto Loan/);
  // This loan comes from the test above that links a new bank, so this test cannot run without it.
  await row('Timberline Auto Finance').click();
  await text('Update balance').waitFor();
});
