/*
 * Renders the logos in both color schemes and checks their background, size, drawn colors and
 * accessible name. Each row of the table gives the props, the background, the color of the mark
 * and its size; null instead of a mark color stands for the two ends of a gradient.
 */
import { render } from '@testing-library/react-native';
import { ThemeProvider } from '~/component-library/theme/ThemeProvider';
import { getTheme } from '~/component-library/theme/getTheme';
import type { ColorName } from '~/component-library/tokens/ColorName';
import { LogoMark } from './LogoMark';
import { VelmorFOCLogo } from './VelmorFOCLogo';

const brand = 'qz-color-fill-brand';
const light = 'qz-color-fill-alwaysLight';

describe.each(['light', 'dark'] as const)('in the %s color scheme', (colorScheme) => {
  const theme = getTheme({ colorScheme });

  test.each<[Parameters<typeof LogoMark>[0], ColorName, ColorName | null, number]>([
    [{}, 'transparent', brand, 32],
    [{ hasContainer: true, size: 100 }, light, brand, 56],
    [{ variant: 'white' }, 'transparent', light, 32],
    [{ variant: 'white', hasContainer: true, size: 100 }, brand, light, 56],
    [{ variant: 'sunbeam', hasContainer: true, size: 100 }, light, null, 56],
  ])(
    'a logo with the properties %j has the background color %s',
    async (props, background, mark, markSize) => {
      const { getByRole, toJSON } = await render(
        <ThemeProvider theme={theme}>
          <LogoMark {...props} />
        </ThemeProvider>,
      );
      const box = getByRole('image', { name: 'Velmor Money' });
      expect(box.props.style).toMatchObject({ backgroundColor: theme.color(background) });
      // Allows a tiny difference, because a computed size may not be an exact floating-point
      // number.
      expect(box.children[0]).toMatchObject({
        props: { bbWidth: expect.closeTo(markSize), bbHeight: expect.closeTo(markSize) },
      });
      // Converts the expected colors to numbers below, because the rendered output contains them as
      // numbers.
      const drawn = JSON.stringify(toJSON());
      const colours = mark
        ? [theme.color(mark)]
        : [
            theme.color('qz-utility-gradient-alwaysSunbeam-start'),
            theme.color('qz-utility-gradient-alwaysSunbeam-end'),
          ];
      for (const colour of colours) {
        // Puts the opaque alpha value in front, so `#ffffff` becomes 4294967295. The same 32 bits
        // read as a signed number are -1, so the next line accepts both forms.
        const value = Number.parseInt(`ff${colour.slice(1)}`, 16);
        expect(drawn.includes(String(value)) || drawn.includes(String(value - 2 ** 32))).toBe(true);
      }
    },
  );
});

test('screen readers announce a company logo as an image with the name of the company', async () => {
  const { getByRole } = await render(
    <>
      <VelmorFOCLogo />
      <VelmorFOCLogo variant="loans" height={17} />
    </>,
  );
  // `getByRole` throws unless exactly one element matches, so this also shows that `Velmor` does
  // not match the second logo, `Velmor Loans`.
  expect(getByRole('image', { name: 'Velmor' })).toBeTruthy();
  const loans = getByRole('image', { name: 'Velmor Loans' });
  expect(loans.children[0]).toMatchObject({ props: { bbHeight: 17 } });
});
