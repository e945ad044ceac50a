import { render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { Box, type BoxProps } from '../primitives/Box';
import { Row, type RowProps } from '../primitives/Row';
import { View, type ViewProps } from '../primitives/View';
import { lightModeTheme } from '../theme/lightModeTheme';
import { getBaseUnitMultiplier, pxToBaseUnits } from './baseUnits';
import { shadowToStyle } from './shadows';
import { stylesToCss } from './stylesToCss';

const styleOf = async (element: React.ReactElement) => {
  await render(element);
  return StyleSheet.flatten(screen.getByTestId('it').props.style);
};
const border = lightModeTheme.color('qz-color-border-default');

test.each<[string, BoxProps, object]>([
  ['nothing', {}, { flexDirection: 'column', margin: 0, padding: 0 }],
  ['all sides', { m: 2 }, { margin: 16 }],
  ['the nearer value wins', { m: 1, mv: 3, mt: 1 }, { marginBottom: 24, margin: 8 }],
  ['a negative margin', { mt: -0.5 }, { marginTop: -4, margin: 0 }],
  ['a border in the default colour', { b: 1 }, { borderWidth: 1, borderColor: border }],
  ['a colour without a width', { borderColor: 'gray800' }, { borderColor: '#111111' }],
  ['borderWidth over b', { b: 1, borderWidth: 2 }, { borderWidth: 2 }],
  ['one side over borderWidth', { borderWidth: 2, bt: 0 }, { borderWidth: 2, borderTopWidth: 0 }],
  ['lengths', { width: '100%', height: 24 }, { width: '100%', height: 24 }],
  ['gap', { gap: 1.5 }, { gap: 12 }],
  ['color as background', { color: 'white' }, { backgroundColor: '#FFFFFF' }],
  ['both colours', { color: 'white', backgroundColor: 'black' }, { backgroundColor: '#000000' }],
  ['an opacity token', { opacity: 'qz-utility-opacity-state-disabled' }, { opacity: 0.38 }],
  ['a radius', { borderRadius: 'qz-dimension-border-radius-round' }, { borderRadius: 9999 }],
  [
    'two corners',
    { borderRadius: { topLeft: 'qz-dimension-border-radius-small', topRight: 6 } },
    { borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  ],
  ["a caller's margin", { style: { margin: 8 } }, { margin: 8 }],
  [
    "a named shadow over the caller's own",
    { shadow: 'shadow03', style: { boxShadow: 'none' } },
    shadowToStyle('shadow03'),
  ],
])('Box with %s', async (_, props, expected) => {
  expect(await styleOf(<Box testID="it" {...props} />)).toMatchObject(expected);
});

test.each<[RowProps, object]>([
  [{}, { flexDirection: 'row', flexWrap: 'nowrap' }],
  [{ wrap: true }, { flexWrap: 'wrap' }],
  [{ flexDirection: 'row-reverse' }, { flexDirection: 'row-reverse' }],
])('Row with %j', async (props, expected) => {
  expect(await styleOf(<Row testID="it" {...props} />)).toMatchObject(expected);
});

test('layout properties never reach the native view, others do', async () => {
  const props: ViewProps = { m: 1, top: 2, shadow: 'card', accessibilityLabel: 'Card' };
  await render(<View testID="it" {...props} />);
  const { m, top, shadow, accessibilityLabel } = screen.getByTestId('it').props;
  expect({ m, top, shadow, accessibilityLabel }).toEqual({ accessibilityLabel: 'Card' });
});

test('equal properties share one style, so lists compute nothing twice', async () => {
  await render(
    <>
      <Box testID="one" p={2} color="gray50" />
      <Box testID="other" p={2} color="gray50" />
    </>,
  );
  expect(screen.getByTestId('one').props.style).toBe(screen.getByTestId('other').props.style);
});

test('declaration text keeps zero margins and paddings', () => {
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

test('base units', () => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  expect(getBaseUnitMultiplier({ baseUnitStrategy: 'pixel-size' })).toBeCloseTo(16 / 3);
  expect(pxToBaseUnits(24, lightModeTheme)).toBe(3);
});
