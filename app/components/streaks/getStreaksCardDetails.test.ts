/*
 * Checks the week, text and button of the streak card at fixed times, with the clock replaced
 * through luxon's settings.
 */
import { Settings } from 'luxon';
import { getStreaksCardDetails } from './getStreaksCardDetails';

// Restores the real clock, which is global to luxon.
afterEach(() => {
  Settings.now = () => Date.now();
});

// The first two rows lie two minutes apart, around the midnight from Sunday to Monday. That moves
// the week shown and changes the text, from even week 10 to odd week 11.
test.each([
  ['2025-03-09T23:59', {}, 'Feb 24–Mar 2', /^See how your money moved/, 'Review'],
  ['2025-03-10T00:01', {}, 'Mar 3–9', /a 4 week streak!$/, 'Review'],
  [
    '2025-03-16T23:59',
    { hasCompletedStreakThisWeek: true },
    'Mar 3–9',
    /be ready Mar 17\.$/,
    'Review',
  ],
  [
    '2025-03-16T23:59',
    { hasCompletedStreakThisWeek: true, hasTransactions: false },
    'Mar 3–9',
    /enough data/,
    'See linked accounts',
  ],
])(
  'at %s, the streak card of a user with %j shows the week %s and a text like %s',
  (now, standing, week, text, buttonLabel) => {
    Settings.now = () => new Date(now).getTime();
    const details = getStreaksCardDetails({
      hasTransactions: true,
      currentStreakCount: 3,
      hasCompletedStreakThisWeek: false,
      ...standing,
    });
    expect(details).toMatchObject({
      buttonLabel,
      weekRange: week,
      description: expect.stringMatching(text),
    });
  },
);
