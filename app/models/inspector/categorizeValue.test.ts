/*
 * Checks the texts and keys that the inspector shows for plain, expandable and unreadable values.
 * The classes and broken objects at the top are fixtures for the cases in which a type name is
 * dropped or reading fails.
 */
import { categorizeValue, type Expandable } from './categorizeValue';
import { stringify, stringifyRecordKey } from './stringify';

class Point {
  x = 1;
}
/**
 * The name has fewer than three characters, so `getTypeName` passes over it and the object starts
 * with a bare `{`.
 */
class Pt {
  x = 1;
}
/**
 * An object that contains itself makes `JSON.stringify` throw.
 */
const circle: Record<string, unknown> = {};
circle['self'] = circle;
/**
 * Even `instanceof` throws on a revoked proxy, which exercises the outer `catch` of
 * `categorizeValue`.
 */
const revoked = Proxy.revocable({}, {});
revoked.revoke();

// NaN appears as `null` because numbers are written as JSON. The function is taken out of an array
// because assigning it to a variable or property would give it a name.
test.each<[string, unknown]>([
  ['undefined', undefined],
  ['null', Number.NaN],
  ['10n', 10n],
  ['[]', []],
  ['"a\\n"', 'a\n'],
  [`'say "hi"\\\\'`, 'say "hi"\\'],
  [`"it's \\"so\\""`, `it's "so"`],
  ['2024-02-29T00:00:00.000Z', new Date('2024-02-29')],
  ['Invalid Date', new Date(Number.NaN)],
  ['/a+/gi', /a+/gi],
  ['[function anonymous]', [() => 1][0]],
  ['Symbol.iterator', Symbol.iterator],
  ['Symbol(own)', Symbol('own')],
])('the inspector shows the value %s without a way to expand it', (rendered, value) => {
  expect(categorizeValue(value)).toMatchObject({ expandable: false, rendered });
});

// JavaScript lists the integer key `12` before the other text keys, and symbols last. An error’s
// `name` is inherited, and its `message` and `stack` are not enumerable, so they appear only as
// extra keys.
test.each<[string, unknown, string[]]>([
  [
    '{',
    { '1e21': 1, 12: 2, a_$: 3, [Symbol.iterator]: 4 },
    ['12', '"1e21"', 'a_$', '[Symbol.iterator]'],
  ],
  ['{', Object.create(null), ['__proto__']],
  ['Point {', new Point(), ['constructor', 'x']],
  ['{', new Pt(), ['constructor', 'x']],
  ['TypeError', new TypeError('bad'), ['constructor', 'name', 'message', 'stack']],
])('the inspector shows an object as "%s" followed by its keys', (start, value, keys) => {
  const found = categorizeValue(value) as Extract<Expandable, { kind: 'record' }>;
  expect([found.start, found.items.map(([key]) => stringifyRecordKey(key))]).toEqual([start, keys]);
});

test('a text with several lines is collapsed to its first line', () => {
  expect(categorizeValue('\n one \r\ntwo')).toMatchObject({
    items: ['', ' one \r', 'two'],
    collapsed: '"one" (and 2 more lines…)',
  });
});

test('a property that cannot be read is shown as “[unreadable]”, and the other properties still appear', () => {
  const { items } = categorizeValue({
    get broken(): never {
      throw new Error('No');
    },
    fine: 1,
  }) as Extract<Expandable, { kind: 'record' }>;
  expect(items.map(([, value]) => stringify(value))).toEqual(['[unreadable]', '1']);
  expect(stringify(circle, true)).toBe('[unreadable]');
  expect(categorizeValue(revoked.proxy)).toMatchObject({ rendered: '[unreadable]' });
});
