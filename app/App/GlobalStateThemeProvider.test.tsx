import { act, render, screen } from '@testing-library/react-native';
import { Appearance, Text } from 'react-native';
import { useTheme } from '~/component-library';
import { supportChat } from '~/platform/supportChat/supportChat.fake';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { GlobalStateThemeProvider } from './GlobalStateThemeProvider';
import { IntercomThemeProvider } from './IntercomThemeProvider';

jest.mock('expo-navigation-bar', () => ({ NavigationBar: () => null }));
jest.mock('~/platform/systemBars/systemBars', () =>
  jest.requireActual('~/platform/systemBars/systemBars.android'),
);

const Scheme = () => <Text>{useTheme().colorScheme}</Text>;

test('native dialogs and web pages follow the app’s color scheme, and "system" follows the device', async () => {
  const tell = jest.spyOn(Appearance, 'setColorScheme').mockImplementation(() => undefined);
  await render(
    <IntercomThemeProvider>
      <Scheme />
    </IntercomThemeProvider>,
    { wrapper: GlobalStateThemeProvider },
  );
  for (const [colorScheme, told, seen, chat] of [
    ['dark-mode', 'dark', 'dark', 'DARK'],
    ['system', 'auto', 'light', 'SYSTEM'],
    ['light-mode', 'light', 'light', 'LIGHT'],
    ['dark-mode', 'dark', 'dark', 'DARK'],
    ['unset', 'light', 'light', 'LIGHT'],
  ] as const) {
    await act(() => useThemeStore.setState({ colorScheme }));
    expect(tell).toHaveBeenLastCalledWith(told);
    expect(supportChat.calls.at(-1)).toEqual({ method: 'setThemeMode', args: [chat] });
    expect(screen.getByText(seen)).toBeTruthy();
  }
});

test('"system" shows the device’s color scheme, even if Android has not reported that it changed', async () => {
  useThemeStore.setState({ colorScheme: 'dark-mode' });
  await render(<Scheme />, { wrapper: GlobalStateThemeProvider });
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  await act(() => useThemeStore.setState({ colorScheme: 'system' }));
  expect(await screen.findByText('dark')).toBeTruthy();
});
