import { getSlideAfterChange } from './getSlideAfterChange';

test.each([
  ['abcd', 'abcde', 1],
  ['abcd', 'abcdef', 0],
  ['abcde', 'abcdf', 0],
  ['abcde', 'abced', 0],
  ['abcdef', 'abcde', null],
  ['abcde', 'abcde', null],
])('from %s to %s the carousel goes to slide %s', (before, now, slide) => {
  expect(getSlideAfterChange(before.split(''), now.split(''))).toBe(slide);
});
