/*
 * Checks what progress bars draw and what screen readers announce, and that a row and its
 * indicator can be pressed independently. The drawing tests read the styles of the rendered parts
 * and compare them with values built by `track` and `filled`.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ContentRowProgress } from './ContentRowProgress';
import { ProgressBar } from './ProgressBar';

/** Returns the widths, gaps and corners of the filled part and of the track. */
function getParts() {
  // The first child of the bar is the row with its parts. Captions would come after it.
  const row = screen.getByRole('progressbar').children[0];
  const parts = typeof row === 'object' ? row.children : [];
  return parts.map((part) => {
    // A child can also be a plain string, which has no properties. The lookups below fall back
    // from a specific side to the shorthand, and then to 0.
    const style = StyleSheet.flatten(typeof part === 'object' ? part.props.style : undefined);
    return {
      width: style.width,
      gap: style.marginLeft ?? style.margin ?? 0,
      left: style.borderTopLeftRadius ?? style.borderRadius ?? 0,
      right: style.borderTopRightRadius ?? style.borderRadius ?? 0,
    };
  });
}

/**
 * The radius in px that the round corner token resolves to.
 */
const ROUND = 9999;
/**
 * The track keeps its right corners round, and the filled part its left ones. Only the corners
 * where the two meet vary.
 */
const track = (gap: number, left: number) => ({ width: undefined, gap, left, right: ROUND });
const filled = (width: string, right: number) => ({ width, gap: 0, left: ROUND, right });

// The drawn and the announced value may differ: 42.9 is announced as 42, and 99 is drawn as 98.5%
// but announced as 99. From 100 on, the track is gone. NaN gives an empty bar. The gap of 3 px is
// 0.375 units of 8 px.
test.each<[number | undefined, ReturnType<typeof getParts>, number]>([
  [undefined, [track(0, ROUND)], 0],
  [0, [track(0, ROUND)], 0],
  [42.9, [filled('42.9%', 0), track(3, 0)], 42],
  [99, [filled('98.5%', 0), track(3, 0)], 99],
  [100, [filled('100%', ROUND)], 100],
  [121.6, [filled('121.6%', ROUND)], 121],
  [NaN, [track(0, ROUND)], 0],
])(
  'the filled part and the announced percentage of a progress bar match its progress (%p)',
  async (progress, parts, now) => {
    await render(<ProgressBar progress={progress} />);
    expect(getParts()).toEqual(parts);
    expect(screen.getByRole('progressbar').props.accessibilityValue).toMatchObject({
      now,
      max: 100,
    });
  },
);

test('screen readers announce a bar by its captions, unless it has a label', async () => {
  await render(<ProgressBar labelRight="$188 left" />);
  expect(screen.getByRole('progressbar', { name: '$188 left' })).toBeOnTheScreen();
  await screen.rerender(<ProgressBar labelLeft="69% spent" labelRight="$188 left" />);
  expect(screen.getByRole('progressbar', { name: '69% spent $188 left' })).toBeOnTheScreen();
  // An explicit label replaces the captions in the announcement instead of being joined with them.
  await screen.rerender(<ProgressBar labelLeft="69% spent" accessibilityLabel="Groceries" />);
  expect(screen.getByRole('progressbar', { name: 'Groceries' })).toBeOnTheScreen();
});

test('a progress bar that fills over a fixed time is announced as busy, without a percentage', async () => {
  // `progress` is passed on purpose: the animated bar must ignore it and not announce 50%.
  await render(<ProgressBar isAnimated durationInSeconds={30} maxPercent={95} progress={50} />);
  // The name is the default `durationLabel`, as none is passed.
  const bar = screen.getByRole('progressbar', { name: 'This could take up to 30 seconds' });
  expect(bar.props).toMatchObject({ accessibilityState: { busy: true } });
  expect(bar.props.accessibilityValue).toBeUndefined();
});

test('pressing the indicator of a row does not press the row', async () => {
  const onPress = jest.fn();
  const onInfo = jest.fn();
  await render(
    <ContentRowProgress
      label="Groceries"
      accessibilityLabel="Open groceries"
      onPress={onPress}
      indicator={{ name: 'info', onPress: onInfo, accessibilityLabel: 'What is this?' }}
    />,
  );
  // Both handlers are set, so the row is split, and the indicator is a sibling of the button
  // rather than a child.
  await userEvent.press(screen.getByLabelText('What is this?'));
  expect([onPress, onInfo].map((press) => press.mock.calls.length)).toEqual([0, 1]);
  // The counts add up over both presses, so the indicator's count must stay at 1 here.
  await userEvent.press(screen.getByLabelText('Open groceries'));
  expect([onPress, onInfo].map((press) => press.mock.calls.length)).toEqual([1, 1]);
});
