/*
 * Checks the names of custom hues, the conversion between stored colors and swatches, and the
 * background derived from a category color.
 */
import { getDefaultTheme } from '~/component-library';
import { getCustomColorLabel } from '~/models/categories/getCustomColorLabel';
import { getTransactionColors } from './getTransactionColors';
import { getSwatchOfHue, toSwatch } from './toSwatch';

// Red wraps around the end of the circle, so both 0 and 360 carry its name. Values outside the
// circle and NaN get the general name.
test.each([
  [0, 'Custom Red'],
  [18, 'Custom Red'],
  [20, 'Custom Orange'],
  [100, 'Custom Green'],
  [200, 'Custom Indigo'],
  [342, 'Custom Magenta'],
  [360, 'Custom Red'],
  [-1, 'Custom Color'],
  [NaN, 'Custom Color'],
])('the hue %s is called %s', (hue, label) => expect(getCustomColorLabel(hue)).toBe(label));

test('a stored color is recognized in upper and lower case, and a missing color becomes blue', () => {
  const blue = { hex: '#3560D0', label: 'Seal Blue', isCustom: false };
  expect([toSwatch('#3560d0'), toSwatch(undefined)]).toEqual([blue, blue]);
});

test('a hue becomes a color of six hex digits, which converts back to the same swatch', () => {
  const swatch = getSwatchOfHue(100);
  expect(swatch.hex).toMatch(/^#[\dA-F]{6}$/);
  expect(toSwatch(swatch.hex)).toEqual(swatch);
});

// The two grays take different branches. The first has a contrast of about 3.9 with white and is
// darkened: 128 × (1 − 6/21) is about 91. The second has about 16.3 and is lightened: 32 × (1 +
// 12.3/21) is about 51.
test.each([
  ['#808080', 'rgb(91, 91, 91)'],
  ['#202020', 'rgb(51, 51, 51)'],
])(
  'for a category with the color %s, the background of a transaction is %s',
  (base, backgroundColor) => {
    // The transaction is also income, so the expected base color shows that isV2 puts the category
    // before the income color.
    const transaction = { category: { colors: { base } } };
    expect(
      getTransactionColors({ transaction, isIncome: true, isV2: true, theme: getDefaultTheme() }),
    ).toMatchObject({ baseColor: base, backgroundColor });
  },
);
