/*
 * Checks withdrawal amounts at the edges of the balance, minimum and maximum.
 */
import { validateWithdrawal } from './validateWithdrawal';

// With 300 cents left, the minimum of 500 drops to 300, so withdrawing everything passes and 299
// fails.
test.each([
  [300, 300, null],
  [299, 300, 'Must be at least $3.00'],
  [0, 0, 'Must be at least $0'],
  [499, 9000, 'Must be at least $5.00'],
  [9001, 9000, 'This number cannot exceed your available balance of $90.00'],
  [500_000, 500_000, null],
  [500_001, 500_000, 'You can withdraw a maximum of $5,000.00 per day.'],
])(
  'for a withdrawal of %d cents from a balance of %d cents, the error message is %p',
  (cents, balance, message) => {
    expect(validateWithdrawal(cents, { balance, minimum: 500, maximum: 500_000 })).toBe(message);
  },
);
