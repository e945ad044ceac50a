/*
 * Reorders, removes and adds cards of the spending watchlist, and checks the result both on the
 * screen and by asking the service. The two tests share one phone and one account, and the second
 * starts from the order that the first has saved, so they can't be swapped or run alone. Most
 * changes go through `saveDespiteFailures` with the name of the operation, the action that saves
 * and the message for a failure. `seeCards` then waits until the screen shows the expected cards.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { eventually } from './support/eventually.ts';
import { middleOf, moveFinger } from './support/finger.ts';
import { openOrganize } from './support/organize.ts';
import { sendAs } from './support/service.ts';

const phone = await openOrganize({ after });

const MENU = 'Open Watchlist Options Menu for ';

/**
 * Compares the whole list in document order, so a missing, additional or misplaced card fails.
 * Cards on screens behind the front one are left out.
 */
const seeCards = (names: string[]) =>
  eventually(async () => {
    const cards = phone.page.locator('[aria-description*="Go to "]').locator(phone.inFront);
    assert.deepEqual(await cards.evaluateAll((all) => all.map((card) => card.ariaLabel)), names);
  });

/**
 * Presses a control by its position while a tip is open. With a locator, the handler in
 * `openOrganize` would close the tip first.
 */
async function pressUnderTip(page: Page, label: string, tip: string): Promise<void> {
  await page.waitForFunction((words) => document.body.innerText.includes(words), tip, {
    polling: 100,
  });
  // The click below goes to fixed coordinates, so they may be measured only after this mark is
  // gone from the page.
  await page.locator('html:not([data-arriving])').waitFor();
  const [x, y] = await page.evaluate((name) => {
    // Screens further back can hold a control with the same label, so the last one in the document
    // is taken.
    const shown = [...document.querySelectorAll(`[aria-label="${name}"]`)].at(-1)!;
    const { left, top, width, height } = shown.getBoundingClientRect();
    return [left + width / 2, top + height / 2] as const;
  }, label);
  await page.mouse.click(x, y);
}

test('the cards of the watchlist can be reordered by touch and keyboard, and keep their new order', async () => {
  const { page, press, text } = phone;
  const card = (name: string) => page.getByRole('slider', { name });
  // The place is read from the slider's current value. Both conditions apply to the same element,
  // so another card at that place doesn't count.
  const isAt = (name: string, place: number) =>
    card(name)
      .and(page.locator(`[aria-valuenow="${place}"]`))
      .waitFor();
  await phone.openWatchlist();
  await press('Watchlist Options');
  await press('Reorder watchlist');

  // The trial click waits until the card has stopped moving. Positions measured earlier would send
  // the finger to the wrong place.
  await card('Kids').click({ trial: true });
  const [from, to] = [await middleOf(card('Kids')), await middleOf(card('Groceries'))];
  await moveFinger(page, from, [to.x - from.x, to.y - from.y], { restMs: 700 });
  await isAt('Kids', 2);
  await card('Amazon').press('ArrowUp');
  await isAt('Amazon', 3);
  // This key goes to the page and not to the card, so it works only if the card has kept the focus
  // while moving. Amazon goes from place 4 to 3 and then to 2, which pushes Kids back to 3.
  await page.keyboard.press('ArrowUp');
  await isAt('Amazon', 2);

  // While the user reorders the cards, another phone removes one and adds it again. The card then
  // has a new id, so the first attempt to save the order fails.
  const { watchListItems: items } = await phone.ask(`watchListItems { id
    ... on TransactionCategoryWatchListItem { transactionCategory { id label } } }`);
  // Only items for a category have this field, hence the optional access.
  const { id, transactionCategory } = items.find(
    (item: { transactionCategory?: { label: string } }) =>
      item.transactionCategory?.label === 'Shopping',
  );
  const send = await sendAs(phone.app);
  // GraphQL runs the fields of a mutation one after the other, so the category is removed before
  // it is added again.
  await send(`mutation {
    deleteWatchListItem(input: { watchListItemId: "${id}" }) { __typename }
    addWatchListItem(input: { transactionCategoryId: "${transactionCategory.id}" }) { __typename }
  }`);
  await press('Save');
  const refusal = text(/couldn’t save the new order/);
  await refusal.waitFor();
  // The next attempt waits for the same message, so the old one has to be gone, or it could be
  // mistaken for the new one.
  await refusal.waitFor({ state: 'detached' });

  const order = ['Dining & Drinks', 'Amazon', 'Kids', 'Groceries', 'Shopping'];
  await phone.saveDespiteFailures('ReorderWatchListItems', 'Save', /couldn’t save the new order/);
  await seeCards(order);
  // After a reload the order can't come from the page's memory, so it must have been saved.
  await page.reload();
  await page.getByRole('tab', { name: 'Spending' }).waitFor();
  await phone.openWatchlist();
  await seeCards(order);
});

test('a user can add up to 20 categories to the watchlist', async () => {
  const { press, text, follow } = phone;
  const countWatched = async () =>
    (await phone.ask('watchListItems { __typename }')).watchListItems.length;
  await phone.openWatchlist();
  // The menu entry and the button that confirms have the same name. Waiting for the question
  // between them makes the second press reach the confirmation.
  const remove = async () => {
    await press(`${MENU}Groceries`);
    await press('Remove from Watchlist');
    await text(/^Do you want to remove/).waitFor();
    await press('Remove from Watchlist');
  };
  await phone.saveDespiteFailures('DeleteWatchListItem', remove, 'Failed to Remove', {
    showsItself: true,
  });
  await seeCards(['Dining & Drinks', 'Amazon', 'Kids', 'Shopping']);

  await press('Watchlist Options');
  // Waits for the sheet, because the page behind it has a button with the same name.
  await text('Reorder watchlist').waitFor();
  await press('Add to watchlist');
  for (const name of ['Dining', 'Amazon', 'Kids', 'Shopping']) {
    await phone.type('Search', name);
    // Looks only for a checked box, which proves that the sheet opened with the watched categories
    // selected. The click then clears it, and after four of them the sheet shows `0 selected`.
    await phone.page.getByRole('checkbox', { name, checked: true }).click();
  }
  await text('0 selected').waitFor();
  await phone.saveDespiteFailures(
    'SetWatchListItems',
    'Save Watchlist',
    /while saving your changes/,
  );
  await text('Watchlist updated').waitFor();
  assert.equal(await countWatched(), 0);

  await follow('/dashboard/transactionCategory/category_pets');
  await pressUnderTip(phone.page, 'add to watchlist', 'Track your Pets spending');
  await press('Get started');
  await text('1 selected').waitFor();
  await press('Continue');
  await press('Got it');
  await phone.openWatchlist();
  await seeCards(['Pets']);

  const { transactionCategories: all } = await phone.ask(
    'transactionCategories { id label categoryType }',
  );
  // Puts the categories with `&` in their names first. A single search for `&` finds all of them,
  // which saves time.
  const isPair = ({ label }: { label: string }) => label.includes('&');
  // Pets is already on the watchlist, so choosing it again would remove it. Only expense
  // categories are used.
  const others = (all as { id: string; label: string; categoryType: string }[])
    .filter(({ label, categoryType }) => categoryType === 'expense' && label !== 'Pets')
    .toSorted((one, other) => Number(isPair(other)) - Number(isPair(one)));
  await press('Watchlist Options');
  await text('Reorder watchlist').waitFor();
  await press('Add to watchlist');
  // Pets and these 18 make 19 cards. The category at index 18 becomes the twentieth, and Amazon
  // would be the twenty-first, which has to be refused.
  for (const category of others.slice(0, 18)) {
    await phone.type('Search', isPair(category) ? '&' : category.label);
    await phone.choose('checkbox', new RegExp(`^${category.label}`));
  }
  await press('Save Watchlist');
  await text('Watchlist updated').waitFor();

  await follow(`/dashboard/transactionCategory/${others[18]!.id}`);
  await phone.saveDespiteFailures(
    'AddWatchListItem',
    'add to watchlist',
    'Failed to add to Watchlist',
    { showsItself: true },
  );
  // The control changes its name once the category has been added. Leaving the page earlier could
  // let the next attempt meet a list that isn't full yet.
  await phone.control('remove from watchlist').waitFor();
  await follow('/dashboard/service/service_amazon');
  await text('Amazon').waitFor();
  await press('add to watchlist');
  await text(/^You have reached the maximum number/).waitFor();
  // The refusal must not come with a message of success, and the service must still count 20.
  assert.equal(await text('Added to Watchlist').count(), 0);
  assert.equal(await countWatched(), 20);
});
