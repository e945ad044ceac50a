/*
 * Types, pastes and edits text in formatted fields on many screens, and compares what each field
 * then shows with the expected text. A case is a list of actions that run in order on an emptied
 * field, and tables of cases are shared by all fields of the same kind. `PAGES` connects the
 * tables to the steps that lead to each screen. Both tests steer the app through an object created
 * in `prepare`, and they mark the start before taking any step.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { openPhone } from './support/phone.ts';
import { steer, type SteeredApp } from './tour/phone.ts';
import type { Step } from './tour/Stop.ts';

/**
 * One action on a field. The helpers below take their text first and return such a function, so
 * the tables can be written as plain data before any page exists.
 */
type Hand = (field: Locator) => Promise<unknown>;

/**
 * Sends separate key events for each character, so the field has to handle every intermediate
 * text, unlike with `paste`.
 */
const type =
  (text: string): Hand =>
  (field) =>
    field.pressSequentially(text);

/** Inserts a text in a single event, like a browser's paste and autofill. */
const paste =
  (text: string): Hand =>
  async (field) => {
    await field.focus();
    await field.page().keyboard.insertText(text);
  };

/**
 * Selects the first occurrence in the text as the field shows it, including its formatting. In
 * `$3,455` it finds `45`, but it would not find `345`, because the comma lies between the digits.
 */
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

const press =
  (...keys: string[]): Hand =>
  async (field) => {
    for (const key of keys) await field.press(key);
  };

/**
 * The modifier is Command on macOS and Control elsewhere, so the shortcut works on either.
 */
const selectAll = press('ControlOrMeta+A');
const leave: Hand = (field) => field.blur();

/** The user's actions in an empty field, and the text that the field then shows. */
type Case = [hands: Hand[], shown: string];

/**
 * The keys of `fields` are the exact labels by which the fields are found on the screen.
 */
interface Page {
  steps: Step[];
  fields: Record<string, Case[]>;
}

/**
 * Most of these cases check that the caret keeps its place while the text is reformatted. In
 * `$3,455`, replacing `45` with `57` leaves 3, 57 and 5, which is `$3,575`. A caret that jumped to
 * the end would give `$3,557`. Removing the 5 from `$5,000` has to keep the zeros, so that a 6
 * typed there gives `$6,000`, and they shrink to `$0` only when the user leaves the field. A
 * pasted `1e5` is refused and the 7 stays.
 */
const AMOUNTS: Case[] = [
  [[type('205'), selectAll, type('50')], '$50'],
  [[type('45'), selectAll, type('5123')], '$5,123'],
  [[type('3455'), select('45'), type('57')], '$3,575'],
  [[type('1234'), rubOut('2'), type('7')], '$1,734'],
  [[type('1234'), press('Home', 'Delete', 'Delete'), type('9')], '$9,234'],
  [[type('50,25')], '$50.25'],
  [[paste('1.234,56')], '$1,234.56'],
  [[type('7'), selectAll, paste('1e5')], '$7'],
  [[type('0.50'), press('Home', 'ArrowRight', 'ArrowRight'), type('12')], '$12.50'],
  [[type('5000'), rubOut('5')], '$000'],
  [[type('5000'), rubOut('5'), type('6')], '$6,000'],
  [[type('5.25'), rubOut('5'), type('6')], '$6.25'],
  [[type('5000'), rubOut('5'), leave], '$0'],
];

/**
 * These fields drop the cents when the user leaves them, without rounding: 50.75 becomes `$50`. In
 * the last case, adding `.00` to 5051 must not turn it into 505100.
 */
const WHOLE_DOLLARS: Case[] = [
  ...AMOUNTS,
  [[type('50.75'), leave], '$50'],
  [[paste('$2,400.00'), leave], '$2,400'],
  [[type('5051'), leave, press('End'), type('.00'), leave], '$5,051'],
];

/**
 * A leading country code of 1 is dropped, with or without the plus sign. In the last case,
 * removing `60` leaves the 8, and typing `41` in front of it gives the area code 418.
 */
const PHONE: Case[] = [
  [[paste('+1 608 555 0199')], '(608) 555 0199'],
  [[type('1-608-555-0199')], '(608) 555 0199'],
  [[type('6085550199'), rubOut('60'), type('41')], '(418) 555 0199'],
];

/**
 * A slash ends a part early, so `1/5/` is padded to `01/05/`. Without slashes the digits fill the
 * parts by length, and a pasted date that begins with the year is put into the field's order.
 */
const DATE: Case[] = [
  [[type('1/5/1990')], '01/05/1990'],
  [[type('12251990')], '12/25/1990'],
  [[paste('1990-01-05')], '01/05/1990'],
  [[type('12251990'), select('25'), type('17')], '12/17/1990'],
];

const SSN: Case[] = [
  [[paste(' 666-12-3456')], '666-12-3456'],
  [[type('666123456'), rubOut('1'), type('9')], '666-92-3456'],
];

/**
 * Spaces are removed wherever they occur, and a code of only three digits is shown as it is.
 */
const CODE: Case[] = [
  [[paste('306')], '306'],
  [[paste(' 30 6')], '306'],
  [[paste('306199')], '306199'],
  [[type('306'), select('0'), type('9')], '396'],
];

const ZIP: Case[] = [[[paste(' 53703')], '53703']];

/**
 * The `see` step waits until the first screen has appeared before a later step opens another one
 * on top of it.
 */
const inLoan = [{ open: 'AppModal_VelmorLoans' }, { see: 'View my rate' }];
const inSavings = [
  {
    open: 'AppModal_HYSAOnboarding',
    params: { cohort: 'hysa-positioning-vapor_high-interest-rate' },
  },
  { see: 'Continue' },
];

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
  {
    steps: [...inLoan, { open: 'VelmorLoans_Submit' }],
    fields: {
      'Date of Birth': DATE,
      'Social Security Number': SSN,
      'Phone Number': PHONE,
    },
  },
  { steps: [...inLoan, { open: 'VelmorLoans_Address' }], fields: { Zip: ZIP } },
  { steps: [{ open: 'HomeStack_SettingsProfile' }], fields: { 'Postal Code': ZIP } },
  {
    steps: [...inSavings, { open: 'HYSAOnboarding_SSN' }],
    fields: { 'Social Security Number': SSN },
  },
  {
    steps: [{ link: '/link/selectpaymentmethod' }, { press: '+ Add new card' }],
    fields: {
      'Card number': [[[type('4242424242424242'), rubOut('2'), type('9')], '4942 4242 4242 4242']],
      'Expiration date, month and year': [
        [[type('12/2029')], '12/29'],
        [[type('1/29')], '01/29'],
        [[paste('1229')], '12/29'],
      ],
      'ZIP code': ZIP,
    },
  },
  {
    steps: [
      { open: 'HomeStack_SettingsProfile' },
      { press: 'Phone Number input' },
      { see: "What's your phone number?" },
      {
        open: 'PhoneNumber_Verify',
        params: { phoneNumber: '(212) 555 0123', verificationCategory: 'ChatBot' },
      },
    ],
    fields: { 'Verification code': CODE },
  },
];

test('fields understand amounts, dates and numbers however the user types, pastes or edits them', async (t) => {
  // The compiler can't tell that `prepare` assigns this variable before `openPhone` resolves,
  // which is why each use has an exclamation mark.
  let app: SteeredApp;
  const { page, inFront } = await openPhone(t, {
    prepare: async (opened) => (app = await steer(opened, {})),
  });
  await app!.markStart();
  // Collects the mismatches instead of stopping at the first, so one run reports every wrong case
  // in every field.
  const wrong: string[] = [];
  for (const { steps, fields } of PAGES) {
    // Each entry of `PAGES` describes its path from the start, so the screens of the previous
    // entry have to be left first.
    await app!.goToStart();
    for (const step of steps) await app!.take(step);
    for (const [label, cases] of Object.entries(fields)) {
      const named = page.getByLabel(label, { exact: true });
      // The label may also belong to an element that isn't an input, or to a field on a screen
      // further back. Both are ruled out before the first match is taken.
      const field = named.and(page.locator('input')).locator(inFront).first();
      for (const [index, [hands, meant]] of cases.entries()) {
        // The same field serves all its cases, so the text of the previous one has to go.
        await field.fill('');
        for (const act of hands) await act(field);
        const shown = await field.inputValue();
        if (shown !== meant)
          wrong.push(`${label}, case ${index}: shows ${shown} instead of ${meant}`);
      }
    }
  }
  assert.deepEqual(wrong, []);
});

test('the first digit typed into the budget field replaces the old amount', async (t) => {
  let app: SteeredApp;
  const { page, field } = await openPhone(t, {
    prepare: async (opened) => (app = await steer(opened, {})),
  });
  await app!.markStart();
  await app!.take({
    open: 'AppModal_SetAverageMonthlyIncome',
    params: { earningsHistory: [], customOrMedianIncome: 505_000 },
  });
  const amount = field('Budget amount');
  await amount.tap();
  // Types without touching the selection. The result is `$8,100` only if the first digit replaces
  // the old amount and the others follow it.
  await page.keyboard.type('8100');
  assert.equal(await amount.inputValue(), '$8,100');

  await amount.blur();
  // Enters a digit immediately after focusing the field. The old amount must already be selected,
  // so that the digit replaces it.
  await amount.evaluate((input) => {
    input.focus();
    document.execCommand('insertText', false, '7');
  });
  // The remaining digits have to follow the 7. If they replaced it, the field would show `$200`.
  await page.keyboard.type('200');
  assert.equal(await amount.inputValue(), '$7,200');
});
