/*
 * Tests the watch list through GraphQL requests by the sample user sam, whose list begins with
 * five items. The tests compare the spending that searches, cards and previews show, then check
 * the limit of 20 items and the order after adding, deleting and reordering. Each test opens a
 * household for itself and relies on the sample items and their positions.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

/**
 * The same month as in the `month` arguments below. Otherwise, the sums of the search and of the
 * cards could not be compared.
 */
const PERIOD = 'gteDate: "2027-02-01", ltDate: "2027-03-01"';

test('the search for categories, tags and merchants shows the same spending as the watch list', async () => {
  const { ask } = openTestHousehold('2027-03-31').as('sam');
  // A new tag has no transactions, so the search must find it with an amount and a count of 0.
  await ask('mutation { createTransactionTag(input: { tagName: "Unused" }) { __typename } }');
  // " unU" has a leading space and mixed case, to check that the search ignores both.
  const { viewer } = await ask(`{ viewer {
    categories: recommendedSpendingCategories(${PERIOD}) { amount transactionCategory { id categoryType } }
    tags: transactionTagSearchResults(${PERIOD}, searchTerm: " unU") { amount count }
    merchants: serviceSearchResults(${PERIOD}, searchTerm: "amaz") { edges { spendData { amount service { id } } } }
    cards: watchListItems(month: "2027-02-01") { currentMonthSpend }
    previews: watchListItemsPreview(month: "2027-02-01", watchListItemsToPreview: [
      { transactionCategoryId: "category_groceries" }, { transactionCategoryId: "category_medical" }]) {
      currentMonthSpend } } }`);

  const categories: {
    amount: number;
    transactionCategory: { id: string; categoryType: string };
  }[] = viewer.categories;
  const amounts = categories.map(({ amount }) => amount);
  assert.deepEqual(
    amounts,
    amounts.toSorted((a, b) => b - a),
  );
  // Categories without spending must be listed too, so that users can watch them.
  assert.ok(amounts.includes(0));
  assert.ok(categories.every((row) => row.transactionCategory.categoryType === 'expense'));
  assert.deepEqual(viewer.tags, [{ amount: 0, count: 0 }]);

  const [groceries, medical] = ['category_groceries', 'category_medical'].map(
    (id) => categories.find((row) => row.transactionCategory.id === id)?.amount,
  );
  // Cards follow the sample positions: index 1 is groceries, and index 2 is the merchant that the
  // search for "amaz" finds.
  assert.equal(groceries, viewer.cards[1].currentMonthSpend);
  // Medical is not on the list, so its preview needs spending above 0. Otherwise, equal zeros
  // would prove nothing.
  assert.ok(medical);
  assert.deepEqual(viewer.previews, [
    { currentMonthSpend: groceries },
    { currentMonthSpend: medical },
  ]);
  assert.equal(viewer.merchants.edges[0].spendData.amount, viewer.cards[2].currentMonthSpend);

  // GraphQL runs the fields of a mutation one after another, so the item is deleted before it is
  // added again.
  const { gone, back } = await ask(`mutation {
    gone: deleteWatchListItem(input: { watchListItemId: "watch_sam_2", month: "2027-02-01" }) {
      card: deletedWatchListItem { currentMonthSpend } }
    back: addWatchListItem(input: { transactionCategoryId: "category_groceries", month: "2027-02-01" }) {
      card: createdWatchListItem { currentMonthSpend } } }`);
  assert.deepEqual([gone.card, back.card], [viewer.cards[1], viewer.cards[1]]);
});

test('a watch list can have at most 20 items', async () => {
  const { ask, refusal } = openTestHousehold('2027-03-31').as('sam');
  const { viewer } = await ask(
    '{ viewer { transactionCategories { transactionCategoryId: id } } }',
  );
  const set =
    'mutation ($input: SetWatchListItemsInput!) { setWatchListItems(input: $input) { __typename } }';
  const inputOf = (from: number, to: number) => ({
    input: { transactionCategoryItems: viewer.transactionCategories.slice(from, to) },
  });
  // One item over the limit refuses the whole request, and the five sample items stay as they
  // were.
  assert.equal(await refusal(set, inputOf(0, 21)), 'EXCEED_WATCH_LIST_ITEM_LIMIT');
  assert.equal((await ask('{ viewer { watchListItems { id } } }')).viewer.watchListItems.length, 5);
  await ask(set, inputOf(0, 20));
  // Replaces a full list with another full one. Category 0 leaves and category 20 joins, so the
  // count must apply to the new list, not to both together.
  await ask(set, inputOf(1, 21));
  // The list is full. Adding an item that it already contains still succeeds, because the app may
  // repeat a request after a lost response.
  const add = ({ transactionCategoryId: id }: { transactionCategoryId: string }) =>
    refusal(
      `mutation { addWatchListItem(input: { transactionCategoryId: "${id}" }) { __typename } }`,
    );
  // Index 0 was in the first set only, while index 1 is in both.
  const [gone, stayed] = viewer.transactionCategories;
  assert.deepEqual([await add(stayed), await add(gone)], [null, 'EXCEED_WATCH_LIST_ITEM_LIMIT']);
});

test('a new item is added at the end of the watch list', async () => {
  const { ask, refusal } = openTestHousehold('2027-03-31').as('sam');
  const ids = async () =>
    (await ask('{ viewer { watchListItems { id } } }')).viewer.watchListItems.map(
      ({ id }: { id: string }) => id,
    );
  const send = (mutation: string, input: string) =>
    `mutation { it: ${mutation}(input: { ${input} }) { __typename } }`;
  const add = (id: string) => ask(send('addWatchListItem', `transactionCategoryId: "${id}"`));
  const reorder = (list: string[]) =>
    refusal(
      `mutation ($ids: [ID!]!) { reorderWatchListItems(input: { watchListItemIds: $ids }) { __typename } }`,
      { ids: list },
    );

  const [first, second, ...others] = await ids();
  // Frees the first two positions, so that a position taken from the number of items could collide
  // with one still in use.
  for (const id of [first, second])
    await ask(send('deleteWatchListItem', `watchListItemId: "${id}"`));
  // Added twice on purpose: the second request must not create a second item.
  await add('category_pets');
  await add('category_pets');
  // Three items remain after the deletions, so the new one is at index 3 and `more` must be empty.
  const [added, ...more] = (await ids()).slice(others.length);
  assert.deepEqual([await ids(), more], [[...others, added], []]);

  assert.equal(await reorder([added, ...others]), null);
  // Leaves out the added item. A reordering must name the whole list, or it is refused.
  assert.equal(await reorder(others), 'VALIDATION_FAILED');
  // After the reordering, the item in front is the one added last. The next item must still go to
  // the end.
  await add('category_legal');
  assert.deepEqual((await ids()).slice(0, -1), [added, ...others]);
});
