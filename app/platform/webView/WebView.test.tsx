import { render, screen } from '@testing-library/react-native';
import { WebView } from './WebView.android';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('the caller decides about an address, which Android names without its frame', async () => {
  const mayOpen = ({ url }: { url: string }) => url === 'https://bank.test/next';
  await render(
    <WebView
      title="Page"
      source={{ uri: 'https://bank.test' }}
      onShouldStartLoadWithRequest={mayOpen}
    />,
  );
  const { onShouldStartLoadWithRequest: decide } = screen.getByLabelText('Page').props;
  expect(decide({ url: 'https://bank.test/next' })).toBe(true);
  expect(decide({ url: 'velmormoney://callback?code=1' })).toBe(false);
});
