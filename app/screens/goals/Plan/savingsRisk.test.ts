/*
 * Checks the risk levels and the conversions of the savings rate at their limits.
 */
import {
  calculatePercent,
  getMonthlyAmount,
  getRisk,
  getHigherRiskPercent,
  getLowerRiskPercent,
} from './savingsRisk';

// 5 and 15 still belong to the lower level, but their neighbours in both directions exclude the
// bound itself. Above the last bound, 60 is its own higher neighbour.
test.each([
  [5, 'goodStart', 15, 0],
  [6, 'comfortable', 15, 5],
  [15, 'comfortable', 45, 5],
  [16, 'unaffordable', 45, 15],
  [60, 'unaffordable', 60, 45],
])('saving %i%% of the income is rated "%s"', (percent, risk, higher, lower) => {
  expect([getRisk(percent), getHigherRiskPercent(percent), getLowerRiskPercent(percent)]).toEqual([
    risk,
    higher,
    lower,
  ]);
});

test('the savings rate is converted from percent to whole dollars per month, and back', () => {
  // 10% is 51_234.5 cents, which rounds to $512.
  expect(getMonthlyAmount(512_345, 10)).toBe(51_200);
  // A rate of 0 counts as 0.5%, or 5 cents here, so the minimum of $1 applies.
  expect(getMonthlyAmount(1000, 0)).toBe(100);
  expect(calculatePercent(51_200, 500_000, 3)).toBe(10);
  expect(calculatePercent(null, 500_000, 3)).toBe(3);
  expect(calculatePercent(51_200, 0, 3)).toBe(100);
});
