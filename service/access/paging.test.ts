/*
 * Reads the lists under `User` that take an `after` argument, once with seven entries and once in
 * pages of three, and compares the nodes. One test is registered per list, and all of them share
 * Sam's prepared data.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { FIRST_DAY } from '../fixedClockAndIds.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { callsOf, type Call } from './calls.ts';
import { ownValueOf, prepareSam } from './ownValues.ts';
import { variablesOf } from './variablesOf.ts';

const { db, schema, as, contextOf } = openTestHousehold(FIRST_DAY);
prepareSam(contextOf('sam'));

interface Page {
  edges: { cursor: string; node: { id: string } }[];
  pageInfo: { hasNextPage: boolean; endCursor: string | null };
}

/** Finds the list in a response, however deeply it is nested. */
function pageIn(value: unknown): Page | undefined {
  if (typeof value !== 'object' || value === null) return undefined;
  if ('edges' in value) return value as Page;
  return Object.values(value).map(pageIn).find(Boolean);
}

async function read(call: Call, first: number, after: string | null): Promise<Page | undefined> {
  // `first` and `after` are spread in last, so they win over whatever `variablesOf` filled in.
  const own = variablesOf(call.variables, (place, isRequired) =>
    place.name === 'first' ? undefined : ownValueOf(db, ['sam'], place, isRequired),
  );
  return pageIn(await as('sam').ask(call.query, { ...own, first, after }));
}

const lists = callsOf(schema).filter(
  ({ name, slots }) => name.startsWith('User.') && slots.some((slot) => slot.name === 'after'),
);

for (const call of lists) {
  test(`${call.name} returns the same entries page by page as all at once`, async () => {
    const whole = (await read(call, 7, null))!.edges.map(({ node }) => node);
    const nodes = [];
    // The loop ends at the last page or once enough nodes are read. For seven entries it reads 3 +
    // 3 + 3 = 9 nodes, which the assertion cuts to seven. If `whole` is empty, no page is read.
    for (let after: string | null = null, isMore = true; isMore && nodes.length < whole.length;) {
      const { edges, pageInfo }: Page = (await read(call, 3, after))!;
      nodes.push(...edges.map(({ node }) => node));
      [after, isMore] = [pageInfo.endCursor, pageInfo.hasNextPage];
    }
    assert.deepEqual(nodes.slice(0, whole.length), whole);
  });
}
