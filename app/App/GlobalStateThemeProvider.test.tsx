import { act, render, screen } from '@testing-library/react-native';
import { Appearance, Text } from 'react-native';
import { useTheme } from '~/component-library';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { GlobalStateThemeProvider } from './GlobalStateThemeProvider';

jest.mock('expo-navigation-bar', () => ({ NavigationBar: () => null }));
jest.mock('~/platform/systemBars/systemBars', () =>
  jest.requireActual('~/platform/systemBars/systemBars.android'),
);

const Scheme = () => <Text>{useTheme().colorScheme}</Text>;

test('native dialogs and web pages have the app’s scheme, and "system" finds the device’s again', async () => {
  const tell = jest.spyOn(Appearance, 'setColorScheme').mockImplementation(() => undefined);
  await render(<Scheme />, { wrapper: GlobalStateThemeProvider });
  for (const [colorScheme, told, seen] of [
    ['dark-mode', 'dark', 'dark'],
    ['system', 'auto', 'light'],
    ['light-mode', 'light', 'light'],
    ['unset', 'light', 'light'],
  ] as const) {
    await act(() => useThemeStore.setState({ colorScheme }));
    expect(tell).toHaveBeenLastCalledWith(told);
    expect(screen.getByText(seen)).toBeTruthy();
  }
});

test('"system" finds a device that took the app’s own scheme in the meantime, of which nobody tells', async () => {
  useThemeStore.setState({ colorScheme: 'dark-mode' });
  await render(<Scheme />, { wrapper: GlobalStateThemeProvider });
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  await act(() => useThemeStore.setState({ colorScheme: 'system' }));
  expect(await screen.findByText('dark')).toBeTruthy();
});
