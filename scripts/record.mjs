// `npm run record` updates the screen snapshots, with which the Android tests compare the app.
// `npm run record budget` updates only the screens in `e2e/tour/tables/budget.ts`.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { fail, JEST, generate, install, root, run } from './lib/tools.mjs';

const all = readdirSync(path.join(root, 'e2e/tour/tables')).map((file) => path.parse(file).name);
const words = process.argv.slice(2);
const stranger = words.find((word) => !all.includes(word));
if (stranger) fail(`The tour has no table named "${stranger}". It has: ${all.join(', ')}.`);

await install();
await generate();
const waiting = words.length > 0 ? words : all;
let hasFailed = false;

async function writeNext() {
  for (let table = waiting.shift(); table; table = waiting.shift()) {
    const snapshot = path.join(root, `e2e/android/record/${table}.txt`);
    const previous = existsSync(snapshot) && readFileSync(snapshot);
    const { code, output } = await run(
      [JEST, '--forceExit', '--silent', '--runTestsByPath', 'e2e/android/tour.test.tsx'],
      { env: { TOUR_WORDS: table, RECORD: 'new' } },
    );
    // Restores the snapshot, because the new one lacks the screens whose tests have failed.
    if (code !== 0 && previous) writeFileSync(snapshot, previous);
    console.log(code === 0 ? `✓ ${table}` : `✗ ${table}\n${output}`);
    hasFailed ||= code !== 0;
  }
}

await Promise.all(Array.from({ length: availableParallelism() }, writeNext));
process.exit(hasFailed ? 1 : 0);
