/*
 * Tests the scrolling title hook through a small screen that renders the header options set by the
 * hook, above a scroll view wired to the hook's handlers. The hook supplies no title until its
 * first-pass timeout has run. The tests therefore use fake timers and advance them before they
 * expect a title.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import {
  type ScrollingScreenTitleOptions,
  useScrollingScreenTitle,
} from './useScrollingScreenTitle';

type HeaderOptions = Parameters<ScrollingScreenTitleOptions['setNavigationOptions']>[0];

function Screen(props: Omit<ScrollingScreenTitleOptions, 'setNavigationOptions'>) {
  // The setter renders this screen again, so a hook that set new options on each render would loop
  // here endlessly.
  const [{ headerTitle }, setNavigationOptions] = useState<HeaderOptions>({});
  const { onScroll, onHeaderLayout } = useScrollingScreenTitle({ ...props, setNavigationOptions });
  return (
    <>
      <View testID="header">
        {typeof headerTitle === 'function' && (headerTitle({ children: '' }) as ReactNode)}
      </View>
      <ScrollView testID="content" onScroll={onScroll}>
        <View testID="heading" onLayout={onHeaderLayout} />
      </ScrollView>
    </>
  );
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('content'), { nativeEvent: { contentOffset: { x: 0, y } } });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const header = () => screen.getByTestId('header');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the header shows the title while the heading is scrolled out of sight', async () => {
  await render(<Screen title="Checking" />);
  await pass(1);
  expect(screen.queryByText('Checking')).toBeNull();
  // The heading is not measured yet, so the initial height of 50 px counts. The comparison is
  // strict: 50 > 50 is false, 51 > 50 is true. A hidden title stays mounted with `aria-hidden`,
  // and the query skips it.
  for (const [offset, isShown] of [
    [50, false],
    [51, true],
    [50, false],
  ] as const) {
    await scrollTo(offset);
    expect(screen.queryByText('Checking') !== null).toBe(isShown);
  }

  // The scroll position is still 50 from the end of the loop. With a measured height of 20, 50 >
  // 20 holds, so the title appears without another scroll.
  const layout = { nativeEvent: { layout: { height: 20 } } };
  await fireEvent(screen.getByTestId('heading'), 'layout', layout);
  expect(screen.getByText('Checking')).toBeOnTheScreen();
});

test('a changed title appears in the header immediately', async () => {
  const { rerender } = await render(<Screen title="Checking" isTitleVisible={() => true} />);
  await pass(1);
  await rerender(<Screen title="Household" isTitleVisible={() => true} />);
  expect(header()).toHaveTextContent('Household');
});

test('with `delayRerender`, the header shows its title after 100 ms', async () => {
  await render(<Screen title="Checking" delayRerender isTitleVisible={() => true} />);
  await pass(99);
  expect(header()).toBeEmptyElement();
  await pass(1);
  expect(header()).toHaveTextContent('Checking');

  // Without a title or `TitleComponent`, the hook sets an empty string instead of a function, and
  // `Screen` renders nothing for it.
  await render(<Screen title={null} isTitleVisible={() => true} />);
  await pass(100);
  expect(header()).toBeEmptyElement();
});
