/*
 * Tests `WebView` with `MockForm` in place of the platform's web view, which reports navigation
 * and failures through the props it receives. One test follows the back button from the page's
 * history to the app's navigation. The other covers the allowed addresses and the way from the
 * error screen back to the page.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { WebViewProps } from '~/platform/webView/types';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { WebView } from './WebView';

// Jest moves this call above the imports and lets the factory use outside names only if they start
// with `mock`, in upper or lower case. `MockForm` is a function declaration, so it already exists
// by then.
jest.mock('~/platform/webView/WebView', () => ({ WebView: MockForm }));

/** Simulates a form with two pages. */
function MockForm({
  ref,
  onNavigationStateChange: tell,
  onShouldStartLoadWithRequest: mayOpen,
  onError,
  onLoadEnd,
}: WebViewProps) {
  const arrive = (canGoBack: boolean) => tell?.({ url: '', canGoBack, loading: false });
  // Going back reaches the first page, which has no history, so `canGoBack` becomes false.
  useImperativeHandle(ref, () => ({ goBack: () => arrive(false) }) as never);
  // The end of loading is reported after the error, to prove that it does not replace the error
  // screen.
  const breakDown = () => {
    onError?.({} as never);
    onLoadEnd?.();
  };
  return (
    <>
      <Text onPress={() => arrive(true)}>Next</Text>
      <Text onPress={breakDown}>Break down</Text>
      {['https://a.test/form#2', 'https://b.test/form'].map(
        (url) => mayOpen?.({ url } as never) && <Text key={url}>{url}</Text>,
      )}
    </>
  );
}

function Offers({ route, navigation }: ScreenProps) {
  // The first screen has no parameters and shows the link. The pushed screen receives `{}`, which
  // is truthy, and shows the web view.
  if (!route.params) {
    const open = () => navigation.push(Route.Insurify_Webview, {});
    return <Text onPress={open}>Compare</Text>;
  }
  return (
    <ScreenWrapper_Deprecated type="full" route={Route.Insurify_Webview}>
      <WebView title="Quotes" source={{ uri: 'https://quotes.example' }} />
    </ScreenWrapper_Deprecated>
  );
}

test('Android’s back button goes back within a partner’s form before it leaves the form', async () => {
  const pressBack = watchBackButton();
  await renderScreen(Offers, { route: Route.Insurify_Webview });
  await fireEvent.press(screen.getByText('Compare'));
  await fireEvent.press(screen.getByText('Next'));
  await pressBack();
  expect(screen.getByText('Next')).toBeVisible();
  // The page has no history left, so this press is no longer intercepted and closes the screen.
  await pressBack();
  expect(screen.queryByText('Next')).toBeNull();
});

test('a web view opens only allowed addresses, and loads a failed page again after “Try again”', async () => {
  await renderScreen(
    () => (
      <WebView
        title="Form"
        source={{ uri: 'https://a.test/form' }}
        allowedUrls={['https://a.test/form']}
      />
    ),
    { route: Route.Insurify_Webview },
  );
  // `form#2` matches the allowed address because the anchor is ignored, while the address on the
  // other host is refused.
  expect(screen.getAllByText(/^https:/)).toEqual([screen.getByText('https://a.test/form#2')]);
  await fireEvent.press(screen.getByText('Break down'));
  screen.getByText('This page didn’t load');
  expect(screen.queryByText('Next')).toBeNull();
  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Next')).toBeVisible();
});
