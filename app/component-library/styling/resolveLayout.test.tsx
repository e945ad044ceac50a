/*
 * Checks how layout properties end up in the styles of rendered `Box`, `Row` and `View` elements,
 * and tests the CSS text and the base unit directly. `styleOf` renders an element and flattens its
 * style, so the tables compare the values that remain after all overrides. They use
 * `toMatchObject`, so each case lists just the properties that matter to it.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { Box, type BoxProps } from '../primitives/Box';
import { Row, type RowProps } from '../primitives/Row';
import { View, type ViewProps } from '../primitives/View';
import { lightModeTheme } from '../theme/lightModeTheme';
import { getBaseUnitMultiplier, pxToBaseUnits } from './baseUnits';
import { shadowToStyle } from './shadows';
import { stylesToCss } from './stylesToCss';

/**
 * The element needs the test ID `it`. Flattening merges a style array from left to right, so later
 * entries win.
 */
const styleOf = async (element: React.ReactElement) => {
  await render(element);
  return StyleSheet.flatten(screen.getByTestId('it').props.style);
};
const border = lightModeTheme.color('qz-color-border-default');

// For `{ m: 1, mv: 3, mt: 1 }`, the top is 8 px from `mt`, the bottom is 24 px from `mv`, and left
// and right are 8 px from `m`. `collapseSides` takes the left value as `margin` and deletes the
// sides equal to it, so only `marginBottom` remains beside it.
test.each<[string, BoxProps, object]>([
  ['no properties', {}, { flexDirection: 'column', margin: 0, padding: 0 }],
  ['a margin on all sides', { m: 2 }, { margin: 16 }],
  [
    'several margins, of which the most specific wins',
    { m: 1, mv: 3, mt: 1 },
    { marginBottom: 24, margin: 8 },
  ],
  ['a negative margin', { mt: -0.5 }, { marginTop: -4, margin: 0 }],
  ['a border in the default color', { b: 1 }, { borderWidth: 1, borderColor: border }],
  ['a border color, but no border', { borderColor: 'gray800' }, { borderColor: '#111111' }],
  ['`borderWidth`, which overrides `b`', { b: 1, borderWidth: 2 }, { borderWidth: 2 }],
  [
    '`bt`, which overrides `borderWidth`',
    { borderWidth: 2, bt: 0 },
    { borderWidth: 2, borderTopWidth: 0 },
  ],
  ['a width and a height', { width: '100%', height: 24 }, { width: '100%', height: 24 }],
  ['a gap', { gap: 1.5 }, { gap: 12 }],
  ['`color`, which is the background color', { color: 'white' }, { backgroundColor: '#FFFFFF' }],
  [
    '`backgroundColor`, which overrides `color`',
    { color: 'white', backgroundColor: 'black' },
    { backgroundColor: '#000000' },
  ],
  ['an opacity token', { opacity: 'qz-utility-opacity-state-disabled' }, { opacity: 0.38 }],
  ['a border radius', { borderRadius: 'qz-dimension-border-radius-round' }, { borderRadius: 9999 }],
  [
    'radii for two corners',
    { borderRadius: { topLeft: 'qz-dimension-border-radius-small', topRight: 6 } },
    { borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  ],
  ['a margin in its `style`, which overrides the default', { style: { margin: 8 } }, { margin: 8 }],
  [
    'a named shadow, which overrides the one in its `style`',
    { shadow: 'shadow03', style: { boxShadow: 'none' } },
    shadowToStyle('shadow03'),
  ],
])('the properties of a `Box` become its style: %s', async (_, props, expected) => {
  expect(await styleOf(<Box testID="it" {...props} />)).toMatchObject(expected);
});

// The CSS for a row follows the CSS with the column default, so its later `flex-direction` wins
// even without properties.
test.each<[RowProps, object]>([
  [{}, { flexDirection: 'row', flexWrap: 'nowrap' }],
  [{ wrap: true }, { flexWrap: 'wrap' }],
  [{ flexDirection: 'row-reverse' }, { flexDirection: 'row-reverse' }],
])('a `Row` with the properties %j has the style %j', async (props, expected) => {
  expect(await styleOf(<Row testID="it" {...props} />)).toMatchObject(expected);
});

test('a native view receives all properties except those for layout', async () => {
  const props: ViewProps = { m: 1, top: 2, shadow: 'card', accessibilityLabel: 'Card' };
  await render(<View testID="it" {...props} />);
  const { m, top, shadow, accessibilityLabel } = screen.getByTestId('it').props;
  // `toEqual` ignores properties that are undefined, so this passes only if the three layout
  // properties did not reach the native view.
  expect({ m, top, shadow, accessibilityLabel }).toEqual({ accessibilityLabel: 'Card' });
});

test('views with equal properties share one style object', async () => {
  await render(
    <>
      <Box testID="one" p={2} color="gray50" />
      <Box testID="other" p={2} color="gray50" />
    </>,
  );
  // `toBe` compares identity, not content. `testID` is not a layout property, so it is not part of
  // the cache key, and both boxes can share an entry.
  expect(screen.getByTestId('one').props.style).toBe(screen.getByTestId('other').props.style);
});

test('`stylesToCss` writes margins and paddings even if they are 0', () => {
  expect(stylesToCss({ theme: lightModeTheme, b: 1 })).toBe(
    [
      'border-width: 1px',
      `border-color: ${border}`,
      ...['margin', 'padding'].flatMap((name) =>
        ['top', 'bottom', 'left', 'right'].map((side) => `${name}-${side}: 0px`),
      ),
    ].join(';\n') + ';',
  );
});

test('a base unit is 8 px, or 16 device pixels with the strategy `pixel-size`', () => {
  // At a pixel ratio of 3, 16 device pixels are about 5.33 px. The light theme must still use 8 px
  // despite the mocked ratio: 24 / 8 is 3, while the other strategy would give 4.5.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  expect(getBaseUnitMultiplier({ baseUnitStrategy: 'pixel-size' })).toBeCloseTo(16 / 3);
  expect(pxToBaseUnits(24, lightModeTheme)).toBe(3);
});
