/*
 * Checks the functions that reformat a field's text during typing. Tables run `mutateInput` for
 * many field types, with the deletion flag given by hand, and separate tests cover how a deletion
 * is recognized and where the caret lands afterwards. The last test chains these steps on very
 * long texts to limit their running time.
 */
import { autocompleteDollarAmount } from './autocompleteDollarAmount';
import { maskLeading } from './maskLeading';
import { mutateInput } from './mutateInput';
import { isDeletion, placeCaret } from './textEdit';
import { TextInputType } from './TextInputType';

// None of these edits is a deletion, so `$05` loses its zero. Amounts are cut and not rounded:
// `12.345` becomes `$12.34`.
test.each([
  ['text', ' as typed ', ' as typed '],
  ['email', ' nora@example.com\n', 'nora@example.com'],
  ['phone', '415', '415'],
  ['phone', '4155', '(415) 5'],
  ['phone', '415.555.0123', '(415) 555 0123'],
  ['phone', '+1 415 555 0123', '(415) 555 0123'],
  ['currency', '12.345', '$12.34'],
  ['currency', '1234567', '$1,234,567'],
  ['currency', '123456', '$123,456'],
  ['currency', '-0.5', '$0.5'],
  ['currency', '.5', '$0.5'],
  ['currency', '$', ''],
  ['currency', '', ''],
  ['currency', '$05', '$5'],
  ['currencyAlwaysCents', '12.', '$12.'],
  ['currency', '90071992547409931', '$90,071,992,547,409,931'],
  ['currencyDollars', '12.50', '$12.50'],
  ['currencyDollars', '$', ''],
  ['currencyDollars', '', ''],
  ['currencyDollars', 'abc', ''],
  ['currency', '$abc', ''],
  ['numeric', ' 53703-1234', '53703'],
  ['decimal', '4.5%', '4.5'],
  ['decimal', '1.25.5', '1.25'],
  ['dateText', '12', '12'],
  ['dateText', '1225', '12/25'],
  ['dateText', '12252026', '12/25/2026'],
] as const)('a field of the type %s shows the typed text %j as %j', (type, typed, shown) => {
  expect(mutateInput(typed, false, { type })).toBe(shown);
});

// A deletion removes only a dash at the end and never regroups: `12-45` stays, where grouping its
// digits would give `124-5`. Without a maximum length, the mask adds no dashes.
test.each([
  [11, '123456789', false, '123-45-6789'],
  [11, '12345', false, '123-45'],
  [11, '123-', true, '123'],
  [11, '12-45', true, '12-45'],
  [4, '12345', false, '12345'],
  [undefined, '123-45', false, '12345'],
])(
  'only a field with the maximum length 11 adds dashes to a Social Security number (%s: %j)',
  (maxLength, typed, gone, shown) => {
    expect(mutateInput(typed, gone, { type: 'ssn', maxLength })).toBe(shown);
  },
);

test('an amount is completed to “$1,234.50”, and a Social Security number is hidden as “•••-••-6789”', () => {
  expect(autocompleteDollarAmount('1234.5', true)).toBe('$1,234.50');
  expect(maskLeading('123-45-6789')).toBe('•••-••-6789');
});

// The caret tells the last two rows apart. At 0, `$20` was removed in front of the 5; at 1, the 5
// was typed over the whole text.
test.each([
  ['12/3', '12/', 3, true],
  ['12/25/2026', '12252026', 8, false],
  ['$205', '5', 0, true],
  ['$205', '5', 1, false],
])(
  'deleting text is distinguished from replacing it (%j to %j, caret at %d)',
  (before, after, caret, answer) => {
    expect(isDeletion(before, { text: after, caret })).toBe(answer);
  },
);

test('the caret stays behind the typed digit when the field formats its text', () => {
  // The caret follows the characters before it, not its index: `$1,9` ends behind the 9, which is
  // at position 3 once the comma has moved.
  expect(placeCaret('$1,9234', 4, '$19,234')).toBe(3);
  expect(placeCaret('$12345', 6, '$12,345')).toBe(7);
  expect(placeCaret('$01.50', 3, '$1.50')).toBe(2);
  expect(placeCaret('$.50', 2, '$0.50')).toBe(3);
});

// Long repetitive texts reveal a regular expression whose backtracking grows much faster than its
// input.
test('fields of every type format very long texts, emoji and other scripts in less than a second', () => {
  const texts = [
    '9'.repeat(10_000),
    '👩‍👩‍👧'.repeat(2000),
    'مرحبا ٥٥ '.repeat(1200),
    '1.'.repeat(5000),
  ];
  const start = performance.now();
  for (const type of Object.values(TextInputType)) {
    for (const text of texts) {
      const isGone = isDeletion(text, { text: text.slice(1), caret: 0 });
      // The result is ignored, because only the time matters. The limit applies to all types and
      // texts together.
      placeCaret(text, 1, mutateInput(text, isGone, { type, maxLength: 11 }));
    }
  }
  expect(performance.now() - start).toBeLessThan(1000);
});
