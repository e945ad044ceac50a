/*
 * Checks which picture `AdaptiveMedia` picks for a given motion setting and color scheme. Each
 * case sets the mocked flag before rendering, then looks for the text that stands in for a
 * picture.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ThemeProvider } from '../theme/ThemeProvider';
import { AdaptiveMedia, type AdaptiveMediaProps } from './AdaptiveMedia';

/**
 * The prefix `mock` is required, because Jest moves `jest.mock` above the declarations and rejects
 * other outside variables in its factory. The inner function reads the flag when called, so each
 * case sees its own value.
 */
let mockIsStill = false;
jest.mock('~/config/isMaestro', () => ({ isMaestro: () => mockIsStill }));

const pair = (name: string) => ({
  light: <Text>{name} light</Text>,
  dark: <Text>{name} dark</Text>,
});
const both = { static: pair('still'), animated: pair('moving') };

// The third column is the mocked flag, and `null` in the last means that nothing is rendered.
test.each<[string, AdaptiveMediaProps, boolean, string | null]>([
  ['the animated picture if motion is allowed', both, false, 'moving dark'],
  ['the static picture if motion is reduced', both, true, 'still dark'],
  [
    'the static picture if `forceStatic` is set',
    { ...both, forceStatic: true },
    false,
    'still dark',
  ],
  [
    'a picture without variants in the dark color scheme',
    { static: <Text>any</Text> },
    false,
    'any',
  ],
  [
    'nothing if it has no picture for the color scheme',
    { static: { light: <Text>light</Text> } },
    false,
    null,
  ],
])('`AdaptiveMedia` shows %s', async (_, props, isStill, expected) => {
  mockIsStill = isStill;
  await render(
    <ThemeProvider theme={{ colorScheme: 'dark' }}>
      <AdaptiveMedia {...props} />
    </ThemeProvider>,
  );
  if (expected === null) expect(screen.toJSON()).toBeNull();
  else expect(screen.getByText(expected)).toBeOnTheScreen();
});
