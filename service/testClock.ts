/**
 * All tests live in New York on an evening when it is tomorrow in UTC, so that a day taken from the
 * wrong clock shows. `TEST_DAY=2026-01-31` moves them to the evening of that day.
 */
const ZONE = 'America/New_York';

/** Runs in pages as well, so it uses nothing from outside. Timers keep their pace. */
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

/** From the machine's clock to that of the tests, in ms. Processes that a test starts share it. */
export const clockOffset = Number((process.env['TEST_CLOCK_OFFSET'] ??= String(offsetToEvening())));
