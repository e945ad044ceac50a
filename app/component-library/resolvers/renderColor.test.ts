/*
 * Checks how color names and values resolve, and how a theme derives new colors from them. A log
 * sink collects the entries written during each test, so the tests can check errors that are
 * logged rather than thrown.
 */
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { colorsDark } from '../tokens/colorsDark';
import { darkModeTheme } from '../theme/darkModeTheme';
import { lightModeTheme } from '../theme/lightModeTheme';
import { renderColor } from './renderColor';

const entries: LogEntry[] = [];
beforeAll(() => addLogSink((entry) => entries.push(entry)));
// Empties the array in place, because the sink keeps pushing to this same one.
beforeEach(() => {
  entries.length = 0;
});

// Color values must come back exactly as written, such as `.4` without a leading zero.
test.each([
  ['gray800', '#111111'],
  ['transparent', 'rgba(255,255,255,0)'],
  ['dataGreen025', 'rgba(229,227,201,.25)'],
  ['spendingEducation', '#D95F02'],
  ['qz-color-text-subtle', colorsDark['qz-color-text-subtle']],
  ['#FF0000', '#FF0000'],
  ['#f00a', '#f00a'],
  ['rgba(0, 0, 0, .4)', 'rgba(0, 0, 0, .4)'],
  ['hsl(120, 50%, 50%)', 'hsl(120, 50%, 50%)'],
])('the color %s is resolved to %s without an error', (color, expected) => {
  expect(renderColor(color, darkModeTheme)).toBe(expected);
  expect(entries).toEqual([]);
});

// `toString` exists on every plain object's prototype, so it would be found if the lookups
// accepted inherited keys.
test.each([
  'red',
  'qz-color-text-missing',
  'nonSpendingReimbursement',
  '#12345',
  'rgb(1,2)',
  'toString',
])('the invalid color %s is logged and returned unchanged', (color) => {
  expect(renderColor(color, lightModeTheme)).toBe(color);
  // The array must match in length too, so a second log entry would fail the test.
  expect(entries).toMatchObject([
    {
      level: 'error',
      message: 'renderColor called with an invalid color',
      context: { color, error: new Error(`Invalid color: ${color}`) },
    },
  ]);
});

test.each([
  [undefined, 'undefined'],
  [7, '7'],
])('an error is thrown if the color name is %s', (value, text) => {
  expect(() => renderColor(value as unknown as string)).toThrow(
    new TypeError(`Expected color to be a string, got ${text}`),
  );
});

test('a theme can fade, lighten and darken a color', () => {
  const { color } = lightModeTheme;
  expect(color.fade('#FF0000', 1)).toBe('rgba(255, 0, 0, 0)');
  expect(color.fade('rgba(0,0,0,0.4)', 0)).toBe('rgba(0, 0, 0, 0.4)');
  expect(color.fade('black', 0.8)).toBe('rgba(0, 0, 0, 0.2)');
  expect(color.lighten('#808080', 0.5)).toBe('rgb(192, 192, 192)');
  // The lightness drops from 0.4 to 0.2 and the saturation stays 0.5, giving channels of 25.5, 51
  // and 76.5 before rounding.
  expect(color.darken('#336699', 0.5)).toBe('rgb(26, 51, 77)');
  expect(color.lighten('white', 0.5)).toBe('rgb(255, 255, 255)');
  expect(color.modColors('spendingEverythingElse')).toEqual({
    base: '#066FF9',
    light: 'rgb(56, 140, 250)',
    faded: 'rgba(6, 111, 249, 0.21)',
    darken: 'rgb(5, 89, 199)',
  });
});
