/**
 * All tests run in New York in the evening, when it is already the next day in UTC. So a test fails
 * if the code takes the user's day from UTC. `TEST_DAY=2026-01-31` sets the date of the tests.
 */
const ZONE = 'America/New_York';

/**
 * Moves the clock by `offset` ms, but does not affect timers. Tests also run this function inside
 * browser pages, so it must not use anything outside it.
 */
export function shiftDate(offset: number): void {
  const world = globalThis as typeof globalThis & { clockOffset: number };
  const realNow = Date.now;
  const now = () => realNow() + world.clockOffset;
  world.clockOffset = offset;
  Date.now = now;
  world.Date = new Proxy(Date, {
    construct: (target, args, made) =>
      Reflect.construct(target, args.length > 0 ? args : [now()], made),
  });
}

export function offsetToEvening(day = process.env['TEST_DAY']): number {
  return (day ? new Date(`${day}T12:00`) : new Date()).setHours(21, 0, 0, 0) - Date.now();
}

process.env['TZ'] = ZONE;

/**
 * The difference between the tests' clock and the machine's, in ms. Processes that a test starts
 * use the same value.
 */
export const clockOffset = Number((process.env['TEST_CLOCK_OFFSET'] ??= String(offsetToEvening())));
