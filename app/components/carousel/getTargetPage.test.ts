import { getTargetPage } from './getTargetPage';

test.each([
  ['a slow drag most of the way', 2.65, 0, 3],
  ['a nudge', 2.1, 0, 2],
  ['a flick', 1.9, -2, 1],
  ['a hard fling', 2.4, 20, 3],
  ['a change of mind', 2.6, -5, 2],
])('%s', (_, position, speed, target) => {
  expect(getTargetPage(2, position, speed)).toBe(target);
});
