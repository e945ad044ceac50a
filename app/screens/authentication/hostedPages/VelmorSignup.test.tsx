import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { Toast } from '~/component-library';
import { generateInitialSsoData } from '~/sso/generateInitialSsoData';
import { handleOauthWebviewCallback } from '~/sso/handleOauthWebviewCallback';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import type { SignOnWebView } from './SignOnWebView';
import { VelmorSignup } from './VelmorSignup';

jest.mock('~/sso/generateInitialSsoData', () => ({
  generateInitialSsoData: jest.fn(async () => ({})),
}));
jest.mock('~/sso/handleOauthWebviewCallback', () => ({ handleOauthWebviewCallback: jest.fn() }));
jest.mock('./SignOnWebView', () => ({ SignOnWebView: MockPages }));

const mockGoBack = jest.fn();

/**
 * Replaces the web pages for signing up. “Next” opens the next page, and “Finish” completes the
 * sign-up.
 */
function MockPages({
  ref,
  onNavigationStateChange: tell,
  onCallback,
}: ComponentProps<typeof SignOnWebView>) {
  // Gives the screen a handle whose `goBack` is counted, so a test can tell whether the web page
  // or the app went back.
  useImperativeHandle(ref, () => ({ goBack: mockGoBack }) as never);
  return (
    <>
      <Text onPress={() => tell?.({ url: '', canGoBack: true, loading: false })}>Next</Text>
      <Text onPress={() => onCallback('https://sso.test/callback?code=abc')}>Finish</Text>
    </>
  );
}

// Both tests look for the same error message, so a toast left over from one could satisfy the
// other.
afterEach(() => act(() => Toast.dismissAll()));

test('if the sign-up pages cannot be prepared, the app goes back and shows an error', async () => {
  // Rejects only the first call. Later calls use the default, which resolves to an empty object.
  jest.mocked(generateInitialSsoData).mockRejectedValueOnce(new Error('No random numbers'));
  const navigation = { setOptions: jest.fn(), goBack: jest.fn() };
  const names = { firstName: 'Ann', lastName: 'Lee' };
  await renderScreen(
    () => (
      <VelmorSignup
        email="ann@example.com"
        {...{ names, navigation }}
        onSignupComplete={jest.fn()}
      />
    ),
    { route: Route.Authentication_VelmorSignup },
  );
  await screen.findByText('There was an error during signup. Please try again');
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  // The names reach the flow unchanged, because they contain no apostrophes.
  expect(generateInitialSsoData).toHaveBeenCalledWith(
    expect.objectContaining({ flow: { kind: 'signup', email: 'ann@example.com', ...names } }),
  );
});

test('Android’s back button returns to the previous sign-up page, unless the first page is shown', async () => {
  const pressBack = watchBackButton();
  const navigation = { setOptions: jest.fn(), goBack: jest.fn() };
  const onSignupComplete = jest.fn();
  const Screen = () => (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.Authentication_VelmorSignup}
      statusBarColor="transparent"
    >
      <VelmorSignup email="ann@example.com" {...{ navigation, onSignupComplete }} />
    </ScreenWrapper_Deprecated>
  );
  await renderScreen(Screen, { route: Route.Authentication_VelmorSignup });
  const next = await screen.findByText('Next');
  // No navigation has been reported yet, so the web page must not receive this press.
  await pressBack();
  expect(mockGoBack).not.toHaveBeenCalled();
  await fireEvent.press(next);
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);

  // The rejected code makes the screen start over, and the new attempt begins on its first page.
  jest.mocked(handleOauthWebviewCallback).mockRejectedValueOnce(new Error('invalid_grant'));
  await fireEvent.press(screen.getByText('Finish'));
  await screen.findByText('There was an error during signup. Please try again');
  // The count must stay at 1. It would rise to 2 if the screen still believed that it could go
  // back in the discarded page.
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(onSignupComplete).not.toHaveBeenCalled();

  jest.mocked(handleOauthWebviewCallback).mockResolvedValueOnce(true);
  // Looks the button up again, because the new attempt has replaced the earlier page.
  await fireEvent.press(await screen.findByText('Finish'));
  await waitFor(() => expect(onSignupComplete).toHaveBeenCalledTimes(1));
});
