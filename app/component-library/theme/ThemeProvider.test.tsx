/*
 * Checks which theme components read under different arrangements of providers, and which theme
 * code outside of components gets. The provider cases share one helper, which renders a reader
 * component and returns the theme that `useTheme` gave it. The light and dark themes are
 * constants, so the tests compare them by identity, while a copied theme is compared by its
 * properties.
 */
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { BaseUnitStrategyProvider } from '../styling/BaseUnitStrategyProvider';
import { darkModeTheme } from './darkModeTheme';
import { getCurrentTheme } from './getCurrentTheme';
import { getDefaultTheme } from './getDefaultTheme';
import { getTheme } from './getTheme';
import { lightModeTheme } from './lightModeTheme';
import type { ColorScheme, Theme } from './Theme';
import { ThemeProvider } from './ThemeProvider';
import { useTheme } from './useTheme';

/**
 * Renders a reader inside the tree that `wrap` builds and returns the theme of the reader's last
 * render, so an earlier render with another theme does not matter.
 */
async function themeBelow(wrap: (reader: ReactNode) => ReactNode): Promise<Theme> {
  const seen: Theme[] = [];
  const Reader = () => {
    seen.push(useTheme());
    return null;
  };
  await render(<>{wrap(<Reader />)}</>);
  return seen.at(-1) as Theme;
}

test.each<[string, (reader: ReactNode) => ReactNode, Theme]>([
  ['without a provider, components have the light theme', (reader) => reader, lightModeTheme],
  [
    'a provider without a theme provides the light theme',
    (reader) => <ThemeProvider>{reader}</ThemeProvider>,
    lightModeTheme,
  ],
  [
    'inside two providers, components have the theme of the inner one',
    (reader) => (
      <ThemeProvider theme={{ colorScheme: 'light' }}>
        <ThemeProvider theme={{ colorScheme: 'dark' }}>{reader}</ThemeProvider>
      </ThemeProvider>
    ),
    darkModeTheme,
  ],
  [
    'a provider without a theme keeps the theme around it',
    (reader) => (
      <ThemeProvider theme={darkModeTheme}>
        <ThemeProvider>{reader}</ThemeProvider>
      </ThemeProvider>
    ),
    darkModeTheme,
  ],
])('nested themes: %s', async (_, wrap, expected) => {
  // `toBe` also proves that a configuration such as `{ colorScheme: 'dark' }` resolves to the
  // constant theme itself and not to an equal copy.
  expect(await themeBelow(wrap)).toBe(expected);
});

test('a theme that is copied to change its base unit returns the same colors as the original', async () => {
  const theme = await themeBelow((reader) => (
    <ThemeProvider theme={{ colorScheme: 'dark' }}>
      <BaseUnitStrategyProvider strategy="pixel-size">{reader}</BaseUnitStrategyProvider>
    </ThemeProvider>
  ));
  expect(theme.baseUnitStrategy).toBe('pixel-size');
  expect(theme.colorScheme).toBe('dark');
  expect(theme.color('qz-color-text-default')).toBe(darkModeTheme.color('qz-color-text-default'));
});

test('if the `theme` of a provider is a function, it must return a theme and not a configuration', async () => {
  // The cast is needed because this object lacks the theme data that `isThemeValid` looks for.
  const augment = () => ({ colorScheme: 'dark' }) as Theme;
  // React also logs an error that is thrown during rendering, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(render(<ThemeProvider theme={augment} />)).rejects.toThrow(
    'Theme function did not return a valid theme',
  );
});

test('an unsupported color scheme is logged and replaced by the light theme', () => {
  const entries: LogEntry[] = [];
  const removeSink = addLogSink((entry) => entries.push(entry));
  expect(getTheme({ colorScheme: 'system' as ColorScheme })).toBe(getDefaultTheme());
  // Removed before the entries are checked, so a mismatch there cannot leave the sink registered.
  removeSink();
  expect(entries).toMatchObject([
    {
      level: 'warning',
      message: 'getTheme called with unexpected config',
      context: { error: new Error('Unsupported color scheme: system') },
    },
  ]);
});

test('code outside of components uses the color scheme that the user has set', () => {
  expect(getCurrentTheme()).toBe(lightModeTheme);
  // `getCurrentTheme` reads the store on each call, so the change shows without rendering
  // anything.
  useThemeStore.setState({ colorScheme: 'dark-mode' });
  expect(getCurrentTheme()).toBe(darkModeTheme);
});
