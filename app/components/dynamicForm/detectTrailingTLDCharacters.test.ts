/*
 * Covers endings with one or two extra characters, valid endings, longer endings that merely start
 * like a known one, and text without a domain ending.
 */
import { detectTrailingTLDCharacters } from './detectTrailingTLDCharacters';

test.each([
  ['a@b.comm', 'a@b.com'],
  ['Ann@WORK.COMXY', 'Ann@WORK.com'],
  ['a@b.cool', 'a@b.co'],
  ['a@b.com', null],
  ['a@b.co', null],
  ['a@b.community', null],
  ['a.comm@b', null],
  ['b.comm', null],
])('for the e-mail address %s, the suggested correction is %s', (typed, meant) => {
  expect(detectTrailingTLDCharacters(typed)).toBe(meant);
});
