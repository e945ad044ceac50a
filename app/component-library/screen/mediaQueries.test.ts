import { getMediaQueries, type MediaQueries } from './mediaQueries';

test.each<[number, number, Partial<MediaQueries>]>([
  [
    320,
    568,
    { mediaWidth: 'small', mediaHeight: 'small', isSmallScreen: true, isSmallWideAndroid: true },
  ],
  [375, 667, { mediaWidth: 'medium', mediaHeight: 'medium', isSmallWideAndroid: true }],
  [360, 800, { mediaHeight: 'large', isSmallScreen: false, isSmallWideAndroid: false }],
  [360, 880, { isTallNarrowAndroid: true }],
  [800, 360, { mediaWidth: 'large', isLandscape: true, orientation: 'landscape' }],
])('a window of %d × %d px has the size classes %j', (width, height, expected) => {
  expect(getMediaQueries({ width, height })).toMatchObject(expected);
});

test('`getMediaQueries` returns the same object until the width or height changes', () => {
  const window = { width: 360, height: 800 };
  const queries = getMediaQueries(window);
  expect(getMediaQueries({ ...window })).toBe(queries);
  expect(getMediaQueries(window, { height: 700 })).not.toBe(queries);
});
