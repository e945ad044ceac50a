/*
 * Renders the Android component with a fake download, a fake file class and a stub web view, then
 * fires the events that a web view would send. The tests cover which addresses may load, the
 * deletion of the downloaded copy, and errors that arrive before and after unmounting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { localFiles } from '../localFiles/localFiles.fake';
import { Pdf } from './Pdf.android';

/**
 * The `mock` prefix is required, because Jest moves `jest.mock` above this line and rejects other
 * outer variables in its factory.
 */
const mockDeleted: string[] = [];

jest.mock('expo-file-system', () => ({
  File: class {
    constructor(readonly uri: string) {}
    base64 = async () => 'JVBERi0=';
    delete = () => mockDeleted.push(this.uri);
  },
}));
// A string as the component renders a plain host element, whose props can be read and whose events
// can be fired.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const uri = 'https://lender.test/consent.pdf';
const headers = { Authorization: 'Bearer t1' };

async function open() {
  const told = { onLoadComplete: jest.fn(), onError: jest.fn() };
  await render(<Pdf title="consent.pdf" source={{ uri, headers }} {...told} />);
  // The placeholder and the web view carry the same label, so this finds whichever is shown.
  return { ...told, view: screen.getByLabelText('consent.pdf') };
}

beforeEach(() => localFiles.reset());

test('the page that shows a PDF can’t open other addresses, and the downloaded file is deleted', async () => {
  localFiles.script({ download: async () => 'file:///copy' });
  const { view, onLoadComplete, onError } = await open();
  expect(localFiles.calls).toEqual([
    { method: 'download', args: [{ url: uri, name: 'consent.pdf', headers }] },
  ]);
  expect(mockDeleted).toEqual(['file:///copy']);
  expect(view.props.injectedJavaScript).toContain("showDocument('JVBERi0=')");
  const mayOpen = (url: string) => view.props.onShouldStartLoadWithRequest({ url });
  // Even the PDF's own address is refused, because the document reaches the page as text in the
  // injected script, not by navigation.
  expect([view.props.source.uri, uri, 'file:///data/secret'].map(mayOpen)).toEqual([
    true,
    false,
    false,
  ]);

  await fireEvent(view, 'message', { nativeEvent: { data: 'shown' } });
  expect(onLoadComplete).toHaveBeenCalledTimes(1);
  // A message other than "shown" counts as an error, so this call and the ended render process
  // make two.
  await fireEvent(view, 'message', { nativeEvent: { data: 'InvalidPDFException' } });
  await fireEvent(view, 'renderProcessGone', { nativeEvent: { didCrash: true } });
  expect(onError).toHaveBeenCalledTimes(2);
  expect(onLoadComplete).toHaveBeenCalledTimes(1);
});

test('a failed PDF download is reported, unless the user has already closed the PDF', async () => {
  localFiles.script({ download: () => Promise.reject(new Error('404')) });
  expect((await open()).onError).toHaveBeenCalledWith(new Error('404'));

  // A promise that is settled by hand lets the component unmount while the download is still
  // pending.
  const { promise, reject } = Promise.withResolvers<string>();
  localFiles.script({ download: () => promise });
  const { onError } = await open();
  await screen.unmount();
  // The effect's cleanup has already set `isWanted` to false, so this rejection does not reach
  // `onError`.
  await act(async () => reject(new Error('late')));
  expect(onError).not.toHaveBeenCalled();
});
