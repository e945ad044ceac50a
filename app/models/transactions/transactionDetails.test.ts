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
])('an amount of %d cents reads %s', (amount, text) => {
  expect(createFormattedTransactionAmount(amount)).toBe(text);
});

const paired = { pairDescription: 'From Savings' };

test.each([
  ['money in', false, { amount: -500 }, true],
  ['a transfer', false, { amount: -500, pairedTransaction: paired }, false],
  ['a transfer that the list showed as income', true, { amount: -500, paired }, true],
  ['a refunded paycheck', false, { amount: 500, subscription: { isIncome: true } }, true],
  ['nothing', undefined, { amount: 0 }, false],
])('%s', (_, isIncome, transaction, expected) => {
  expect(isTransactionIncome({ isIncome, transaction })).toBe(expected);
});

test.each([
  [0, 12000, null],
  [1, 12000, null],
  [2, null, null],
  [3, 12000, '$120.00 split into 3'],
  [3, -12000, '-$120.00 split into 3'],
])('%d splits of %s', (splitCount, totalAmount, text) => {
  expect(getSplitRowDescription({ splitCount, totalAmount })).toBe(text);
});

test('the number of rules', () => {
  const describe = (ruleCount: number, showRulesInDescription = true) =>
    getRuleRowDescription({ ruleCount, showRulesInDescription });
  expect([describe(0), describe(1), describe(2), describe(3, false)]).toEqual([
    null,
    '1 Rule Active',
    '2 Rules Active',
    '3 Active',
  ]);
});

test.each([
  ['letters', 'a'],
  ['accents written as marks', 'e\u0301'],
  ['pictures', '\u{1F389}'],
  ['joined pictures', '\u{1F469}\u{1F3FD}\u200d\u{1F33E}'],
])('notes of %s are cut between characters', (_, character) => {
  expect(getNoteRowDescription(character.repeat(40))).toBe(character.repeat(40));
  expect(getNoteRowDescription(character.repeat(41))).toBe(`${character.repeat(37)}...`);
});

test.each([
  ['ACME   STORE\r\n#12', 'ACME STORE#12'],
  ['A \n B', 'A  B'],
  ['\tA  ', '\tA '],
])('the bank text %j', (text, expected) => {
  expect(getOriginalDescription(text)).toBe(expected);
});

test.each([
  ['Chase ', '4321', 'Chase | ••4321'],
  [null, '4321', '••4321'],
  ['Chase', null, 'Chase'],
  ['Chase', '', 'Chase'],
])('an account of %s that ends in %s', (name, digits, text) => {
  const account = { institution: { short_name: name } };
  expect(transactionFooterTopRowText({ account, account_last_4: digits })).toBe(text);
});
