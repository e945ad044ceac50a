/*
 * Checks how many chips a line of tags shows at a given width, and how tags are sorted. Text
 * widths come from a mock, so the expected counts follow from plain arithmetic.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ThemeProvider } from '~/component-library';
import { measureWidth } from '~/component-library/text/measureWidth';
import { TransactionTagSet } from './TransactionTagSet';
import { useVisibleTransactionTags } from './useVisibleTransactionTags';

// Each character is 10 px wide, and a chip is 26 px wider than its text. "+1" is therefore 46 px
// wide, and a tag with four letters 66 px.
jest.mock('~/component-library/text/measureWidth', () => ({
  measureWidth: jest.fn((text: string) => text.length * 10),
}));

const tag = (tagName: string, standard = false) => ({
  id: tagName,
  tagName,
  standard,
  ignoreFrom: null,
  canEdit: !standard,
});
const tags = ['Aaaa', 'Bbbb', 'Cccc'].map((name) => tag(name));

async function show(width: number, wrap = false) {
  await render(
    <ThemeProvider theme={{ colorScheme: 'light' }}>
      <TransactionTagSet tags={tags} wrap={wrap} flex={1} />
    </ThemeProvider>,
  );
  // Nothing is laid out in a test, so the width has to be reported by hand. From the text, the
  // first parent step leads to the chip and the next to the line.
  const line = screen.getByText('Aaaa').parent?.parent;
  if (line) await fireEvent(line, 'layout', { nativeEvent: { layout: { width } } });
  return screen.getAllByText(/./).map((text) => text.props.children as string);
}

// With gaps of 8 px, three tags need 3 × 66 + 2 × 8 = 214 px. At 180 px, two tags use 140 px and
// leave 40 px, less than the 46 px for a count, so one tag and `+2` remain. At 100 px, even one
// tag leaves just 34 px.
test.each([
  ['all tags if they fit', 214, ['Aaaa', 'Bbbb', 'Cccc']],
  ['a count instead of the last tag if that does not fit', 213, ['Aaaa', 'Bbbb', '+1']],
  ['fewer tags if the count would not fit otherwise', 180, ['Aaaa', '+2']],
  ['only a count if it does not fit next to a tag', 100, ['3']],
  ['only a count if no tag fits', 60, ['3']],
])('a single line of tags shows %s', async (_, width, expected) => {
  expect(await show(width)).toEqual(expected);
});

test('with `wrap`, all tags appear, on several lines if needed', async () => {
  expect(await show(60, true)).toEqual(['Aaaa', 'Bbbb', 'Cccc']);
  const measured = jest.mocked(measureWidth).mock.calls.map(([text]) => text);
  // `getChipWidth` remembers widths, so no text may be measured twice.
  expect(new Set(measured).size).toBe(measured.length);
});

test('standard tags come first, and the others are sorted by name', async () => {
  const given = [tag('Zeta'), tag('alpha'), tag('Tax Deductible', true)];
  const { result } = await renderHook(() => useVisibleTransactionTags(given));
  expect(result.current.tags?.map(({ tagName }) => tagName)).toEqual([
    'Tax Deductible',
    'alpha',
    'Zeta',
  ]);
  // The given array must keep its order, because sorting works on a copy.
  expect(given[0]?.tagName).toBe('Zeta');
  const transactionTags = given.map(({ standard, ...node }) => ({
    ...node,
    syntheticTagType: standard ? 'tax_deductible' : null,
  }));
  const ofTransaction = await renderHook(() =>
    useVisibleTransactionTags({ transactionTags } as never),
  );
  expect(ofTransaction.result.current.tags).toEqual(result.current.tags);
});
