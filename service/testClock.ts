/**
 * All tests run in New York in the evening, when it is already the next day in UTC. So a test fails
 * if the code takes the user's day from UTC.
 */
const ZONE = 'America/New_York';

/**
 * The day on which tests run, whatever today's date is, unless they set their own.
 * `TEST_DAY=2026-01-31` chooses another day.
 */
const DAY = '2026-12-31';

/**
 * Moves the clock by `offset` ms, but does not affect timers. Tests also run this function inside
 * browser pages, so it must not use anything outside it.
 */
export function shiftDate(offset: number): void {
  const world = globalThis as typeof globalThis & { clockOffset: number };
  const isShifted = Object.hasOwn(world, 'clockOffset');
  world.clockOffset = offset;
  // Does not add the offset twice if the process has loaded a second copy of this file.
  if (isShifted) return;
  const realNow = Date.now;
  const now = () => realNow() + world.clockOffset;
  Date.now = now;
  world.Date = new Proxy(Date, {
    construct: (target, args, made) =>
      Reflect.construct(target, args.length > 0 ? args : [now()], made),
  });
}

export function offsetToEvening(day = process.env['TEST_DAY'] || DAY): number {
  return new Date(`${day}T21:00`).getTime() - Date.now();
}

process.env['TZ'] = ZONE;

/**
 * The difference between the tests' clock and the machine's, in ms. Processes that a test starts
 * use the same value.
 */
export const clockOffset = Number((process.env['TEST_CLOCK_OFFSET'] ??= String(offsetToEvening())));
