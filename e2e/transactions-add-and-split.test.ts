/*
 * Checks splitting a transaction, reporting wrong data and the refund page, all in one shared
 * session. The split test adds a purchase of 10,001 cents and compares, after each change, the
 * amounts stored by the service with the expected parts, while the Groceries total must stay the
 * same however the purchase is split. The other two tests use other data, and each opens its own
 * page with follow.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './support/eventually.ts';
import { openOrganize } from './support/organize.ts';
import { saying } from './support/watchFor.ts';

const phone = await openOrganize({ after }, { isRemote: true });

test('a transaction can be split equally, by amounts or by percentages', async () => {
  const { page, inFront, press, text, type, follow, list, saveDespiteFailures } = phone;
  // Sorted from largest to smallest, so the order in which the service returns the parts does not
  // matter.
  const amounts = async () =>
    (await list('query: "Lemonade Stand"')).map(({ amount }) => amount).sort((a, b) => b - a);
  const seeStored = (parts: number[]) =>
    eventually(async () => assert.deepEqual(await amounts(), parts));
  const seeShares = (shares: number[]) =>
    eventually(async () => {
      // “$75.01” becomes 75.01 and then 7501 cents; rounding removes what floating-point
      // multiplication may leave over.
      const shown = await page.getByTestId('split_amount').locator(inFront).allInnerTexts();
      assert.deepEqual(
        shown.map((amount) => Math.round(Number(amount.replace(/[$,]/g, '')) * 100)),
        shares,
      );
    });
  // The label in from must be the mode of the current split, because it is the button that opens
  // the choice of modes.
  async function update(from: string, to: string): Promise<void> {
    await press(/^Edit Split/);
    await press('Update Split');
    await press(from);
    await phone.choose('radio', to);
  }

  await phone.openWatched('Groceries');
  const before = await phone.readTotal();
  await follow('/dashboard/transactions');
  await press('More options');
  await press('Add transaction');
  await type('Name', 'Lemonade Stand');
  for (const [typed, refusal] of [
    ['0', 'Amount must be more than $0'],
    ['abc', 'Amount is required'],
  ] as const) {
    await type('Amount', typed);
    await press('Add Transaction');
    await text(refusal).waitFor();
  }
  // An odd number of cents that is not divisible by three either, so both equal splits below have
  // to distribute leftover cents.
  await type('Amount', '100.01');
  await press(/^Category/);
  await phone.choose('radio', 'Groceries');
  await saying(page, 'Successfully added Lemonade Stand', () =>
    saveDespiteFailures('AddManualTransaction', 'Add Transaction', 'Unable to add transaction'),
  );
  await seeStored([10_001]);

  await phone.openWatched('Groceries');
  await phone.seeTotal(before + 10_001);
  await phone.rows.filter({ hasText: 'Lemonade Stand' }).click();
  await press(/^Split/);
  await press('Equal amounts');
  // Two more parts make three. 10,001 is 3 × 3333 + 2, so two parts get an extra cent.
  await press('Add a split');
  await press('Add a split');
  await saveDespiteFailures('SplitTransaction', 'Save', 'Error');
  await seeStored([3334, 3334, 3333]);

  await update('Equal amounts', 'Specific amounts');
  await press('Remove split 3');
  await type('Amount', '200');
  await eventually(async () => assert.ok(await phone.control('Save').isDisabled()));
  await type('Amount', '');
  await type('Amount', '12.5');
  // Only one part is typed; the other gets the rest: 10,001 − 1250 = 8751.
  await seeShares([8751]);
  await press('Save');
  await seeStored([8751, 1250]);

  await update('Specific amounts', 'Percentages');
  await type('Percent', '25');
  // 25 percent of 10,001 is 2500.25, which is stored as 2500; the other part takes the remaining
  // 7501.
  await seeShares([7501, 2500]);
  await press('Save');
  await seeStored([7501, 2500]);
  await press(/^Close/i);
  await eventually(async () =>
    assert.equal(await phone.rows.filter({ hasText: 'Lemonade' }).count(), 2),
  );
  await phone.seeTotal(before + 10_001);

  await phone.rows.filter({ hasText: 'Lemonade Stand' }).first().click();
  const removeSplit = async () => {
    await press(/^Edit Split/);
    await press('Remove Split');
    await press('Yes, remove split');
  };
  await saveDespiteFailures('UnsplitTransaction', removeSplit, 'Error', { showsItself: true });
  // The open details belong to one of the parts, which no longer exists after the split is
  // removed.
  await phone.text('This transaction is no longer available.').waitFor();
  await seeStored([10_001]);
  await press('Go back');

  // Here the split is made and removed from the details of the original purchase, so these stay
  // open and offer Split again.
  await phone.rows.filter({ hasText: 'Lemonade Stand' }).click();
  await press(/^Split/);
  await press('Add a split');
  await press('Save');
  await seeStored([5001, 5000]);
  await removeSplit();
  await phone.control(/^Split/).waitFor();
  await seeStored([10_001]);
  await press(/^Close/i);
  await eventually(async () =>
    assert.equal(await phone.rows.filter({ hasText: 'Lemonade' }).count(), 1),
  );
  await phone.seeTotal(before + 10_001);
});

test('a user can report wrong data about a transaction', async () => {
  const { press, text } = phone;
  const [purchase] = await phone.list('query: "Aldi"');
  await phone.follow(`/dashboard/transaction/${purchase!.id}/edit`);
  await press('Report data issue');
  await phone.choose('checkbox', 'Not Aldi');
  await phone.type('Details (optional)', 'It was the bakery');
  await phone.saveDespiteFailures(
    'ReportBadTransactionData',
    'Submit',
    'Error Submitting Feedback',
  );
  await text('Thanks for your feedback!').waitFor();

  await press(/^See History/);
  // nth counts from zero, so this needs at least six amounts in the history.
  await phone.page
    .getByText(/\$\d+\.\d\d/)
    .locator(phone.inFront)
    .nth(5)
    .waitFor();
  assert.equal(await phone.control('Report data issue').count(), 0);
});

test('once a user has received a fee refund, the refund page of that bank says “All done!”', async () => {
  const { press, text, follow } = phone;
  const link = '/dashboard/feeRefund/institution_harborview';
  await follow(link);
  await press('Get Started');
  await phone.control('Call Harborview').waitFor();
  await press('Done');
  await phone.saveDespiteFailures(
    'MarkFeesRefunded',
    'Yes, I got a refund!',
    /couldn’t save your answer/,
  );
  await text('Were you able to get a refund?').waitFor({ state: 'detached' });

  await follow(link);
  await text('All done!').waitFor();
  await press('Go back');
  // The answer must count only for the bank it was given for.
  await follow('/dashboard/feeRefund/institution_northline');
  await phone.control('Get Started').waitFor();
});
