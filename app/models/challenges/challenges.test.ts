/*
 * Tests a challenge’s path from the raw record to what the app shows and saves. `read` builds a
 * record and sends it through `validateChallenge`, and the tables then check the change that is
 * due, the error, or the state and rows of the weekly reviews. Dates are relative to a fixed
 * clock, so the tables can speak of days left.
 */
import { DateTime } from 'luxon';
import type { Challenge, ValidatedChallenge } from './Challenge';
import { getDueChange } from './dueChange';
import { getReviewRows } from './reviews';
import { validateChallenge } from './validateChallenge';

// Months count from 0, so this is March 10 at 18:00 local time. An end date of tomorrow is then 6
// hours away and still counts as 1 day left.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 2, 10, 18) }));
afterEach(() => jest.useRealTimers());

const day = (days: number) => DateTime.local().plus({ days }).toISODate();
/**
 * `updatedAt` is yesterday unless `more` replaces it, so a login count read this way gains 1 for
 * today.
 */
const read = (type: string, data: object, left: number, more: Partial<Challenge> = {}) =>
  validateChallenge({
    id: 'c',
    type,
    status: 'active',
    dismissed: false,
    startDate: day(-9),
    endDate: day(left),
    updatedAt: day(-1),
    data,
    ...more,
  });

// On the last day, spending that equals the limit still completes the challenge, and 1 more fails
// it. A completed challenge has no `daysLeft`, so an end date 4 days ago does not turn it into a
// failed one.
test.each([
  ['financial_pulse', { logins: 1 }, 1, {}, { data: { logins: 2 } }],
  ['financial_pulse', { logins: 2 }, 1, {}, { status: 'completed', data: { logins: 3 } }],
  ['financial_pulse', { logins: 2 }, 1, { updatedAt: '2027-03-10T00:01' }, null],
  ['financial_pulse', { logins: 1 }, 1, { updatedAt: '2027-03-09T23:59' }, { data: { logins: 2 } }],
  ['financial_pulse', { logins: 2 }, 0, {}, { status: 'failed' }],
  ['financial_pulse', { logins: 3 }, -4, { status: 'completed' }, { data: { logins: 4 } }],
  ['weekly_snapshot', { reviews: 1 }, -1, {}, { status: 'failed' }],
  ['bad_habit_breaker', { spend: 101, spend_limit: 100 }, 1, {}, null],
  ['bad_habit_breaker', { spend: 100, spend_limit: 100 }, 0, {}, { status: 'completed' }],
  ['bad_habit_breaker', { spend: 101, spend_limit: 100 }, 0, {}, { status: 'failed' }],
])(
  'the update for a %s challenge with %j, %i days left and the fields %j is %j',
  (type, data, left, more, due) => {
    expect(getDueChange(read(type, data, left, more) as ValidatedChallenge)).toEqual(due);
  },
);

test.each([
  ['financial_pulse', { logins: '2' }, 'Invalid financial pulse challenge data'],
  [
    'bad_habit_breaker',
    { spend: 0, spend_limit: 0, transaction_category_id: null },
    'Invalid bad habit breaker challenge data',
  ],
  ['marathon', {}, 'Invalid challenge type'],
])('a %s challenge with %j is rejected with %j', (type, data, error) => {
  expect(read(type, data, 1)).toEqual({ error });
});

// With 13 days left, the second review opens in 13 - 6 = 7 days, on March 17. With 6 days left it
// is open by date, but stays closed until the first review is done.
test.each([
  [14, 0, 'waiting', ['Ready on March 11 (closed)']],
  [13, 0, 'ready', ['Ready for Review', 'Ready on March 17 (closed)']],
  [7, 1, 'reviewed', ['Reviewed', 'Ready on March 11 (closed)']],
  [6, 0, 'ready', ['Ready for Review', 'Ready for Review (closed)']],
  [6, 1, 'ready', ['Reviewed', 'Ready for Review']],
])(
  'with %i days left and %i reviews, the weekly snapshot is %s and lists %j',
  (daysLeft, reviews, reviewState, values) => {
    expect(read('weekly_snapshot', { reviews }, daysLeft)).toMatchObject({ daysLeft, reviewState });
    const rows = getReviewRows({ daysLeft, reviews, isCompleted: false });
    expect(rows.map(({ value, disabled }) => (disabled ? `${value} (closed)` : value))).toEqual(
      values,
    );
  },
);
