/*
 * Checks that merging overlapping pages keeps the first occurrence of each id and the order of the
 * pages.
 */
import { mergeNodes } from './mergePages';

const page = (...ids: string[]) => ({
  edges: ids.map((id) => ({ node: { id } })),
  pageInfo: { hasNextPage: true },
});

test('a row that is on two pages is listed only once, at its first position', () => {
  expect(mergeNodes([page('a', 'b'), page('b', 'c', 'a')]).map(({ id }) => id)).toEqual([
    'a',
    'b',
    'c',
  ]);
});
