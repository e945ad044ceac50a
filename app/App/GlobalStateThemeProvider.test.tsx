/*
 * Checks that one setting reaches three places: the theme of the components, the color scheme of
 * native dialogs and the theme of the support chat. The tests change the setting in the store and
 * then read the drawn text, the spy on `Appearance` and the calls that the fake chat has recorded.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Appearance, Text } from 'react-native';
import { useTheme } from '~/component-library';
import { supportChat } from '~/platform/supportChat/supportChat.fake';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { GlobalStateThemeProvider } from './GlobalStateThemeProvider';
import { IntercomThemeProvider } from './IntercomThemeProvider';

jest.mock('expo-navigation-bar', () => ({ NavigationBar: () => null }));
// Loads the Android version, because the first test expects its calls to reach
// `Appearance.setColorScheme`.
jest.mock('~/platform/systemBars/systemBars', () =>
  jest.requireActual('~/platform/systemBars/systemBars.android'),
);

const Scheme = () => <Text>{useTheme().colorScheme}</Text>;

test('the app, native dialogs and the support chat use the color scheme that the user has chosen', async () => {
  const tell = jest.spyOn(Appearance, 'setColorScheme').mockImplementation(() => undefined);
  await render(
    <IntercomThemeProvider>
      <Scheme />
    </IntercomThemeProvider>,
    { wrapper: GlobalStateThemeProvider },
  );
  // Each row holds the setting, the value for `Appearance`, the drawn scheme and the chat's mode.
  // `system` is passed on as `auto` but drawn as `light`, which the simulated device reports.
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

test('the color scheme "system" follows the device, even if Android has not reported a change', async () => {
  useThemeStore.setState({ colorScheme: 'dark-mode' });
  await render(<Scheme />, { wrapper: GlobalStateThemeProvider });
  // Changes the device's scheme after the render and without an event. A value remembered from
  // before would draw `light`.
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  await act(() => useThemeStore.setState({ colorScheme: 'system' }));
  expect(await screen.findByText('dark')).toBeTruthy();
});
