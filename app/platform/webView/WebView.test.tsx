import { render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from './WebView.android';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test.each([
  ['https://bank.test/next', true, null],
  ['https://bank.test/other', false, null],
  ['tel:+15550100', false, 'tel:+15550100'],
  ['velmormoney://dashboard/recurring', false, null],
  ['Carvolin:///test/login?token=1', false, null],
])('a page’s way to %s: loaded %s, handed to another app %s', async (url, isLoaded, handedOn) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
  await render(
    <WebView
      title="Page"
      source={{ uri: 'https://bank.test' }}
      onShouldStartLoadWithRequest={(request) => request.url === 'https://bank.test/next'}
    />,
  );
  const { onShouldStartLoadWithRequest, originWhitelist } = screen.getByLabelText('Page').props;
  expect(onShouldStartLoadWithRequest({ url })).toBe(isLoaded);
  expect(openURL.mock.lastCall?.[0] ?? null).toBe(handedOn);
  // The kit opens what it doesn't find listed, without asking.
  expect(originWhitelist).toEqual(['*']);
});
