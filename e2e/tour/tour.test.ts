import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';
import { openBrowser } from '../support/browser.ts';
import { entriesOf, inOrder } from './entries.ts';
import { openHandset, type Handset, type ViewName } from './handset.ts';
import { openHousehold, type Household } from './household.ts';
import { readTables, type Table } from './readTables.ts';
import { visit } from './visit.ts';
import { writeSheets, type Frame } from './writeSheets.ts';

const words = (process.env.TOUR_WORDS ?? '').toLowerCase().split(',');
const views = (process.env.TOUR_VIEWS ?? 'light').split(',') as ViewName[];
const concurrency = Number(process.env.TOUR_CONCURRENCY ?? 2);

const tables = await readTables();

const names = tables.map(({ name }) => name.toLowerCase());

/** A word that names tables, whole or in part, means those; any other picks single routes. */
function means(word: string, table: string, route: string): boolean {
  if (names.includes(word)) return table.toLowerCase() === word;
  const isTable = names.some((name) => name.includes(word));
  return (isTable ? table : route).toLowerCase().includes(word);
}

const routesOf = (asked: string[], { name, stops }: Table) =>
  Object.keys(stops).filter((route) => asked.some((word) => means(word, name, route)));

// A misspelt word must not pass for screens that are well.
const unknown = words.find((word) => tables.every((table) => routesOf([word], table).length === 0));
if (unknown !== undefined) throw new Error(`No table and no route has "${unknown}" in its name.`);

const browser = await openBrowser();
after(() => browser.close());

interface Place {
  handset: Handset;
  household?: Household;
}

/** Phones between two tables. Whoever has signed in for one table stays so for the next. */
const free: Record<ViewName, Place[]> = { light: [], dark: [] };
after(async () => {
  for (const { household } of Object.values(free).flat()) await household?.close();
});

describe('the tour', { concurrency }, () => {
  for (const table of tables) {
    const { name, stops } = table;
    const routes = routesOf(words, table);
    for (const view of routes.length > 0 ? views : []) {
      describe(`${name}, ${view}`, { concurrency: 1 }, () => {
        const frames = new Map<string, Frame>();
        const entries = entriesOf(stops).filter(({ route }) => routes.includes(route));
        let place: Place;
        let single: Household | undefined;
        before(async () => {
          place = free[view].pop() ?? { handset: await openHandset(browser, view) };
        });
        after(async () => {
          free[view].push(place);
          const drawn = entries.flatMap(({ title }) => frames.get(title) ?? []);
          await writeSheets(browser, `${name}-${view}`, drawn);
        });

        for (const { title, route, stop } of inOrder(entries)) {
          test(title, async (context) => {
            const household = stop.changesData
              ? (single = await openHousehold(place.handset, single))
              : (place.household ??= await openHousehold(place.handset));
            if (stop.changesData) context.after(household.close);
            const outcome = await visit(household, route, stop);
            frames.set(title, { title, ...outcome });
            assert.ok(outcome.problems.length === 0, outcome.problems.join('\n'));
          });
        }
      });
    }
  }
});
