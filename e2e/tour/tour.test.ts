import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';
import { openBrowser } from '../support/browser.ts';
import { entriesOf, inOrder } from './entries.ts';
import { openHandset, type ViewName } from './handset.ts';
import { openHousehold, type Household } from './household.ts';
import { readTables, type Table } from './readTables.ts';
import { visit } from './visit.ts';
import { writeSheets, type Frame } from './writeSheets.ts';

const words = (process.env.TOUR_WORDS ?? '').toLowerCase().split(',');
const views = (process.env.TOUR_VIEWS ?? 'light').split(',') as ViewName[];
/**
 * The number of phones that visit screens at the same time. The tables of the tour are divided
 * among them.
 */
const phones = Number(process.env.TOUR_PHONES ?? 1);

const tables = await readTables();

const names = tables.map(({ name }) => name.toLowerCase());

/**
 * Returns whether a word of the command line selects a route. The word can be the name of a table,
 * a part of such a name, or a part of the route's name.
 */
function means(word: string, table: string, route: string): boolean {
  if (names.includes(word)) return table.toLowerCase() === word;
  const isTable = names.some((name) => name.includes(word));
  return (isTable ? table : route).toLowerCase().includes(word);
}

const isKnown = (word: string) =>
  tables.some(({ name, stops }) => Object.keys(stops).some((route) => means(word, name, route)));

// Reports a misspelled word. Otherwise, the tour would succeed without visiting any screen.
const unknown = words.find((word) => !isKnown(word));
if (unknown !== undefined) {
  throw new Error(
    `No table in e2e/tour/tables, and no entry in one, has "${unknown}" in its name.`,
  );
}

const entriesFor = ({ name, stops }: Table) =>
  entriesOf(stops).filter(({ route }) => words.some((word) => means(word, name, route)));

const browser = await openBrowser();
after(() => browser.close());

/**
 * Visits all screens of the given tables on one phone. The visits share the sample data and, where
 * possible, the running app.
 */
function walk(view: ViewName, walked: Table[]): void {
  const frames = new Map<string, Frame>();
  let household: Household;
  before(async () => {
    household = await openHousehold(await openHandset(browser, view));
  });
  after(async () => {
    await household.close();
    for (const table of walked) {
      const drawn = entriesFor(table).flatMap(({ title }) => frames.get(title) ?? []);
      await writeSheets(browser, `${table.name}-${view}`, drawn);
    }
  });

  for (const { title, route, stop } of inOrder(walked.flatMap((table) => entriesFor(table)))) {
    test(title, async () => {
      const { problems, picture } = await visit(household, route, stop);
      if (picture) frames.set(title, { title, problems, picture });
      assert.ok(problems.length === 0, problems.join('\n'));
    });
  }
}

describe('every screen opens without problems', { concurrency: views.length * phones }, () => {
  const asked = tables.filter((table) => entriesFor(table).length > 0);
  for (const view of views) {
    for (let phone = 0; phone < Math.min(phones, asked.length); phone += 1) {
      const walked = asked.filter((_, index) => index % phones === phone);
      const names = walked.map(({ name }) => name).join(', ');
      describe(`the screens of ${names} open in ${view} mode`, { concurrency: 1 }, () =>
        walk(view, walked),
      );
    }
  }
});
