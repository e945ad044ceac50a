import { authenticateAsync } from 'expo-local-authentication';
import { AppState } from 'react-native';
import { localAuthentication } from './localAuthentication.android';

jest.mock('expo-local-authentication', () => ({
  SecurityLevel: {},
  AuthenticationType: {},
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => jest.mocked(authenticateAsync).mockClear());

test('an unlock that is due while the user is elsewhere is asked for once they are back', async () => {
  AppState.currentState = 'background';
  const listen = jest.spyOn(AppState, 'addEventListener');
  const answer = localAuthentication.authenticate({ promptMessage: 'Unlock' });
  const [, announce] = listen.mock.calls.at(-1)!;

  announce('background');
  await nextTurn();
  expect(authenticateAsync).not.toHaveBeenCalled();

  announce('active');
  expect(await answer).toEqual({ success: true });
  expect(authenticateAsync).toHaveBeenCalledTimes(1);
});

test.each(['active', 'unknown', null])('with the app %s it is asked for at once', async (state) => {
  AppState.currentState = state as typeof AppState.currentState;
  await localAuthentication.authenticate({ promptMessage: 'Unlock' });
  expect(authenticateAsync).toHaveBeenCalledTimes(1);
});
