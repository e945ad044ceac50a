// Prints the measurements that are named on the command line, or all of them. A missed target is
// reported but is no failure, because times depend on the machine.
import { parseArgs } from 'node:util';
import { startHousehold } from '../support/startHousehold.ts';
import type { Storage } from './coldStart.ts';
import { ROWS, type Bench, type Line } from './rows.ts';
import { serveFloor } from './serveFloor.ts';
import { settleIn } from './settleIn.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { runs: { type: 'string', default: '5' } },
});
/**
 * Text such as `abc` becomes NaN and fails the integer check below, as does `2.5`; `0` fails the
 * lower bound.
 */
const runs = Number(values.runs);
const names = positionals.length > 0 ? positionals : Object.keys(ROWS);
if (!Number.isInteger(runs) || runs < 1 || names.some((name) => !Object.hasOwn(ROWS, name))) {
  console.error(`npm run bench -- [${Object.keys(ROWS).join('] [')}] [cache] [--runs 5]`);
  process.exit(1);
}

/**
 * The default limits are met by any ratio, so a line needs to give only one. The unrounded figure
 * is compared: 1.804 with `atMost` 1.8 prints as 1.8 and is still a MISS.
 */
function print({ what, figure, detail, atMost = Infinity, atLeast = 0 }: Line): void {
  const verdict = figure >= atLeast && figure <= atMost ? 'met ' : 'MISS';
  const aim = atLeast > 0 ? `at least ${atLeast}` : `at most ${atMost}`;
  console.log(`${verdict} ${what}: ${Number(figure.toFixed(2))} (${aim}; ${detail})`);
}

const household = await startHousehold();
const floor = await serveFloor();
const phones = new Map<string, Promise<Storage>>();
const bench: Bench = {
  runs,
  appUrl: household.url,
  floorUrl: floor.url,
  // Keeps the promise and not its result, so that each user signs in once even if a second request
  // comes before the first is done.
  storageOf(user) {
    if (!phones.has(user)) phones.set(user, settleIn(household, user));
    return phones.get(user)!;
  },
};

for (const name of names) {
  try {
    // Prints each line as soon as it is measured, so lines before an error are not lost.
    for await (const line of ROWS[name]!(bench)) print(line);
  } catch (error) {
    console.error(`The row "${name}" could not be measured.`, error);
    // Sets the code without exiting, so that the remaining rows run and both servers are closed.
    process.exitCode = 1;
  }
}

floor.close();
await household.close();
