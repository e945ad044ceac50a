// Must be the first import, because it fixes the clock and the ids.
import { openTwin, PEOPLE, type Twin } from './openTwin.ts';
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { BANK_EVENTS } from './bankEvents.ts';
import { EVERYDAY_EVENTS } from './everydayEvents.ts';
import type { Event } from './Event.ts';
import { findEmpty } from './findEmpty.ts';
import { makeHousehold } from './makeHousehold.ts';
import { SHARING_EVENTS } from './sharingEvents.ts';
import { questionsIn, whatIsSeen } from './whatIsSeen.ts';

/** All events, grouped by what they happen to. `README.md` explains how to add one. */
const EVENTS: Record<string, Record<string, Event>> = {
  banks: BANK_EVENTS,
  sharing: SHARING_EVENTS,
  everyday: EVERYDAY_EVENTS,
};

const WEEKS_LATER = '2027-03-14';
const PAST = '2026-12-01';

const household = await makeHousehold();

/**
 * Runs the steps in order on a newly opened twin, then moves it to `WEEKS_LATER`, so twins with
 * different steps are compared on the same day.
 */
async function live(...steps: (Event['first'] | undefined)[]): Promise<Twin> {
  const twin = openTwin(household);
  for (const [index, step] of steps.entries()) {
    // A missing step still uses up its number: `happens` begins at 200 even if the event has no
    // `first`.
    twin.begin(100 * (index + 1));
    await step?.(twin);
  }
  twin.passTo(WEEKS_LATER);
  // Unlinking a bank also deletes its old transactions and balances. So the tests ignore everything
  // from before `PAST`.
  for (const table of ['transactions', 'account_balances'])
    twin.db.prepare(`DELETE FROM ${table} WHERE date < ?`).run(PAST);
  return twin;
}

test('the test household has data in each column that refers to an account, a bill, a category or a person', async () => {
  const weeksLater = findEmpty((await live()).db);
  // A column counts as empty only if it is empty both at the start and weeks later.
  const empty = findEmpty(openTwin(household).db).filter((name) => weeksLater.includes(name));
  assert.deepEqual(empty, []);
});

const isWhole = process.env['TWINS'] === 'all';

for (const events of Object.values(EVENTS)) {
  // Without `TWINS=all`, only the first event of each group runs, such as `the partner leaves` for
  // sharing, so the order of the entries matters. A group must not be empty then, because
  // destructuring `undefined` throws.
  const [usual] = Object.entries(events);
  for (const [name, { first, happens, seenBy = PEOPLE, changes = [] }] of isWhole
    ? Object.entries(events)
    : [usual!]) {
    test(`after ${name}, everything that users had set up is unchanged`, async () => {
      const undisturbed = await live(first);
      // Both twins get the same questions, with variables from the undisturbed one.
      const questions = questionsIn(undisturbed, seenBy);
      const expected = await whatIsSeen(undisturbed, questions);
      const seen = await whatIsSeen(await live(first, happens), questions);
      // Joins the keys of both twins, so that a field which only one of them has is also compared.
      // `changes` are prefixes: `Organization.` excludes each field of that type.
      const places = [...new Set([...expected.keys(), ...seen.keys()])].filter(
        (place) => !changes.some((change) => place.startsWith(change)),
      );
      // Keeps only the places that differ, so a failure lists nothing else.
      const told = (answers: Map<string, string>) =>
        Object.fromEntries(
          places
            .filter((place) => expected.get(place) !== seen.get(place))
            .map((place) => [place, answers.get(place) ?? 'nothing']),
        );
      assert.deepEqual(told(seen), told(expected));
    });
  }
}
