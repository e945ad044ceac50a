import { readFileSync, readdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import { buildGallery, buildWeb, bundleAndroid } from './lib/bundles.mjs';
import { generate, install, root, run } from './lib/tools.mjs';

const started = Date.now();
const totals = { passed: 0, failed: 0 };

function report(name, { passed, failed, output = '' }, since) {
  totals.passed += passed;
  totals.failed += failed;
  const seconds = ((Date.now() - since) / 1000).toFixed(1);
  console.log(`${failed ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed (${seconds} s)`);
  if (failed) console.log(output.trimEnd().split('\n').slice(-200).join('\n'));
}

/** A check that holds or doesn't. */
async function check(name, command, ...args) {
  const since = Date.now();
  const { code, output } = await run(command, args);
  report(name, { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output }, since);
}

async function components() {
  const since = Date.now();
  const file = path.join(root, '.local/jest.json');
  rmSync(file, { force: true });
  const { code, output } = await run('jest', [
    '--json',
    `--outputFile=${file}`,
    '--silent',
    '--maxWorkers=6',
  ]);
  let result = { numPassedTests: 0, numFailedTests: 0, numRuntimeErrorTestSuites: 1 };
  try {
    result = JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // Jest ended before it could write: what it printed says why.
  }
  const failed = result.numFailedTests + result.numRuntimeErrorTestSuites;
  report(
    'unit and component tests',
    { passed: result.numPassedTests, failed: failed || (code === 0 ? 0 : 1), output },
    since,
  );
}

async function nodeTests(name, folder, concurrency) {
  const since = Date.now();
  const files = readdirSync(path.join(root, folder), { recursive: true })
    .filter((file) => file.endsWith('.test.ts') && !file.includes('node_modules'))
    .map((file) => path.join(folder, file));
  const { code, output } = await run('node', [
    '--test',
    '--test-reporter=spec',
    `--test-concurrency=${concurrency}`,
    ...files,
  ]);
  const count = (word) => Number(new RegExp(`^ℹ ${word} (\\d+)$`, 'm').exec(output)?.[1] ?? 0);
  const failed = count('fail') + count('cancelled') || (code === 0 ? 0 : 1);
  report(name, { passed: count('pass'), failed, output }, since);
}

async function bundles() {
  const since = Date.now();
  const { code, output } = await bundleAndroid();
  const bytecode = code === 0 && /\.hbc/.test(output);
  report('Android bundle', { passed: bytecode ? 1 : 0, failed: bytecode ? 0 : 1, output }, since);
  const web = Date.now();
  await buildWeb();
  report('browser bundle', { passed: 1, failed: 0 }, web);
  const gallery = Date.now();
  await buildGallery();
  report('gallery of the components', { passed: 1, failed: 0 }, gallery);
}

await install();
await generate();
await Promise.all([
  check('format', 'prettier', '--check', '--log-level=warn', '.'),
  check('lint', 'oxlint', '--quiet'),
  check('types of the app', 'tsc', '--noEmit', '-p', '.'),
  check('types of the service', 'tsc', '--noEmit', '-p', 'service'),
  check('types of the end-to-end tests', 'tsc', '--noEmit', '-p', 'e2e'),
  check('import rules', 'depcruise', 'app', '--output-type', 'err'),
]);
await Promise.all([components(), nodeTests('service tests', 'service', 2).then(bundles)]);
await nodeTests('end-to-end flows', 'e2e', 4);

const minutes = ((Date.now() - started) / 60_000).toFixed(1);
console.log(`\nAll of it took ${minutes} minutes.`);
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
