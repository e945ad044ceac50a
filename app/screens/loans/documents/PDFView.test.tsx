/*
 * Tests which sources the PDF viewer opens, how it recovers from a broken file, and how it exports
 * a document. `open` renders the viewer in a small page, and fakes for local files and sharing
 * record the calls made to them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { Link } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { localFiles } from '~/platform/localFiles/localFiles.fake';
import { share } from '~/platform/share/share.fake';
import { renderScreen } from '~/testing/renderScreen';
import { PDFView } from './PDFView';

const TROUBLE = /^Oops, it looks like we had some trouble/;
const filename = 'e-consent.pdf';

/**
 * The page stands in for the real screen's header: it draws what `PDFView` passes to
 * `setHeaderRight`, so the tests can find “Export PDF”. Its link changes `source` without mounting
 * the viewer again.
 */
function open(first = 'https://lender.test/consent.pdf') {
  function Page() {
    const [header, setHeader] = useState<ReactNode>(null);
    const [source, setSource] = useState(first);
    return (
      <>
        {header}
        <Link label="Next document" onPress={() => setSource('https://lender.test/next.pdf')} />
        <PDFView {...{ source, filename }} setHeaderRight={(draw) => setHeader(draw())} />
      </>
    );
  }
  return renderScreen(Page, { route: Route.VelmorLoans_ViewPDF });
}

// The fakes are shared by all tests in this module, so scripts and recorded calls must not carry
// over.
beforeEach(() => [localFiles, share].forEach((kit) => kit.reset()));

test.each(['file:///data/app/secret.pdf', 'data:application/pdf;base64,AA'])(
  'the PDF viewer does not open %s',
  async (source) => {
    await open(source);
    expect(screen.getByText(TROUBLE)).toBeTruthy();
    // Neither the document nor a loading indicator may appear, so the source is refused outright
    // rather than tried.
    expect(screen.queryByLabelText(filename)).toBeNull();
    expect(screen.queryByLabelText('Loading in progress')).toBeNull();
  },
);

test('a broken PDF shows an error, and the next document still opens', async () => {
  await open();
  await fireEvent(screen.getByLabelText(filename), 'error', new Error('broken'));
  expect(screen.getByText(TROUBLE)).toBeTruthy();
  // A document that failed to load cannot be exported.
  expect(screen.queryByLabelText('Export PDF')).toBeNull();
  await fireEvent.press(screen.getByText('Next document'));
  // The error belongs to the old source and must go away when the source changes.
  expect(screen.queryByText(TROUBLE)).toBeNull();
  expect(screen.getByLabelText(filename).props.source.uri).toBe('https://lender.test/next.pdf');
});

test('the “Export PDF” button shares the document once, or shows an error if the download fails', async () => {
  // Keeps the download unfinished until `resolve` is called, so that the second press falls within
  // the first export.
  const { promise: file, resolve } = Promise.withResolvers<string>();
  localFiles.script({ download: () => file });
  // Sharing fails as if the user had canceled it.
  share.script({ shareFile: () => Promise.reject(new Error('cancelled')) });
  const { opened } = await open();
  await fireEvent(screen.getByLabelText(filename), 'loadComplete');
  await fireEvent.press(screen.getByLabelText('Export PDF'));
  await fireEvent.press(screen.getByLabelText('Export PDF'));
  await act(async () => resolve('file:///copy'));
  // A single 'download' shows that the second press was ignored. 'remove' shows that the local
  // copy is deleted even though sharing failed.
  expect(localFiles.calls.map(({ method }) => method)).toEqual(['download', 'remove']);
  expect(share.calls).toEqual([
    {
      method: 'shareFile',
      args: ['file:///copy', { title: filename, mimeType: 'application/pdf' }],
    },
  ]);

  // Exports again after the first attempt has ended, so this also shows that the button works once
  // more.
  localFiles.script({ download: () => Promise.reject(new Error('404')) });
  await fireEvent.press(screen.getByLabelText('Export PDF'));
  // The array must match in length, so the single entry also proves that the canceled share opened
  // no error.
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { title: 'Failed to export PDF' } }]),
  );
});
