/*
 * Tests how the image components mix colors, turn properties into styles, choose a file for the
 * pixel density and expose pictures to screen readers.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet, type ViewStyle } from 'react-native';
import { darkModeTheme } from '../theme/darkModeTheme';
import { lightModeTheme } from '../theme/lightModeTheme';
import { createLightenedContainerColor } from './createLightenedContainerColor';
import { getVariantColors } from './getVariantColors';
import { Image, type ImageProps } from './Image';
import { selectSourceByPixelDensity } from './selectSourceByPixelDensity';
import { StaticMedia } from './StaticMedia';

/**
 * Flattens the style, because it can be a nested array in which later entries win.
 */
const styleOf = (testID: string) =>
  StyleSheet.flatten(screen.getByTestId(testID).props['style'] as ViewStyle);

// At opacity 0.25, green and blue become 0 * 0.25 + 255 * 0.75 = 191.25, which is BF. The second
// row gives the same result because the mix ignores the alpha of the base color.
test.each([
  ['#FF0000', 0.25, '#FFBFBF'],
  ['rgba(255, 0, 0, 0.1)', 0.25, '#FFBFBF'],
  ['#000000', 1, '#000000'],
])('the color %s with opacity %d on white becomes %s', (baseColor, opacity, expected) => {
  const options = { baseColor, opacity, backgroundColor: '#FFFFFF', theme: lightModeTheme };
  expect(createLightenedContainerColor(options)).toBe(expected);
});

test('a category icon is always dark, and the color behind it depends on the color scheme', () => {
  const [light, dark] = [lightModeTheme, darkModeTheme].map((theme) =>
    getVariantColors(theme, 'spendingCategory', 'red500', '#FF0000'),
  );
  // The result has no trace of `red500`, because this variant ignores the icon color passed in.
  expect(light).toEqual({ iconColor: 'qz-color-icon-alwaysDark', containerColor: '#FFBFBF' });
  expect(dark?.containerColor).toBe('#FFA6A6');
  expect(getVariantColors(lightModeTheme, 'standardIcon', 'red500', 'gray200')).toEqual({
    iconColor: 'red500',
    containerColor: 'gray200',
  });
});

// The rows cover an explicit height that beats `size`, values that count as absent, and a single
// rounded corner with and without a spacing shorthand.
test.each<[Partial<ImageProps>, ViewStyle]>([
  [
    { size: 32, height: 20 },
    { width: 32, height: 20 },
  ],
  [{ width: '50%', flex: 0, left: null }, { width: '50%' }],
  [{ borderRadius: { topLeft: 6 } }, { borderTopLeftRadius: 6 }],
  [
    { borderRadius: { topLeft: 8 }, mt: 1 },
    { borderTopLeftRadius: 8, marginTop: 8 },
  ],
])('an image with the properties %j has the style %j', async (props, style) => {
  await render(<Image testID="image" source={{ uri: 'https://a.test/b.png' }} {...props} />);
  expect(styleOf('image')).toEqual(expect.objectContaining(style));
  // `objectContaining` ignores extra keys, so the absence of `flex` needs its own check.
  expect(styleOf('image')).not.toHaveProperty('flex');
});

test('an image uses the smallest file that is sharp on the screen, or the largest file if none is', () => {
  // The sources are unsorted, and one has no scale, which counts as 1. At density 1.5, the file
  // with scale 2 beats 3 as the smaller sharp one. At density 4 none is sharp, so 3 wins.
  const sources = [{ uri: '3', scale: 3 }, { uri: '1' }, { uri: '2', scale: 2 }];
  const density = jest.spyOn(PixelRatio, 'get');
  const chosen = [1, 1.5, 2, 3, 4].map((ratio) => {
    density.mockReturnValue(ratio);
    return (selectSourceByPixelDensity(sources) as { uri: string }).uri;
  });
  // Restored before the assertions, so that a failing one cannot leave the mock in place for later
  // tests.
  density.mockRestore();
  expect(chosen).toEqual(['1', '2', '2', '3', '3']);
  expect(selectSourceByPixelDensity(7)).toBe(7);
});

test('screen readers announce an illustration only if it has a label', async () => {
  // Starts with `<`, so it is drawn as markup and not fetched as a URL.
  const source = '<svg viewBox="0 0 8 8"><path d="M0 0h8"/></svg>';
  const { rerender } = await render(<StaticMedia source={source} height={200} />);
  expect(screen.queryByRole('image')).toBeNull();
  await rerender(<StaticMedia source={source} height={200} accessibilityLabel="A line" />);
  expect(screen.getByRole('image', { name: 'A line' })).toHaveStyle({ height: 200 });
});
