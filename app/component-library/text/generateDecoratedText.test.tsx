/*
 * Tests how texts with decoration patterns are split into pieces, and which warnings bad patterns
 * cause. A log sink collects the log entries in a shared array, while `read` turns the resulting
 * elements into plain pairs that can be compared. One table holds texts that must log nothing, the
 * other holds the exact messages.
 */
import { isValidElement, type ReactElement } from 'react';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { generateDecoratedText } from './generateDecoratedText';

const entries: LogEntry[] = [];
// Added once for all tests. It keeps writing to the same array, so that array must be emptied, not
// replaced.
beforeAll(() => addLogSink((entry) => entries.push(entry)));
beforeEach(() => {
  // Without this, a test would also see the entries of the tests before it.
  entries.length = 0;
});

/**
 * Returns the parts of a text. A decorated part becomes a pair, such as
 * `['Tip:', { weight: 'medium' }]`.
 */
const read = (text: unknown) => {
  const pieces = generateDecoratedText(text as string);
  // A text that yields no pieces comes back as it is, for example the empty string.
  if (!Array.isArray(pieces)) return pieces;
  return pieces.map((piece: ReactElement<Record<string, unknown>> | string) => {
    if (!isValidElement(piece)) return piece;
    const { children, ...settings } = piece.props;
    // Drops settings that are undefined or false, because each decorated part gets all five
    // properties.
    const set = Object.entries(settings).filter(([, value]) => value);
    return [children, Object.fromEntries(set)];
  });
};

// The rows include edge cases. Of several weights the last valid one wins, so `bold` leaves
// `medium` in place. Only the inner braces of `{outer {inner, ...}}` form a pattern, and the rest
// stays plain text. A pattern without words vanishes after `x`, but is returned unchanged if it is
// the whole text.
test.each<[string, unknown]>([
  ['No pattern', ['No pattern']],
  ['', ''],
  [
    'Save {$120 a year, {weight: demibold, color: qz-color-text-brand}} on bills',
    ['Save ', ['$120 a year', { weight: 'demibold', color: 'qz-color-text-brand' }], ' on bills'],
  ],
  ["{Tip:{weight:'medium'}} walk", [['Tip:', { weight: 'medium' }], ' walk']],
  [
    '{a, {italic: true}}{b, {decoration: underline}}',
    [
      ['a', { italic: true }],
      ['b', { underline: true }],
    ],
  ],
  [
    '{one, two, {weight: regular, weight: medium, weight: bold}}',
    [['one, two', { weight: 'medium' }]],
  ],
  ['{outer {inner, {italic: true}}}', ['{outer ', ['inner', { italic: true }], '}']],
  ['x{, {italic: true}}', ['x']],
  ['{, {italic: true}}', '{, {italic: true}}'],
  ['{half a pattern, {', ['{half a pattern, {']],
])('the decoration patterns in "%s" are read without an error', (text, expected) => {
  expect(read(text)).toEqual(expected);
  expect(entries).toEqual([]);
});

// A bad value such as `bold` gets no warning of its own, only the one about the whole pattern. An
// unknown key or a missing colon causes both warnings.
test.each<[string, string[]]>([
  [
    '{text, {size: 3}}',
    [
      'Unknown decoration key: size. Ignoring this property.',
      'Decoration pattern "{text, {size: 3}}" has no valid configuration properties. Adding text without decoration.',
    ],
  ],
  [
    '{text, {weight: bold}}',
    [
      'Decoration pattern "{text, {weight: bold}}" has no valid configuration properties. Adding text without decoration.',
    ],
  ],
  [
    '{text, { italic}}',
    [
      'Malformed key-value pair in decoration pattern: "italic" within "{text, { italic}}". Missing colon between key and value. Expected format: key: value. Pattern will be omitted.',
      'Decoration pattern "{text, { italic}}" has no valid configuration properties. Adding text without decoration.',
    ],
  ],
])(
  'the invalid decoration in "%s" is logged, and its text appears without it',
  (text, messages) => {
    expect(read(text)).toEqual(['text']);
    // Compares the order too: the warning about a pair comes before the one about its pattern. The
    // pair is quoted without its outer spaces, but the pattern exactly as written.
    expect(entries.map(({ message }) => message)).toEqual(messages);
  },
);
