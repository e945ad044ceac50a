/*
 * Tests which slide the carousel moves to after a change, first in the pure function and then
 * through the hook that remembers the previous list.
 */
import { renderHook } from '@testing-library/react-native';
import { getSlideAfterChange } from './getSlideAfterChange';
import { useWatchlistCarouselScroll } from './useWatchlistCarouselScroll';

// Each letter is a card id. In the first row, `e` is the only new card and has index 4, so
// `floor(4 / 4)` gives slide 1.
test.each([
  ['abcd', 'abcde', 1],
  ['abcd', 'abcdef', 0],
  ['abcde', 'abcdf', 0],
  ['abcde', 'abced', 0],
  ['abcdef', 'abcde', null],
  ['abcde', 'abcde', null],
])(
  'the watchlist carousel moves only if cards are added or reordered (%s becomes %s)',
  (before, now, slide) => {
    expect(getSlideAfterChange(before.split(''), now.split(''))).toBe(slide);
  },
);

test('the carousel moves to a new card once, and not at every refresh', async () => {
  const scrollTo = jest.fn();
  const carouselRef = { current: { scrollTo } };
  const { rerender } = await renderHook(
    (ids: string) =>
      useWatchlistCarouselScroll({
        watchListItems: ids.split('').map((id) => ({ id })) as never,
        showCarousel: true,
        carouselRef,
      }),
    { initialProps: 'abcde' },
  );
  // The first pass adds `f`. The other two bring new arrays with equal ids, which must not scroll
  // again.
  for (const ids of ['abcdef', 'abcdef', 'abcdef']) await rerender(ids);
  expect(scrollTo.mock.calls).toEqual([[1]]);
});
