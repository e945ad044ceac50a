/*
 * Drives categories, tags and transaction rules through the app's screens in one session that is
 * opened once and shared by the three tests. Their order matters: the second test ends by
 * resetting all rules, which brings up the New Rule button that the third one starts with. Saves
 * that must survive errors go through saveDespiteFailures, given the operation's name, the button
 * or action that triggers it and the error to expect. What was stored is then checked with list,
 * and what is displayed with text and control.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { eventually } from './support/eventually.ts';
import { wholeDollars } from './support/money.ts';
import { openOrganize } from './support/organize.ts';
import { signInToBank } from './support/signInToBank.ts';

const phone = await openOrganize({ after });

test('a user can rename and delete custom categories and tags, even if rules use them', async () => {
  const { press, text, type, choose, saveDespiteFailures } = phone;
  const confirm = (button: string) => async () => {
    await press(button);
    await press('Yes, Delete');
  };
  await phone.follow('/dashboard/manageCategories');
  await press("Kids' Sports");
  await type('Name', 'Soccer');
  await saveDespiteFailures(
    'EditCustomTransactionCategoryWithCategoryType',
    'Save Category',
    'Error Editing Category',
  );

  // The user leaves the page before the service responds. The late response must not take the user
  // to another screen.
  await press('Soccer');
  await type('Name', 'Football');
  // The hold must be set up before the save is pressed. Calling answerEdit after going back is
  // what makes the response late.
  const answerEdit = await phone.hold('EditCustomTransactionCategoryWithCategoryType');
  await press('Save Category');
  await phone.back();
  await answerEdit();
  // Finding Football here shows both that the late rename was applied and that the list is still
  // the current screen.
  await press('Football');
  await saveDespiteFailures(
    'DeleteCustomTransactionCategory',
    confirm('Delete Category'),
    'Error Deleting Category',
  );

  await choose('tab', 'Tags');
  await press('Home Project');
  await type('Name', 'Yard');
  await saveDespiteFailures(
    'UpdateTransactionTag',
    'Save Updates',
    'We were unable to update your custom tag. Please try again in a moment.',
  );
  await press('Yard');
  await saveDespiteFailures('DeleteTransactionTag', confirm('Delete Tag'), 'Unable To Delete Tag');

  await choose('tab', 'Rules');
  // Waits for a rule that stays before checking that others are absent. Otherwise the absence
  // checks would pass at once on a list that has not loaded.
  await text('Garden Center').waitFor();
  await text('Yard').waitFor({ state: 'detached' });
  await text(/Westside Soccer Club/).waitFor({ state: 'detached' });
});

test('a rule gives all matching transactions its category and tag until the rule is deleted', async () => {
  const { page, press, text, type, choose, follow, list, saveDespiteFailures } = phone;

  await follow('/dashboard/manageCategories');
  await choose('tab', 'Categories');
  await press('Create new category');
  // isDisabled reports the current state without waiting for it to change, so the check is
  // repeated.
  await eventually(async () => assert.ok(await phone.control('Save Category').isDisabled()));
  // The name differs from the existing Groceries only in case and must still be refused.
  await type('Name', 'groceries');
  await press('Save Category');
  await text(/already/).waitFor();
  await type('Name', 'Discounters');
  await press('Category Color');
  await page.getByRole('slider', { name: 'Custom color slider' }).press('Home');
  await press('Save Changes');
  await saveDespiteFailures(
    'CreateCustomTransactionCategoryWithCategoryTypes',
    'Save Category',
    'Error Creating Category',
  );
  await phone.control('Discounters').waitFor();

  await choose('tab', 'Tags');
  await press('Create new tag');
  await eventually(async () => assert.ok(await phone.control('Save Tag').isDisabled()));
  await type('Name', 'kids');
  await press('Save Tag');
  await text(/already/).waitFor();
  await type('Name', 'Thrifty');
  await saveDespiteFailures('AddTransactionTag', 'Save Tag', /unable to create your custom tag/);
  await phone.control('Thrifty').waitFor();

  const { transactionCategories: categories, transactionTags: tags } = await phone.ask(
    'transactionCategories { id label colors { base } } transactionTags { edges { node { id tagName } } }',
  );
  // Uses filter rather than find, so that a second category made by a repeated save would fail the
  // length check.
  const made = categories.filter(({ label }: { label: string }) => label === 'Discounters');
  assert.equal(made.length, 1);
  assert.match(JSON.stringify(made[0].colors.base), /#[\da-f]{6}/i);
  const { node: tag } = tags.edges.find(
    ({ node }: { node: { tagName: string } }) => node.tagName === 'Thrifty',
  );
  // Polls until both numbers are right in the same attempt: transactions in Discounters first,
  // those tagged Thrifty second.
  const seeCounts = (inCategory: number, tagged: number) =>
    eventually(async () => {
      assert.equal((await list(`transactionCategoryIds: ["${made[0].id}"]`)).length, inCategory);
      assert.equal((await list(`transactionTagIds: ["${tag.id}"]`)).length, tagged);
    });

  await phone.openWatched('Groceries');
  // Uses last month, because the current month may have no purchases on its first day.
  const lastMonth = phone.barOf(1);
  await lastMonth.click();
  // Right after the click the total may still belong to the other month. It is accepted once the
  // label of the chosen bar ends with the same amount in whole dollars, and is kept to compare
  // with at the end.
  const before = await eventually(async () => {
    const total = await phone.readTotal();
    assert.ok((await lastMonth.getAttribute('aria-label'))!.endsWith(` ${wholeDollars(total)}`));
    return total;
  });
  const count = (await list('query: "Aldi"')).length;
  await phone.rows.filter({ hasText: 'Aldi' }).first().click();
  await press('Groceries');
  await press(/^Discounters/);
  await press(/^Creates a new transaction rule/);
  await choose('switch', 'Apply Tags');
  await choose('checkbox', 'Thrifty');
  await press('Done');
  await press('Continue');
  await text(`${count} matching transactions`).waitFor();
  await saveDespiteFailures('SaveTransactionRule', 'Save Rule', 'Unable to save rule');
  await text('Your rule was saved.').waitFor();
  await seeCounts(count, count);

  // Moves one purchase back by hand but leaves its tag. With 5 Aldi purchases, 4 remain in
  // Discounters and all 5 are still tagged.
  await press('Discounters');
  await press('Groceries');
  await seeCounts(count - 1, count);
  await press(/^Close/i);
  await eventually(async () =>
    assert.equal(await phone.rows.filter({ hasText: 'Aldi' }).count(), 1),
  );

  await follow('/settings/rules');
  await press('Create new rule');
  await text('If the transaction...').click();
  await choose('switch', 'Name');
  await press(/^If the transaction name/);
  await choose('radio', 'Exactly Matches');
  await type('transaction name', 'ald');
  await press(/^Aldi,? \d+ Transactions/);
  await text(`Preview (${count})`).waitFor();
  await press('Done');
  await choose('switch', 'Change Category');
  await choose('radio', 'Pets');
  await press('Done');
  await press('Continue');
  await press('Edit existing rule');
  // The existing rule opens with its own category, so the choice of Pets is dropped. Switching
  // Apply Tags then removes the tag everywhere, while the category count stays the same.
  await phone.control('to Discounters').waitFor();
  await choose('switch', 'Apply Tags');
  await press('Continue');
  await press('Save Rule');
  // One transaction was moved back to Groceries manually above. The changed rule must leave it
  // there.
  await seeCounts(count - 1, 0);

  await text(`${count} Matching`).click();
  await saveDespiteFailures(
    'DestroyTransactionRule',
    async () => {
      await press('Delete Rule');
      await press('Yes, delete rule');
    },
    'Unable to delete rule',
  );
  await text('Your rule was deleted.').waitFor();
  await seeCounts(0, 0);

  await saveDespiteFailures(
    'DeleteAllTransactionRules',
    async () => {
      await press('Reset all rules');
      await press('Reset rules');
    },
    /couldn’t reset your rules/,
    { showsItself: true },
  );
  await phone.control('New Rule').waitFor();
  // A search for Garden Center, which the first test saw on the Rules tab, must find no
  // transaction after the reset.
  assert.deepEqual(await list('query: "Garden Center"'), []);
  await press(/^Close/i);
  await phone.seeTotal(before);
});

test('a new rule also applies to the transactions of a newly linked bank', async () => {
  const { page, press, text, type, choose, follow, list } = phone;
  await follow('/settings/rules');
  await press('New Rule');
  await text('If the transaction...').click();
  await choose('switch', 'Name');
  // The failure lasts until the DELETE request below, so the error message cannot be hidden by a
  // retry that succeeds.
  await phone.fail('TransactionsMatchingRule', { status: 500, times: 'always' });
  // Every new checking account earns interest each month, but some have no purchase at a given shop.
  await type('transaction name', 'interest payment');
  await text('The preview didn’t load just now.').waitFor();
  await phone.app.service('DELETE', '/test');
  await press('Try again');
  await text(/^Preview \(\d+\)$/).waitFor();
  assert.equal(await phone.valueOf('transaction name'), 'interest payment');
  await press('Done');
  await choose('switch', 'Rename Transactions');
  await type('Transaction Name', 'Interest');
  await press('Save');
  await press('Continue');
  const count = Number.parseInt(await text(/^\d+ matching transactions$/).innerText());
  await press('Save Rule');
  await text(`${count} Matching`).waitFor();
  await press(/^Close/i);

  await follow('/link/bankaccount');
  await page.getByPlaceholder('Search all institutions').fill('Pinecrest Savings');
  await press('Connect to Pinecrest Savings');
  await signInToBank(page);
  // A number above the old count proves that the new bank's transactions have arrived. The set
  // then has one element only if the rule renamed all of them. The search still finds them by
  // their former name.
  await eventually(async () => {
    const names = (await list('query: "interest payment"')).map(({ shortName }) => shortName);
    assert.ok(names.length > count);
    assert.deepEqual(new Set(names), new Set(['Interest']));
  });
});
