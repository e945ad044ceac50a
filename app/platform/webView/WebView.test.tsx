/*
 * Renders the Android web view with a mock in place of `react-native-webview`, then calls the
 * props that the mock received, as the package would. The first table covers which links load, go
 * to another app or are dropped. The second covers the end of a page's process.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking, View } from 'react-native';
import { WebView } from './WebView.android';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`, in upper or lower case.
 */
const mockLoaded = jest.fn();
jest.mock('react-native-webview', () => ({ WebView: MockKit }));

function MockKit(props: object) {
  // Runs once per mount, so a view that is mounted again under a new `key` counts as another load.
  useEffect(() => mockLoaded(), []);
  return <View {...props} />;
}

// The columns are the address, whether it loads, and the address given to `Linking`. The second
// row passes the default whitelist but is refused by the callback, so it is not handed on either.
// The last row shows that upper case does not get a link to this app through.
test.each([
  ['https://bank.test/next', true, null],
  ['https://bank.test/other', false, null],
  ['tel:+15550100', false, 'tel:+15550100'],
  ['velmormoney://dashboard/recurring', false, null],
  ['Carvolin:///test/login?token=1', false, null],
])(
  'a web view blocks the link %s if it leads to this app or to a forbidden page',
  async (url, isLoaded, handedOn) => {
    // Spying again returns the same spy, so without `mockClear` the row after the phone number
    // would still see that call. The mock returns a promise because the component calls `catch` on
    // the result.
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
    // The list must allow all addresses. If an address is missing, the package opens it in another
    // app, without calling `onShouldStartLoadWithRequest`.
    expect(originWhitelist).toEqual(['*']);
  },
);

// The numbers are the expected loads and errors. The first load counts too, so 2 means one
// restart.
test.each([
  ['reloads the page if Android ended the process', false, 2, 0],
  ['reports an error if the process crashed', true, 1, 1],
])('when the process of a web page ends, the web view %s', async (_, didCrash, loads, failures) => {
  // The rows share this mock with the tests above, which also mount the view.
  mockLoaded.mockClear();
  const onError = jest.fn();
  await render(<WebView title="Page" source={{ uri: 'https://bank.test' }} onError={onError} />);
  const { onRenderProcessGone } = screen.getByLabelText('Page').props;
  await act(async () => onRenderProcessGone({ nativeEvent: { didCrash } }));
  expect(mockLoaded).toHaveBeenCalledTimes(loads);
  expect(onError).toHaveBeenCalledTimes(failures);
});
