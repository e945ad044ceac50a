// Everything that must hold: npm test. With words, only what has one of them in its path; with
// --quick, only what needs no build and no browser.
import { randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readFileSync,
  readdirSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import {
  buildDraft,
  buildGallery,
  buildWeb,
  bundleAndroid,
  sizeOfFirstDownload,
} from './lib/bundles.mjs';
import { generate, install, root, run } from './lib/tools.mjs';

const isQuick = process.argv.includes('--quick');
const words = process.argv
  .slice(2)
  .filter((word) => word !== '--quick')
  .map((word) => word.toLowerCase());
const isWhole = words.length === 0;
const cores = isWhole ? availableParallelism() : 4;
const share = (part) => Math.max(1, Math.round(cores * part));

const started = Date.now();
const totals = { passed: 0, failed: 0 };
/** Seconds by name. */
const durations = {};

const filesIn = (folder) =>
  readdirSync(path.join(root, folder), { recursive: true })
    .map((file) => `${folder}/${file.replaceAll(path.sep, '/')}`)
    .filter((file) => /\.(tsx?|m?js|graphql|md)$/.test(file) && !file.includes('.generated.'))
    .filter((file) => isWhole || words.some((word) => file.toLowerCase().includes(word)));

const testsIn = (folder) => filesIn(folder).filter((file) => /\.test\.tsx?$/.test(file));

function report(name, { passed, failed, output = '' }, since) {
  totals.passed += passed;
  totals.failed += failed;
  const seconds = (Date.now() - since) / 1000;
  durations[name] = seconds;
  console.log(
    `${failed ? '✗' : '✓'} ${name}: ${passed} passed, ${failed} failed (${seconds.toFixed(1)} s)`,
  );
  if (failed) console.log(output.trimEnd().split('\n').slice(-400).join('\n'));
  else for (const [line] of output.matchAll(/^.*is tried on a fresh start.*$/gm)) console.log(line);
}

/** A check that holds or doesn't. */
async function check(name, command, ...args) {
  const since = Date.now();
  const { code, output } = await run(command, args);
  report(name, { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output }, since);
}

function checks() {
  const [app, service, e2e] = ['app', 'service', 'e2e'].map(filesIn);
  const files = isWhole ? ['.'] : [...app, ...service, ...e2e, ...filesIn('schema')];
  const code = isWhole ? ['.'] : files.filter((file) => /\.tsx?$/.test(file));
  const modules = isWhole ? ['app'] : code.filter((file) => file.startsWith('app/'));
  const types = (name, project) => check(`types of ${name}`, 'tsc', '--noEmit', '-p', project);
  return Promise.all([
    files.length > 0 && check('format', 'prettier', '--check', '--log-level=warn', ...files),
    code.length > 0 && check('lint', 'oxlint', '--quiet', ...code),
    app.length > 0 && types('the app and the tour', '.'),
    service.length > 0 && types('the service', 'service'),
    e2e.length > 0 && types('the end-to-end tests', 'e2e'),
    modules.length > 0 && check('import rules', 'depcruise', ...modules, '--output-type', 'err'),
  ]);
}

async function runJest(args, env) {
  const file = path.join(root, `.local/jest-${randomUUID()}.json`);
  const options = ['--json', `--outputFile=${file}`, '--silent', ...args];
  const { code, output } = await run('jest', options, { env });
  let result = { numPassedTests: 0, numFailedTests: 0, numRuntimeErrorTestSuites: 1 };
  try {
    result = JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // Jest ended before it could write: what it printed says why.
  }
  rmSync(file, { force: true });
  const failed = result.numFailedTests + result.numRuntimeErrorTestSuites;
  return {
    passed: result.numPassedTests,
    failed: failed || (code === 0 ? 0 : 1),
    output: output.replace(/^PASS .*\n/gm, ''),
  };
}

async function components() {
  const [files, since] = [testsIn('app'), Date.now()];
  if (files.length === 0) return;
  const result = await runJest([
    `--maxWorkers=${share(isWhole ? 0.75 : 0.5)}`,
    '--runTestsByPath',
    ...files,
  ]);
  report('unit and component tests', result, since);
}

async function runNodeTests(files, env) {
  const args = ['--test', '--test-reporter=spec', `--test-concurrency=${share(0.3)}`, ...files];
  const { code, output } = await run('node', args, { env });
  const count = (word) => Number(new RegExp(`^ℹ ${word} (\\d+)$`, 'm').exec(output)?.[1] ?? 0);
  const failures = output.slice(Math.max(0, output.indexOf('✖ failing tests')));
  return {
    passed: count('pass'),
    failed: count('fail') + count('cancelled') || (code === 0 ? 0 : 1),
    output: failures.replace(/^\s+at .*(node:|node_modules).*\n/gm, ''),
  };
}

async function serviceTests() {
  const [files, since] = [testsIn('service'), Date.now()];
  if (files.length > 0) report('service tests', await runNodeTests(files), since);
}

async function androidBundle() {
  const since = Date.now();
  const { code, output } = await bundleAndroid();
  const bytecode = code === 0 && /\.hbc/.test(output);
  report('Android bundle', { passed: bytecode ? 1 : 0, failed: bytecode ? 0 : 1, output }, since);
}

/** A build that fails ends the run by itself. */
async function built(name, build) {
  const since = Date.now();
  await build();
  report(name, { passed: 1, failed: 0 }, since);
}

/** What lands in it without being needed there, such as a feature's code, delays every start. */
const FIRST_DOWNLOAD_KB = 900;

async function browserApp() {
  const since = Date.now();
  await built('browser bundle', buildWeb);
  const kb = Math.round(sizeOfFirstDownload() / 1000);
  const isSmall = kb <= FIRST_DOWNLOAD_KB;
  const output = 'docs/measure-speed.md tells how to find what has grown.';
  const name = `first download, ${kb} KB of at most ${FIRST_DOWNLOAD_KB}`;
  report(name, { passed: isSmall ? 1 : 0, failed: isSmall ? 0 : 1, output }, since);
}

const TOUR = 'e2e/tour/tour.test.ts';
const ANDROID_TOUR = 'e2e/android/tour.test.tsx';
const isOnAndroid = (file) => file.startsWith('e2e/android/');
const TOUR_COVERAGE = 'e2e/tour/coverage.test.ts';

/** How long the jobs of the last whole run took. */
const DURATIONS = path.join(root, '.local/durations.json');
const lastDurations = existsSync(DURATIONS) ? JSON.parse(readFileSync(DURATIONS, 'utf8')) : {};

/** Short files that go to every screen, some of them after each change. */
const LONGEST = /one-truth|android\/links/;

/** Before a job was measured, a long file is the best sign of a long job. */
const expectedSeconds = ({ name, source }) =>
  lastDurations[name] ??
  (LONGEST.test(name) ? 1000 : source ? statSync(path.join(root, source)).size / 100 : 0);

/** The longest first, so that none is left over at the end. What comes `later` joins the queue. */
async function sideBySide(jobs, lanes, work, later) {
  const queue = [];
  const add = (more) => {
    queue.push(...more);
    queue.sort((one, other) => expectedSeconds(other) - expectedSeconds(one));
  };
  add(jobs);
  let isWaiting = !!later;
  const arrival = later?.then((more) => {
    isWaiting = false;
    add(more);
  });
  const lane = async () => {
    while (queue.length > 0 || isWaiting) {
      if (queue.length > 0) await work(queue.shift());
      else await arrival;
    }
  };
  await Promise.all(Array.from({ length: lanes }, lane));
}

/** A flow or a tour computes for little more than half of its time, and waits for the rest. */
const LANES = isWhole ? share(1.25) : 2;

/** Flows and tours. Those under Android's test renderer need no browser build, and begin before it. */
async function walks(browserBundle) {
  const flows = testsIn('e2e').filter(
    (file) => ![TOUR, TOUR_COVERAGE, ANDROID_TOUR].includes(file),
  );
  const tables = filesIn('e2e/tour/tables').map((source) => ({
    source,
    table: path.parse(source).name,
  }));
  if (flows.length + tables.length === 0) return;
  const ofFile = (file) => ({ name: file, file, source: file });
  const onAndroid = [
    ...flows.filter(isOnAndroid).map(ofFile),
    ...tables.map(({ source, table }) => ({
      name: `tour of ${table} on Android`,
      file: ANDROID_TOUR,
      source,
      env: { TOUR_TABLE: table },
    })),
  ];
  const inBrowser = async () => {
    if (flows.includes('e2e/gallery.test.ts')) await buildGallery();
    const env = isWhole ? await browserBundle : { WEB_ROOT: await buildDraft() };
    return [
      ...(tables.length > 0
        ? [{ name: 'an entry for every route and variant', file: TOUR_COVERAGE }]
        : []),
      ...flows.filter((file) => !isOnAndroid(file)).map((file) => ({ ...ofFile(file), env })),
      ...tables.map(({ source, table }) => ({
        name: `tour of ${table}`,
        file: TOUR,
        source,
        env: { ...env, TOUR_WORDS: table },
      })),
    ];
  };
  const walk = ({ file, env }) =>
    isOnAndroid(file)
      ? runJest(['--forceExit', '--runTestsByPath', file], env)
      : runNodeTests([file], env);

  // A browser that waits for a busy machine looks like a fault. In the whole run, what fails is
  // shown, and counts if it fails again once the machine is quiet.
  const again = [];
  const tryOnce = async (job) => {
    const since = Date.now();
    const result = await walk(job);
    if (!result.failed || !isWhole) return report(job.name, result, since);
    console.log(`? ${job.name} failed, and is tried once more at the end\n${result.output}`);
    again.push(job);
  };
  await sideBySide(onAndroid, LANES, tryOnce, inBrowser());
  await sideBySide(again, share(0.25), async (job) => {
    const since = Date.now();
    report(`${job.name}, second try`, await walk(job), since);
  });
}

await install();
await generate();
// Shrinking a bundle keeps one core busy for minutes, so the others go on meanwhile.
const isComplete = isWhole && !isQuick;
const browserBundle = isComplete && browserApp();
await checks();
await Promise.all([
  components(),
  serviceTests().then(() => isComplete && built('gallery of the components', buildGallery)),
]);
if (!isQuick) await Promise.all([walks(browserBundle), isComplete && androidBundle()]);

if (totals.passed + totals.failed === 0) {
  console.log(`No file has "${words.join('" or "')}" in its path.`);
  process.exit(1);
}
if (isComplete) {
  mkdirSync(path.dirname(DURATIONS), { recursive: true });
  writeFileSync(DURATIONS, JSON.stringify(durations, null, 2));
  const slowest = Object.entries(durations).toSorted(([, one], [, other]) => other - one);
  console.log('\nThe slowest:');
  for (const [name, seconds] of slowest.slice(0, 10)) {
    console.log(`${seconds.toFixed(0).padStart(5)} s  ${name}`);
  }
}
const minutes = ((Date.now() - started) / 60_000).toFixed(1);
console.log(`\nAll of it took ${minutes} minutes.`);
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
