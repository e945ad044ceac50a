import crypto, { createHash, type UUID } from 'node:crypto';
import { syncBuiltinESMExports } from 'node:module';
import { mock } from 'node:test';
import './testEvening.ts';

// Import this file first. It fixes the clock, new ids and random numbers, so that the same request
// always gets the same response.

/**
 * The fixed clock begins on the evening of this day. In UTC, it is already February, so the tests
 * notice dates in the wrong time zone.
 */
export const FIRST_DAY = '2027-01-31';
/** Some tests also run on this later day, because daylight saving time begins on it. */
export const LATER = '2027-03-14';

let count = 0;
crypto.randomUUID = () => String((count += 1)) as UUID;
crypto.randomBytes = ((size: number) => Buffer.alloc(size, String((count += 1)))) as never;
crypto.randomInt = ((min: number, max?: number) => {
  count += 1;
  return max === undefined ? count % min : min + (count % (max - min));
}) as never;
syncBuiltinESMExports();

const eveningOf = (day: string) => new Date(`${day}T21:00`).getTime();

mock.timers.enable({ apis: ['Date'], now: eveningOf(FIRST_DAY) });

export const setDay = (day: string) => mock.timers.setTime(eveningOf(day));
/**
 * Resets the counter for new ids. Otherwise, the ids that a mutation creates would depend on
 * earlier mutations.
 */
export const restartIds = (from = 1000) => void (count = from);

const ROOM = 1000;
/** The number of id ranges. It keeps ids below 2³¹, the limit of GraphQL's `Int`. */
const ROOMS = 2_000_000;
const taken = new Set<number>();
/**
 * Starts a range of ids that depends only on the name of the next call. So a call always creates
 * the same ids, whatever was called before.
 */
export function startIdRange(call: string): void {
  let room = createHash('sha256').update(call).digest().readUInt32BE() % ROOMS;
  while (taken.has(room)) room = (room + 1) % ROOMS;
  taken.add(room);
  restartIds((room + 2) * ROOM);
}
