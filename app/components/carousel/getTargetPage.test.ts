/*
 * Checks the page choice for drags from page 2: position 1.9 at -2 pages per second would reach
 * 1.3, so page 1 is next.
 */
import { getTargetPage } from './getTargetPage';

test.each([
  ['a slow drag across most of a page turns it', 2.65, 0, 3],
  ['a short drag returns to the same page', 2.1, 0, 2],
  ['a short but fast drag turns the page', 1.9, -2, 1],
  ['a very fast drag turns only one page', 2.4, 20, 3],
  ['a drag that reverses its direction returns to the same page', 2.6, -5, 2],
])('page after a drag: %s', (_, position, speed, target) => {
  expect(getTargetPage(2, position, speed)).toBe(target);
});
