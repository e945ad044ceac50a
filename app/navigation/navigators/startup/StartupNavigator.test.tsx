import { act, screen } from '@testing-library/react-native';
import { LOGIN_EMAIL_COMPLETE } from '~/api/sessionConstants';
import { getRefValue } from '~/navigation/helpers/getRefValue';
import { Route } from '~/navigation/helpers/Route';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { setTouchIdStatus } from '~/state/slices/appState/setTouchIdStatus';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { StartupNavigator } from './StartupNavigator';

jest.mock('./AppNavigator', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { AppNavigator: () => <Text>the app</Text> };
});

const getRoutes = async () =>
  (await getRefValue('startup'))?.getState().routes.map(({ name }) => name);

test('an app without a lock opens without the splash, which still covers it once it has one', async () => {
  getStore();
  dispatch({ type: LOGIN_EMAIL_COMPLETE, payload: { session: 'session_1', userId: 1 } });
  dispatch({ type: 'appState/SET_APP_STARTED', payload: true });
  await renderScreen(StartupNavigator, { route: Route.App_Main });
  expect(screen.getByText('the app')).toBeTruthy();
  expect(await getRoutes()).toEqual([Route.Startup_App]);

  await act(async () => {
    toggleTouchId(true, 'App', 'app_launch');
    setTouchIdStatus('failed');
  });
  expect(await getRoutes()).toEqual([Route.Startup_App, Route.Startup_Splash]);
  await act(async () => setTouchIdStatus('none'));
  expect(await getRoutes()).toEqual([Route.Startup_App]);
});
