import { mergeNodes } from './mergePages';

const page = (...ids: string[]) => ({
  edges: ids.map((id) => ({ node: { id } })),
  pageInfo: { hasNextPage: true },
});

test('a row that two pages bring is listed once, where it came first', () => {
  expect(mergeNodes([page('a', 'b'), page('b', 'c', 'a')]).map(({ id }) => id)).toEqual([
    'a',
    'b',
    'c',
  ]);
});
