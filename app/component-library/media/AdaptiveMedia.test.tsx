import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ThemeProvider } from '../theme/ThemeProvider';
import { AdaptiveMedia, type AdaptiveMediaProps } from './AdaptiveMedia';

let mockIsStill = false;
jest.mock('~/config/isMaestro', () => ({ isMaestro: () => mockIsStill }));

const pair = (name: string) => ({
  light: <Text>{name} light</Text>,
  dark: <Text>{name} dark</Text>,
});
const both = { static: pair('still'), animated: pair('moving') };

test.each<[string, AdaptiveMediaProps, boolean, string | null]>([
  ['motion allowed', both, false, 'moving dark'],
  ['reduced motion', both, true, 'still dark'],
  ['forced to stand still', { ...both, forceStatic: true }, false, 'still dark'],
  ['one picture for both schemes', { static: <Text>any</Text> }, false, 'any'],
  ['no picture for the scheme', { static: { light: <Text>light</Text> } }, false, null],
])('%s', async (_, props, isStill, expected) => {
  mockIsStill = isStill;
  await render(
    <ThemeProvider theme={{ colorScheme: 'dark' }}>
      <AdaptiveMedia {...props} />
    </ThemeProvider>,
  );
  if (expected === null) expect(screen.toJSON()).toBeNull();
  else expect(screen.getByText(expected)).toBeOnTheScreen();
});
