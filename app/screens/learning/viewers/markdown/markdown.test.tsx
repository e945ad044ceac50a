/*
 * Tests how Markdown becomes components and how the links of learning content open. The Markdown
 * tests compare the rendered text blocks and pictures, or the error for unsupported input. The
 * link tests call `openFinEdAction` directly, with both ways of opening a link mocked.
 */
import { screen } from '@testing-library/react-native';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { openLink } from '~/navigation/helpers/openLink';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { openFinEdAction } from '../openFinEdAction';
import { MarkdownContent } from './MarkdownContent';
import { parseMarkdownContent } from './parseMarkdownContent';

const show = (content: string) =>
  renderScreen(() => <MarkdownContent content={content} />, {
    route: Route.AppModal_FinEdCenterArticleView,
  });

// The cases show that numbering starts at 1 even if the source starts at 5, that a plain line
// break becomes a space while two trailing spaces keep it, and that a picture splits its paragraph
// in two. HTML tags stay as text.
test.each([
  ['5. a\n6. b\n\n- c', ['1.', 'a', '2.', 'b', '•', 'c']],
  ['one\ntwo  \nthree', ['one two\nthree']],
  ['before ![Caption](a.png) after', ['before ', 'Caption', ' after']],
  ['![](a.png)', []],
  ['**bold *both* bold** "plain" <b>', ['bold both bold “plain” <b>']],
])('the Markdown %j becomes the text blocks %j', async (content, blocks) => {
  await show(content);
  // Bold or linked parts are `Text` inside `Text`, so only elements without a `Text` parent count
  // as blocks.
  const outermost = screen.container.queryAll(
    ({ type, parent }) => type === 'Text' && parent?.type !== 'Text',
  );
  expect(outermost).toHaveLength(blocks.length);
  // The normalizer returns the text as it is; the default one would trim "before " and turn line
  // breaks into spaces.
  blocks.forEach((text, index) =>
    expect(outermost[index]).toHaveTextContent(text, { normalizer: (same) => same }),
  );
});

// Settings follow the `#` of the picture's address. A height of 120 still gives 200, the same as
// no setting.
test.each([
  ['#height=300&full', 300, 'cover'],
  ['#height=120', 200, 'contain'],
  ['', 200, 'contain'],
])(
  'a picture with the URL settings "%s" is shown %i pixels high with the resize mode "%s"',
  async (settings, height, resizeMode) => {
    await show(`![](https://velmor.test/a.png${settings} "A chart")`);
    const picture = screen.getByLabelText('A chart');
    expect(picture).toHaveStyle({ height });
    // The settings are for the app only, so the address that is loaded no longer has them.
    expect(picture.props).toMatchObject({
      resizeMode,
      source: { uri: 'https://velmor.test/a.png' },
    });
  },
);

// This mock never calls its callback, so nothing here reports a page as opened.
jest.mock('~/navigation/helpers/openExternalLink');

// The parameter must join an existing query with `&` and stand before the `#`, since what follows
// that is not sent to the server.
test.each([
  ['https://bank.test/a', /^https:\/\/bank\.test\/a\?nonce=[\d.]+$/],
  ['https://bank.test/a?b=1#c', /^https:\/\/bank\.test\/a\?b=1&nonce=[\d.]+#c$/],
])(
  'the page %s opens with a random parameter, so that it is not read from a cache',
  async (target, address) => {
    const close = jest.fn();
    await openFinEdAction({ target }, close);
    expect(jest.mocked(openExternalLink).mock.lastCall?.[0]).toMatch(address);
    expect(close).not.toHaveBeenCalled();
  },
);

jest.mock('~/navigation/helpers/openLink');

test('a link from learning content to a screen of the app closes the content first', async () => {
  const steps: string[] = [];
  // Both mocks write to `steps`, which proves the order and not just that both calls happened.
  jest.mocked(openLink).mockImplementation((url) => void steps.push(url.split('?')[0]!));
  jest.mocked(openExternalLink).mockClear();
  const target = '/dashboard/budget';
  // False tells the caller not to close again, as the content is already closed.
  expect(await openFinEdAction({ target }, () => steps.push('closed'))).toBe(false);
  expect(steps).toEqual(['closed', target]);
  expect(openExternalLink).not.toHaveBeenCalled();
});

test.each([
  ['`code`', 'Unknown token type: code_inline'],
  ['###### six', 'Unknown heading level - h6'],
  ['[text]()', 'Link is missing target'],
])('the Markdown %s is rejected with the error “%s”', (content, message) => {
  expect(() => parseMarkdownContent(content, false)).toThrow(message);
});
