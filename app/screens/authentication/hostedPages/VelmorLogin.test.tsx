/*
 * Renders the login sheet over a mock web view and plays the part of the web pages by calling the
 * props that the mock receives. Preparing an attempt and exchanging the code are mocked too, so a
 * test decides whether each succeeds, fails or stays open. The number of prepared attempts shows
 * whether a failure led to a fresh start. One pair of cases uses the real exchange, to see what is
 * stored when the screen closes early.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import type { WebViewProps } from '~/platform/webView/types';
import { generateInitialSsoData } from '~/sso/generateInitialSsoData';
import { handleOauthWebviewCallback } from '~/sso/handleOauthWebviewCallback';
import { oauth } from '~/sso/oauth';
import { clearSsoTokens, getSsoTokensSynchronous } from '~/sso/ssoStore';
import type { SsoTokens } from '~/sso/SsoTokens';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { VelmorLogin } from './VelmorLogin';

jest.mock('~/sso/generateInitialSsoData', () => ({ generateInitialSsoData: jest.fn() }));
jest.mock('~/sso/handleOauthWebviewCallback', () => ({ handleOauthWebviewCallback: jest.fn() }));
// Jest moves this call above the imports. The factory can still refer to `MockPage`, because
// function declarations are hoisted and Jest accepts outside names that begin with “mock”, in
// upper or lower case.
jest.mock('~/platform/webView/WebView', () => ({ WebView: MockPage }));

const mockGoBack = jest.fn();

function MockPage({ ref, ...page }: WebViewProps) {
  // `mockGoBack` is read when the handle is created during rendering. By then the constant has its
  // value, although the mock was registered before it.
  useImperativeHandle(ref, () => ({ goBack: mockGoBack }) as never);
  return <View {...page} accessibilityLabel={page.title} />;
}

const REDIRECT = 'https://sso.test/callback';
const onLogin = jest.fn();

const page = () => screen.queryByLabelText('Log in to your Velmor account');
/**
 * Asks the page whether it may load `url`, as the web view does before a request. `act` also
 * applies the state changes that a callback URL sets off.
 */
const ask = (url: string) =>
  act(async () => page()!.props.onShouldStartLoadWithRequest({ url }) as boolean);
/**
 * Jest records a call before it runs the implementation, so the first attempt already sees 1 and
 * gets `attempt=1` and `verifier-1`.
 */
const attempts = () => jest.mocked(generateInitialSsoData).mock.calls.length;

async function open() {
  await renderScreen(() => <VelmorLogin email="ann@example.com" onLogin={onLogin} />, {
    route: Route.AuthenticationModal_LoginSSO,
  });
  // The page is missing until the attempt has been prepared, so the tests must wait before they
  // use its props.
  await waitFor(() => expect(page()).not.toBeNull());
}

beforeEach(() => {
  onLogin.mockReset();
  jest.mocked(handleOauthWebviewCallback).mockReset().mockResolvedValue(true);
  jest.mocked(generateInitialSsoData).mockReset();
  jest.mocked(generateInitialSsoData).mockImplementation(async () => ({
    loginUrl: `https://sso.test/authorize?attempt=${attempts()}`,
    redirectUri: REDIRECT,
    codeVerifier: `verifier-${attempts()}`,
  }));
});

test('a code from the sign-in page signs the user in only once, even if the page returns it twice', async () => {
  await open();
  // The component catches an exception from `onLogin` and starts over. If this expectation fails,
  // the test notices it through the final check that there was only one attempt.
  onLogin.mockImplementation(() => expect(handleOauthWebviewCallback).toHaveBeenCalledTimes(1));
  // Keeps one handler for all three requests, so that the second callback reaches the same
  // function as the first, with no new render in between.
  const { onShouldStartLoadWithRequest: decide } = page()!.props;
  await act(async () => {
    expect(decide({ url: 'https://sso.test/sign-in' })).toBe(true);
    expect(decide({ url: `${REDIRECT}?code=abc` })).toBe(false);
    expect(decide({ url: `${REDIRECT}?code=abc` })).toBe(false);
  });
  expect(onLogin).toHaveBeenCalledTimes(1);
  expect(page()).toBeNull();
  expect(attempts()).toBe(1);
});

// Each row gives a name, the URL that the page asks for, a function that arranges the failure, and
// the expected number of calls to `onLogin`. That number is 0 if the sign-in fails before the app
// gets that far, and 1 if `onLogin` itself fails.
test.each([
  ['an error from the web pages', `${REDIRECT}?error=access_denied`, () => undefined, 0],
  [
    'a rejected code',
    `${REDIRECT}?code=abc`,
    () => jest.mocked(handleOauthWebviewCallback).mockRejectedValue(new Error('invalid_grant')),
    0,
  ],
  [
    'a rejected promise from `onLogin`',
    `${REDIRECT}?code=abc`,
    () => onLogin.mockRejectedValue(new Error('Down')),
    1,
  ],
  [
    'an exception in `onLogin`',
    `${REDIRECT}?code=abc`,
    () =>
      onLogin.mockImplementation(() => {
        throw new Error('Down');
      }),
    1,
  ],
])('%s starts a new attempt to sign in', async (_, url, arrange, logins) => {
  arrange();
  await open();
  await ask(url);
  await waitFor(() => expect(attempts()).toBe(2));
  expect(onLogin).toHaveBeenCalledTimes(logins);
  // The page disappears between the attempts, hence the optional access until the second one is
  // shown.
  await waitFor(() =>
    expect(page()?.props.source).toEqual({ uri: 'https://sso.test/authorize?attempt=2' }),
  );
});

test.each([
  ['a user who stays on the sign-in page until the response arrives is signed in', false],
  ['a user who closes the sign-in page before the response arrives is not signed in', true],
])('sign-in page: %s', async (_, isClosed) => {
  // Takes the real exchange, because these cases depend on how it uses the `isMounted` function
  // that the component passes to it.
  const { handleOauthWebviewCallback: exchange } = jest.requireActual<{
    handleOauthWebviewCallback: typeof handleOauthWebviewCallback;
  }>('~/sso/handleOauthWebviewCallback');
  jest.mocked(handleOauthWebviewCallback).mockImplementation(exchange);
  // The promise below replaces this placeholder with its own `resolve`, so the test chooses when
  // the response arrives.
  let answer = (_: SsoTokens) => {};
  jest
    .spyOn(oauth, 'getSsoTokensAfterLogin')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await open();
  await ask(`${REDIRECT}?code=abc`);
  if (isClosed) await screen.unmount();
  await act(async () => answer({ accessToken: 'late' } as SsoTokens));
  await waitFor(() => expect(onLogin).toHaveBeenCalledTimes(isClosed ? 0 : 1));
  expect(getSsoTokensSynchronous()?.accessToken).toBe(isClosed ? undefined : 'late');
  // Without this, the token `late` from the first row would still be stored in the second, which
  // expects none.
  await clearSsoTokens();
});

test('the back buttons return to the previous sign-in page, unless that would break the sign-in', async () => {
  const pressBack = watchBackButton();
  await open();
  // Android’s back button acts on the page only in the phase `loaded`, which this call brings
  // about.
  await act(async () => page()!.props.onLoadEnd());
  const go = (url: string, canGoBack: boolean) =>
    act(async () => page()!.props.onNavigationStateChange({ url, canGoBack, loading: false }));
  await go('https://sso.test/forgot', true);
  await fireEvent.press(screen.getByText('Back'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(2);
  // `/mfa-` in the path hides the button and turns off Android’s back button, so the count stays
  // at 2 although the web view could go back.
  await go('https://sso.test/u/mfa-sms', true);
  expect(screen.queryByText('Back')).toBeNull();
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(2);
  // Here `/mfa-sms` stands in the query, which the check ignores, so the button returns.
  await go('https://sso.test/sign-in?next=/mfa-sms', true);
  expect(screen.getByText('Back')).toBeVisible();
  // While the app completes the sign-in, Android's back button must not return to an earlier web
  // page.
  jest.mocked(handleOauthWebviewCallback).mockReturnValue(new Promise(() => {}));
  await ask(`${REDIRECT}?code=abc`);
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(2);
});
