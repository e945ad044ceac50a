/*
 * Checks that sorting by amount works across page borders, through the GraphQL API. Six
 * transactions with different signs are inserted, and each filter is then queried in both
 * directions. Income is stored as negative amounts, so "highest first" depends on the filter: the
 * most negative amount leads for income, the largest positive one for groceries.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';

const { db, addUser } = openTestHousehold('2027-03-31');
const ada = addUser('ada');
/**
 * ?1 fills both id and amount, so no amount may occur twice.
 */
const insert = db.prepare(
  `INSERT INTO transactions (id, user_id, date, bank_date, amount, bank_name, clean_name,
     category_id, type) VALUES (?1, 'user_ada', '2027-03-30', '2027-03-30', ?1, 'X', 'X', ?2, 'other')`,
);
for (const amount of [-100, -500_000, -20_000]) insert.run(amount, 'category_income');
for (const amount of [300, 9000, -700]) insert.run(amount, 'category_groceries');

// Matches just -500,000 and -20,000, the two rows that the service filter below expects.
db.exec(`UPDATE transactions SET service_id = 'service_lakeside-health' WHERE amount < -1000`);

for (const [filter, highestFirst] of [
  ['metaCategory: earned', [-500_000, -20_000, -100]],
  ['transactionCategoryIds: ["category_income"]', [-500_000, -20_000, -100]],
  ['serviceIds: ["service_lakeside-health"]', [-500_000, -20_000]],
  ['transactionFilterType: credit', [-500_000, -20_000, -700, -100]],
  ['transactionCategoryIds: ["category_groceries"]', [9000, 300, -700]],
] as const) {
  test(`transactions can be sorted by amount across all pages with the filter ${filter}`, async () => {
    const listed = async (order: string) => {
      const amounts: number[] = [];
      // Pages of two force a second request wherever three or more rows match, so a wrong cursor
      // would lose or repeat amounts.
      for (let after: string | null = null, isMore = true; isMore;) {
        const { viewer } = await ada.ask(
          `query ($after: String) { viewer { transactions(${filter}, order: "${order}", first: 2, after: $after) {
            edges { node { amount } } pageInfo { endCursor hasNextPage } } } }`,
          { after },
        );
        const { edges, pageInfo } = viewer.transactions;
        amounts.push(...edges.map(({ node }: { node: { amount: number } }) => node.amount));
        [after, isMore] = [pageInfo.endCursor, pageInfo.hasNextPage];
      }
      return amounts;
    };
    assert.deepEqual(await listed('reverse:amount'), highestFirst);
    assert.deepEqual(await listed('amount'), highestFirst.toReversed());
  });
}
