import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import type { SignOnWebView } from './SignOnWebView';
import { VelmorSignup } from './VelmorSignup';

jest.mock('~/sso/generateInitialSsoData', () => ({ generateInitialSsoData: async () => ({}) }));
jest.mock('./SignOnWebView', () => ({ SignOnWebView: MockPages }));

const mockGoBack = jest.fn();

/** Hosted pages: a press leads on to the next one. */
function MockPages({ ref, onNavigationStateChange: tell }: ComponentProps<typeof SignOnWebView>) {
  useImperativeHandle(ref, () => ({ goBack: mockGoBack }) as never);
  return <Text onPress={() => tell?.({ url: '', canGoBack: true, loading: false })}>Next</Text>;
}

test('Android’s back button goes back page by page, as the arrow does', async () => {
  const pressBack = watchBackButton();
  const navigation = { setOptions: jest.fn(), goBack: jest.fn() };
  const Screen = () => (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.Authentication_VelmorSignup}
      statusBarColor="transparent"
    >
      <VelmorSignup email="ann@example.com" navigation={navigation} onSignupComplete={jest.fn()} />
    </ScreenWrapper_Deprecated>
  );
  await renderScreen(Screen, { route: Route.Authentication_VelmorSignup });
  const next = await screen.findByText('Next');
  await pressBack();
  expect(mockGoBack).not.toHaveBeenCalled();
  await fireEvent.press(next);
  await pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
