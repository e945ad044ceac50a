/*
 * Tests the functions that turn a transaction's data into the texts of its details, and the one
 * that decides whether it is income. Each function is called on its own, without shared state.
 * Most tables pair an input with the exact text, where `null` means that there is nothing to
 * describe. Amounts are in cents, and negative ones are money in.
 */
import { createFormattedTransactionAmount } from './createFormattedTransactionAmount';
import { getNoteRowDescription } from './getNoteRowDescription';
import { getOriginalDescription } from './getOriginalDescription';
import { getRuleRowDescription } from './getRuleRowDescription';
import { getSplitRowDescription } from './getSplitRowDescription';
import { isTransactionIncome } from './isTransactionIncome';
import { transactionFooterTopRowText } from './transactionFooterTopRowText';

test.each([
  [-1250, '+$12.50'],
  [1250, '$12.50'],
  [0, '$0'],
])(
  'only money in, which is stored as a negative amount, is shown with a plus sign: %d cents as %s',
  (amount, text) => {
    expect(createFormattedTransactionAmount(amount)).toBe(text);
  },
);

const paired = { pairDescription: 'From Savings' };

// The sign alone doesn't decide. An amount of 500 is income if its subscription is, and -500 is
// not if it has a `pairedTransaction`. The first column is only the title of the case.
test.each([
  ['money in is income', false, { amount: -500 }, true],
  [
    'a transfer between the user’s accounts is not income',
    false,
    { amount: -500, pairedTransaction: paired },
    false,
  ],
  [
    'a transfer is income if the previous screen showed it as income',
    true,
    { amount: -500, paired },
    true,
  ],
  ['a refunded paycheck is income', false, { amount: 500, subscription: { isIncome: true } }, true],
  ['a transaction of $0 is not income', undefined, { amount: 0 }, false],
])('income or expense: %s', (_, isIncome, transaction, expected) => {
  expect(isTransactionIncome({ isIncome, transaction })).toBe(expected);
});

// A negative total keeps its minus sign here, unlike in `createFormattedTransactionAmount`, which
// shows money in with a plus sign.
test.each([
  [0, 12000, null],
  [1, 12000, null],
  [2, null, null],
  [3, 12000, '$120.00 split into 3'],
  [3, -12000, '-$120.00 split into 3'],
])(
  'only a transaction with several parts and a known total is described as split: %d parts, %s cents',
  (splitCount, totalAmount, text) => {
    expect(getSplitRowDescription({ splitCount, totalAmount })).toBe(text);
  },
);

test('the row for rules shows how many rules are active', () => {
  // The flag only removes the word for rules from the text, so 3 rules give `3 Active`.
  const describe = (ruleCount: number, showRulesInDescription = true) =>
    getRuleRowDescription({ ruleCount, showRulesInDescription });
  expect([describe(0), describe(1), describe(2), describe(3, false)]).toEqual([
    null,
    '1 Rule Active',
    '2 Rules Active',
    '3 Active',
  ]);
});

// The limit of 40 counts characters as the user sees them. The last emoji takes 7 UTF-16 units, so
// a cut based on `length` would shorten 40 of them and could split one. Above the limit, 37
// characters and three dots make 40 again.
test.each([
  ['letters', 'a'],
  ['letters with separate accents', 'e\u0301'],
  ['emojis', '\u{1F389}'],
  ['emojis made of several parts', '\u{1F469}\u{1F3FD}\u200d\u{1F33E}'],
])('a long note with %s is cut between whole characters', (_, character) => {
  expect(getNoteRowDescription(character.repeat(40))).toBe(character.repeat(40));
  expect(getNoteRowDescription(character.repeat(41))).toBe(`${character.repeat(37)}...`);
});

// Repeated spaces become one, but a line break is removed without a space in its place. The spaces
// on both sides of a line break therefore both remain, as in the second case. Tabs and a single
// space at the end are kept.
test.each([
  ['ACME   STORE\r\n#12', 'ACME STORE#12'],
  ['A \n B', 'A  B'],
  ['\tA  ', '\tA '],
])('the bank’s text %j is shown as %j', (text, expected) => {
  expect(getOriginalDescription(text)).toBe(expected);
});

// Empty digits count as missing, so no separator or dots appear without digits. The space after
// the first name is trimmed.
test.each([
  ['Chase ', '4321', 'Chase | ••4321'],
  [null, '4321', '••4321'],
  ['Chase', null, 'Chase'],
  ['Chase', '', 'Chase'],
])('an account at %j with the last digits %j is called "%s"', (name, digits, text) => {
  const account = { institution: { short_name: name } };
  expect(transactionFooterTopRowText({ account, account_last_4: digits })).toBe(text);
});
