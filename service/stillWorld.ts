import crypto, { createHash, type UUID } from 'node:crypto';
import { syncBuiltinESMExports } from 'node:module';
import { mock } from 'node:test';
import './testEvening.ts';

// Import this first: chance and the clock stand still, so that a question has one answer.

/** A month's last evening, when it is the next month in UTC. */
export const FIRST_DAY = '2027-01-31';
/** The day on which the clocks change. */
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
/** So that what one change uses up doesn't show in the next. */
export const countAnew = (from = 1000) => void (count = from);

const ROOM = 1000;
/** Ids stay below what an `Int` holds. */
const ROOMS = 2_000_000;
const taken = new Set<number>();
/** The ids that follow go by the name of the call that makes them, whatever was called before it. */
export function leaveRoom(call: string): void {
  let room = createHash('sha256').update(call).digest().readUInt32BE() % ROOMS;
  while (taken.has(room)) room = (room + 1) % ROOMS;
  taken.add(room);
  countAnew((room + 2) * ROOM);
}
