/*
 * Checks how much room the hosted sign-in sheet leaves below its page while the keyboard is open.
 * The test renderer does no layout, so the test fakes the keyboard and window measurements and
 * adds up the bottom margins and paddings around the page.
 */
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, type HostInstance, Keyboard, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AuthUtilsProvider } from '~/components/authentication/AuthUtilsProvider';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ScreenComponent } from '../screenTypes';
import { authenticationSheets } from './authenticationSheets';

const BAR = 48;
const KEYBOARD = 300;
const WINDOW = 1334;

test('the hosted sign-in page ends at the top of the keyboard', async () => {
  const Sheet: ScreenComponent = authenticationSheets.find(
    ({ route }) => route === Route.AuthenticationModal_LoginSSO,
  )!.component;
  await renderScreen(
    (page) => (
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: BAR, left: 0 }}>
        <AuthUtilsProvider navigation={page.navigation}>
          <Sheet {...page} />
        </AuthUtilsProvider>
      </SafeAreaInsetsContext>
    ),
    { route: Route.AuthenticationModal_LoginSSO, params: { email: 'ann@example.com' } },
  );
  const name = 'Log in to your Velmor account';
  await screen.findByLabelText(name, {}, { timeout: 30_000 });

  // The keyboard stands on top of the system bar, so its upper edge is at 1334 − 48 − 300 = 986.
  const endCoordinates = { height: KEYBOARD, screenY: WINDOW - BAR - KEYBOARD };
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(endCoordinates as never);
  jest
    .spyOn(View.prototype as HostInstance, 'measureInWindow')
    .mockImplementation((tell) => tell(0, 0, 750, WINDOW));
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  let room = 0;
  // Starts at the parent, because only the space around the page counts and not its own style.
  for (let view = screen.getByLabelText(name).parent; view; view = view.parent) {
    const { marginBottom = 0, paddingBottom = 0 } = StyleSheet.flatten(view.props.style) ?? {};
    room += marginBottom + paddingBottom;
  }
  // Exactly 300 + 48 = 348. If two layers both made room for the keyboard, the sum would be larger
  // and the page too short.
  expect(room).toBe(KEYBOARD + BAR);
}, 60_000);
