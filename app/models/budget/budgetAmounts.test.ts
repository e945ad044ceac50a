/*
 * Checks how typed text becomes cents, including misplaced commas, incomplete decimals, a minus
 * sign and unreadable text, which counts as 0.
 */
import { parseBudgetAmount } from './budgetAmounts';

test.each([
  ['$1,234', 123_400],
  ['$1,2345', 1_234_500],
  ['$12.', 1200],
  ['$12.5', 1250],
  ['$12.50', 1250],
  ['.5', 50],
  ['-$12.5', -1250],
  ['$', 0],
  ['12 dollars', 0],
])('typed as %s', (text, cents) => {
  expect(parseBudgetAmount(text)).toBe(cents);
});
