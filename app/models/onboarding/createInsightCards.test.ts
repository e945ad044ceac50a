/*
 * Checks which insight cards appear for different counts, including when there are none.
 */
import { createInsightCards, NO_COUNTS } from './createInsightCards';

test.each([
  [{}, []],
  [{ active: 4, cancellable: 2 }, []],
  [
    { active: 4, cancellable: 2, negotiable: 1 },
    ['active_subscription 4', 'cancelable_subscriptions 2', 'negotiable_bills 1'],
  ],
  [
    { active: 4, cancellable: 2, bills: 3 },
    ['active_subscription 4', 'cancelable_subscriptions 2', 'total_bills 3'],
  ],
  [
    { all: 3, cancellable: 1, negotiable: 1, bills: 2 },
    ['active_subscription 0', 'total_subscription 3', 'negotiable_bills 1'],
  ],
  [{ all: 2, bills: 1 }, ['active_subscription 0', 'total_subscription 2', 'total_bills 1']],
])('a new user with the recurring charges %j sees the cards %j', (counts, expected) => {
  // Counts that a case does not list are 0. With `all` 3 but no active subscriptions, the cards
  // are active 0, all 3 and negotiable 1, because negotiable bills take precedence over total
  // bills.
  const cards = createInsightCards({ ...NO_COUNTS, ...counts });
  expect(cards.map(({ type, count }) => `${type} ${count}`)).toEqual(expected);
});
