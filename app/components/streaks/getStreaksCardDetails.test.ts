import { Settings } from 'luxon';
import { getStreaksCardDetails } from './getStreaksCardDetails';

afterEach(() => {
  Settings.now = () => Date.now();
});

test.each([
  ['2025-03-09T23:59', {}, 'Feb 24–Mar 2', /^See how your money moved/],
  ['2025-03-10T00:01', {}, 'Mar 3–9', /a 4 week streak!$/],
  ['2025-03-16T23:59', { hasCompletedStreakThisWeek: true }, 'Mar 3–9', /be ready Mar 17\.$/],
  [
    '2025-03-16T23:59',
    { hasCompletedStreakThisWeek: true, hasTransactions: false },
    'Mar 3–9',
    /enough data/,
  ],
])('on %s with %j the card offers %s: %s', (now, standing, week, text) => {
  Settings.now = () => new Date(now).getTime();
  const details = getStreaksCardDetails({
    hasTransactions: true,
    currentStreakCount: 3,
    hasCompletedStreakThisWeek: false,
    ...standing,
  });
  expect(details).toMatchObject({ weekRange: week, description: expect.stringMatching(text) });
});
