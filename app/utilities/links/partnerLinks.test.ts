/*
 * Pins the exact text of three link builders, which differ in the order of parameters and in the
 * characters they encode.
 */
import { appendQueryParam } from './appendQueryParam';
import { buildUrlWithParams } from './buildUrlWithParams';
import { makeUrlTrackingParams } from './makeUrlTrackingParams';

const ODD = "a b!~*'()é&";

it.each([
  [{}, 'p?'],
  [{ b: '', gone: undefined, a: 7 }, 'p?b=&a=7'],
  [{ k: ODD }, "p?k=a%20b!~*'()%C3%A9%26"],
  [{ k: '😀\uD83D' }, 'p?k=%F0%9F%98%80%EF%BF%BD'],
])('buildUrlWithParams of %j is %s', (params, url) => {
  expect(buildUrlWithParams('p', params)).toBe(url);
});

// Uppercase letters sort before lowercase ones, so "Z" comes first.
it.each([
  ['p', { b: 1, a: 2, Z: 3, gone: undefined }, 'p?Z=3&a=2&b=1'],
  ['p?x=1', { k: ODD }, 'p?x=1&k=a%20b%21~%2A%27%28%29%C3%A9%26'],
  ['?p', { a: 1 }, '?p?a=1'],
])('appendQueryParam of %s and %j is %s', (base, params, url) => {
  expect(appendQueryParam(base, params)).toBe(url);
});

// A given `utm_source` replaces the default but keeps its first place in the `Map`; an undefined
// one is dropped earlier.
it.each([
  [undefined, 'utm_source=carvolin'],
  [{ utm_medium: 'y', utm_source: 'x' }, 'utm_source=x&utm_medium=y'],
  [{ utm_source: undefined, a: ['1', '2'] }, 'utm_source=carvolin&a=1'],
  [{ k: ODD }, 'utm_source=carvolin&k=a+b%21%7E*%27%28%29%C3%A9%26'],
])('makeUrlTrackingParams of %j is %s', (params, text) => {
  expect(makeUrlTrackingParams(params)).toBe(text);
});
