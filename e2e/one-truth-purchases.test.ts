/*
 * Changes single purchases in the app and checks after each change that the screens still agree.
 * Each step picks its own purchase, makes the change, and answers by how many cents the sums
 * should move. The purchases come from last week and, apart from the first change, from one
 * category, so that a single edit reaches the sums for the week, the month and the category
 * together. Purchases ignored in an earlier step are passed over later, which keeps the expected
 * differences simple.
 */
import { test } from 'node:test';
import { CATEGORY, lastWeek, type Figures } from './support/oneTruth/figures.ts';
import { openTruth } from './support/oneTruth/openTruth.ts';

/**
 * For a change that counts everywhere: a purchase of last week in the watched category is part of
 * all five sums, so they move by the same amount.
 */
const spending = (cents: number): Partial<Figures['sums']> => ({
  month: cents,
  monthInBudget: cents,
  week: cents,
  category: cents,
  categoryInBudget: cents,
});

test('all screens show the same amounts, whatever the user does with a purchase', async (t) => {
  const { phone, step } = await openTruth(t);
  const { page, press, text, type, follow, list } = phone;

  /**
   * Opens last week's largest purchase in a category, except for ignored ones. Returns its amount.
   */
  async function openLargest(categoryId: string, view = 'edit'): Promise<number> {
    const purchases = await list(
      `${lastWeek()}, transactionCategoryIds: ["${categoryId}"], order: "reverse:amount"`,
    );
    // The list begins with the largest amount, so the first purchase that is not ignored is the
    // one wanted. An ignored one would no longer move all the sums.
    const { id, amount } = purchases.find(({ ignoredFrom }) => !ignoredFrom)!;
    await follow(`/dashboard/transaction/${id}/${view}`);
    return amount;
  }

  async function ignore(choice: string): Promise<number> {
    const amount = await openLargest(CATEGORY.id);
    await press(/^Ignore/);
    await press(choice);
    // Waits for the dialog to close before the amount is handed back, so that the next step
    // doesn't start under it.
    await text('Ignore Transaction').waitFor({ state: 'detached' });
    return amount;
  }

  // Changes nothing, so that a disagreement that exists from the start is not blamed on a later
  // step.
  await step('before any change', async () => ({}));

  await step('a purchase gets another category', async () => {
    const amount = await openLargest('category_shopping', 'editCategory');
    await press(CATEGORY.label);
    await phone.control('Apply filter').waitFor();
    // The purchase was already part of the month and the week, so only the category gains its
    // amount.
    return { category: amount, categoryInBudget: amount };
  });

  await step('a purchase is ignored in the budget, but still counts as spending', async () => {
    const amount = await ignore('Ignore from Budgets');
    // Month, week and category are not mentioned for spending, so they must stay the same; only
    // the two budget sums lose the amount.
    return { monthInBudget: -amount, categoryInBudget: -amount };
  });

  await step('a purchase is ignored everywhere', async () =>
    spending(-(await ignore('Ignore from Everything'))),
  );

  await step('a purchase is split, and half of it ignored', async () => {
    const amount = await openLargest(CATEGORY.id);
    for (const label of [/^Split/, 'Equal amounts', 'Add a split']) await press(label);
    // The rows count from 0, so this is the second half.
    const second = page.getByTestId('split_row').nth(1);
    const more = second.getByText('Add note or ignore');
    // isVisible answers at once without waiting, so one of the two forms of the row has to be
    // there first.
    await second.getByText("Don't Ignore").or(more).waitFor();
    // Opens the fields for a note and for ignoring, unless they are already open because the
    // purchase has a note.
    if (await more.isVisible()) await more.click();
    await second.getByText("Don't Ignore").click();
    await text('Ignore from Everything').click();
    await press('Save');
    await second.waitFor({ state: 'detached' });
    // An odd amount can't be halved evenly: of 4567 cents, the second half is expected to be 2283,
    // and only that half is taken away.
    return spending(-Math.floor(amount / 2));
  });

  await step('a transaction is added', async () => {
    await press('More options');
    await press('Add transaction');
    await type('Name', 'Lemonade Stand');
    await type('Amount', '100.01');
    await press(/^Date/);
    // The date has to lie within last week and this month, since the answer expects all five sums
    // to grow.
    await press('Wednesday, March 5, 2025');
    await press(/^Category/);
    await phone.choose('radio', CATEGORY.label);
    await press('Add Transaction');
    await phone.control('Apply filter').waitFor();
    return spending(10_001);
  });
});
