// `npm run bench` measures the app's speed on this machine. docs/measure-speed.md explains the
// options and the results.
import { buildFloor } from './bench/buildFloor.mjs';
import { buildWeb } from './lib/bundles.mjs';
import { generate, install, run } from './lib/tools.mjs';

const args = process.argv.slice(2);
const rows = args.filter((arg, index) => !arg.startsWith('--') && args[index - 1] !== '--runs');
const isWhole = rows.length === 0;

async function measure(...command) {
  const { code } = await run(command, { show: true });
  if (code !== 0) process.exitCode = code;
}

await install();
await generate();
if (isWhole || rows.some((row) => row !== 'cache')) {
  await buildWeb();
  await buildFloor();
  await measure('e2e/bench/main.ts', ...args.filter((arg) => arg !== 'cache'));
}
if (isWhole || rows.includes('cache')) await measure('--expose-gc', 'scripts/bench/cache.mjs');
