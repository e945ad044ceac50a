/*
 * Tests the check of form answers, the stored address and the email suggestion. The tests of
 * answers share one list of fields and one complete set of valid answers, and change or add a
 * single answer per case. The address test writes to a test household and reads the row back,
 * while the email test runs through a table of typed and expected texts.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { checkAnswers } from './checkAnswers.ts';
import { choices, field } from './field.ts';
import { recentAddress, rememberAddress } from './recentAddress.ts';
import { suggestEmail } from './suggestEmail.ts';

const FIELDS = [
  field('Text', 'member', 'Member', { minLength: 3, maxLength: 5 }),
  field('Number', 'owed', 'Owed'),
  field('Date', 'born', 'Born', { maximumDate: '2009-03-01' }),
  field('Radio', 'plan', 'Plan', { options: choices('Basic', 'Plus') }),
  field('Password', 'pin', 'PIN', { cannotMatchFieldId: 'owed' }),
  field('Checkbox', 'agrees', 'Consent'),
  field('Address', 'home', 'Home'),
  field('Text', 'note', 'Note', { required: false }),
];
/**
 * Several answers lie on a limit: `member` has exactly three characters, `born` is the latest
 * permitted date, and `owed` is 0, which must still count as an answer.
 */
const GIVEN = {
  member: 'M-1',
  owed: 0,
  born: '2009-03-01',
  plan: 'Plus',
  pin: '1234',
  agrees: true,
  home: { street: '1 Elm Place', city: 'Omaha', state: 'NE', zip: '68102' },
};

test('passwords, empty answers and unknown fields of a form are not stored', () => {
  const { pin: _, ...kept } = GIVEN;
  assert.deepEqual(checkAnswers(FIELDS, { ...GIVEN, note: ' ', other: 'x' }), kept);
  assert.deepEqual(checkAnswers(FIELDS, { ...GIVEN, note: 'Hi' }), { ...kept, note: 'Hi' });
});

// In each row, one bad answer replaces a good one, so nothing else can cause the message. The PIN
// "0" must be recognized as a repeat of the number 0 in `owed`.
for (const [id, value, problem] of [
  ['member', ' ', 'Member is required'],
  ['member', 'M1', 'Member is invalid'],
  ['member', 'M-1234', 'Member is invalid'],
  ['born', '2009-03-02', 'Born is invalid'],
  ['born', '2009-02-30', 'Date is invalid'],
  ['plan', 'Gold', 'Plan is invalid'],
  ['pin', '0', 'PIN must not repeat another answer'],
  ['agrees', false, 'Consent is required'],
  ['home', { ...GIVEN.home, zip: '' }, 'Home is invalid'],
] as const) {
  test(`a form does not accept ${JSON.stringify(value)} in the field "${id}"`, () => {
    assert.throws(() => checkAnswers(FIELDS, { ...GIVEN, [id]: value }), { message: problem });
  });
}

test('the next form suggests the last address that the user entered', () => {
  const { addUser, contextOf } = openTestHousehold();
  addUser('ada');
  const context = contextOf('ada');
  const first = { street: '1 Elm Place', aptNo: '4B', city: 'Omaha', state: 'NE', zip: '68102' };
  // The second address must replace the first, and a form without an address must leave the stored
  // one alone.
  for (const address of [{ ...first, aptNo: undefined, zip: '68103' }, first, undefined]) {
    rememberAddress(context, { address });
  }
  assert.deepEqual(
    { ...recentAddress(context) },
    {
      user_id: 'user_ada',
      address_line1: '1 Elm Place',
      address_line2: '4B',
      address_city: 'Omaha',
      address_state: 'NE',
      address_zip: '68102',
      address_country: 'US',
    },
  );
});

test('a typo in a well-known email domain leads to a suggestion', () => {
  // The first four rows contain two swapped letters, a missing, an extra and a wrong letter.
  // "gm.com" is too far from "gmail.com" to be corrected.
  for (const [typed, meant] of [
    ['Ada.L@GMIAL.com', 'Ada.L@gmail.com'],
    ['ada@yaho.com', 'ada@yahoo.com'],
    ['ada@iicloud.com', 'ada@icloud.com'],
    ['ada@outlook.con', 'ada@outlook.com'],
    ['ada@Gmail.com', null],
    ['ada@ymail.com', null],
    ['ada@gm.com', null],
    ['gmial.com', null],
  ] as const) {
    assert.equal(suggestEmail(typed), meant, typed);
  }
});
