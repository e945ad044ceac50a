import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { openPhone } from './support/phone.ts';
import { steer, type SteeredApp } from './tour/phone.ts';
import type { Step } from './tour/Stop.ts';

type Hand = (field: Locator) => Promise<unknown>;

const type =
  (text: string): Hand =>
  (field) =>
    field.pressSequentially(text);

/** Like the browser's own paste and fill-in, in one event. */
const paste =
  (text: string): Hand =>
  async (field) => {
    await field.focus();
    await field.page().keyboard.insertText(text);
  };

const select =
  (text: string): Hand =>
  (field) =>
    field.evaluate((element: HTMLInputElement, part) => {
      const start = element.value.indexOf(part);
      element.setSelectionRange(start, start + part.length);
    }, text);

const rubOut =
  (text: string): Hand =>
  async (field) => {
    await select(text)(field);
    await field.press('Backspace');
  };

const selectAll: Hand = (field) => field.press('ControlOrMeta+A');
const goToEnd: Hand = (field) => field.press('End');
const leave: Hand = (field) => field.blur();

/** What is done in an emptied field, and what it then shows. */
type Case = [hands: Hand[], shown: string];

interface Page {
  steps: Step[];
  fields: Record<string, Case[]>;
}

const AMOUNTS: Case[] = [
  [[type('205'), selectAll, type('50')], '$50'],
  [[type('45'), selectAll, type('5123')], '$5,123'],
  [[type('3455'), select('45'), type('57')], '$3,575'],
  [[type('1234'), rubOut('2'), type('7')], '$1,734'],
  [[type('50,25')], '$50.25'],
  [[type('5000'), rubOut('5')], '$000'],
  [[type('5000'), rubOut('5'), type('6')], '$6,000'],
  [[type('5.25'), rubOut('5'), type('6')], '$6.25'],
  [[type('5000'), rubOut('5'), leave], '$0'],
];

const WHOLE_DOLLARS: Case[] = [
  ...AMOUNTS,
  [[type('50.75'), leave], '$50'],
  [[paste('$2,400.00'), leave], '$2,400'],
  [[type('5051'), leave, goToEnd, type('.00'), leave], '$5,051'],
];

const inLoan = [{ open: 'AppModal_VelmorLoans' }, { see: 'View my rate' }];

const PAGES: Page[] = [
  {
    steps: [...inLoan, { open: 'VelmorLoans_Income' }],
    fields: { 'Annual Income': AMOUNTS },
  },
  {
    steps: [{ open: 'AppModal_EditSpendLimitSheet' }],
    fields: { 'Spend limit': WHOLE_DOLLARS },
  },
  {
    steps: [
      {
        open: 'AppModal_SetAverageMonthlyIncome',
        params: { earningsHistory: [], customOrMedianIncome: 505_000 },
      },
    ],
    fields: { 'Budget amount': AMOUNTS },
  },
];

test('what people type, paste and correct is what they mean', async (t) => {
  let app: SteeredApp;
  const { page, inFront } = await openPhone(t, {
    prepare: async (opened) => (app = await steer(opened, {})),
  });
  await app!.markStart();
  for (const { steps, fields } of PAGES) {
    await app!.goToStart();
    for (const step of steps) await app!.take(step);
    for (const [label, cases] of Object.entries(fields)) {
      const field = page
        .getByLabel(label, { exact: true })
        .and(page.locator('input'))
        .locator(inFront)
        .first();
      const found: string[] = [];
      for (const [hands] of cases) {
        await field.fill('');
        for (const act of hands) await act(field);
        found.push(await field.inputValue());
      }
      assert.deepEqual(
        found,
        cases.map(([, shown]) => shown),
        label,
      );
    }
  }
});
