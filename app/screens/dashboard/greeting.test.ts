/*
 * Pins down the limits at which the dashboard's greeting changes: the hours of the day, the length
 * of the name and the width of the screen.
 */
import { DateTime } from 'luxon';
import { getDateLine, getGreetingSteps, getPeriodOfDay, hasRoomForGreeting } from './greeting';

// Each limit is tested from both sides: 12:00 and 17:00 already belong to the next part of the
// day. The times have no offset, so luxon reads them as local time and `hour` is the hour written
// here.
test.each([
  ['11:59', 'Morning'],
  ['12:00', 'Afternoon'],
  ['16:59', 'Afternoon'],
  ['17:00', 'Evening'],
])('the part of the day at %s is "%s"', (time, period) => {
  expect(getPeriodOfDay(DateTime.fromISO(`2026-01-05T${time}`))).toBe(period);
});

test.each([
  ['x'.repeat(15), 'Good Evening, xxxxxxxxxxxxxxx'],
  ['x'.repeat(16), 'Hello xxxxxxxxxxxxxxxx'],
])(
  'a first name with more than 15 letters gets a shorter greeting (case %#)',
  (firstName, greeting) => {
    const steps = getGreetingSteps({
      firstName,
      period: 'Evening',
      isNewUser: true,
      dateLine: 'd',
    });
    expect(steps).toEqual([greeting, 'Welcome', 'd']);
  },
);

test('on narrow screens, the dashboard’s header leaves out the weekday and greetings with long names', () => {
  const day = DateTime.fromISO('2026-01-05');
  expect(hasRoomForGreeting('x'.repeat(13), 'medium')).toBe(true);
  expect(hasRoomForGreeting('x'.repeat(14), 'medium')).toBe(false);
  // On a large screen, the length of the name does not matter.
  expect(hasRoomForGreeting('x'.repeat(40), 'large')).toBe(true);
  expect(getDateLine(day, 'large', 'production')).toBe('Mon, Jan 5');
  expect(getDateLine(day, 'small', 'staging')).toBe('Demo - Jan 5');
});
