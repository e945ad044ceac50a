// Runs all checks and tests: `npm test`.
// `npm test -- budget` runs only those for files with `budget` in their path.
// `--quick` leaves out everything that needs a build or a browser.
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
  FEW_WORKERS,
  buildDraft,
  buildGallery,
  buildWeb,
  bundleAndroid,
  sizeOfFirstDownload,
} from './lib/bundles.mjs';
import { generate, install, JEST, root, run } from './lib/tools.mjs';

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
/** The duration of each job in seconds, by the job's name. */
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

const sizeOf = (file) => statSync(path.join(root, file)).size;

/**
 * Divides files into groups of similar size, so that jobs that run in parallel end at about the
 * same time.
 */
function shareOut(files, count, measure = sizeOf) {
  const shares = Array.from({ length: Math.min(count, files.length) }, () => ({
    size: 0,
    files: [],
  }));
  for (const file of files.toSorted((one, other) => measure(other) - measure(one))) {
    const smallest = shares.reduce((one, other) => (other.size < one.size ? other : one));
    smallest.size += measure(file);
    smallest.files.push(file);
  }
  return shares;
}

/** Returns a job that runs a tool and counts as one test. */
const check = (name, tool, ...args) => ({
  name,
  async work() {
    const { code, output } = await run([`node_modules/${tool}`, ...args], { givesWay: true });
    return { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output };
  },
});

function checks() {
  const [app, service, e2e] = ['app', 'service', 'e2e'].map(filesIn);
  const found = [...app, ...service, ...e2e, ...filesIn('schema')];
  // Checks all files if the list of selected ones is too long for a command line on Windows.
  const isAll = isWhole || found.join().length > 30_000;
  const files = isAll ? ['.'] : found;
  const code = isAll ? ['.'] : files.filter((file) => /\.tsx?$/.test(file));
  const modules = isAll ? ['app'] : code.filter((file) => file.startsWith('app/'));
  const types = (name, project) =>
    check(`types of ${name}`, 'typescript/bin/tsc', '--noEmit', '-p', project);
  return [
    code.length > 0 && check('lint', 'oxlint/bin/oxlint', '--quiet', ...code),
    app.length > 0 && types('the app and the tour', '.'),
    service.length > 0 && types('the service', 'service'),
    e2e.length > 0 && types('the end-to-end tests', 'e2e'),
    files.length > 0 &&
      check('format', 'prettier/bin/prettier.cjs', '--check', '--log-level=warn', ...files),
    modules.length > 0 &&
      check(
        'import rules',
        'dependency-cruiser/bin/dependency-cruiser.mjs',
        ...modules,
        '--output-type',
        'err',
      ),
  ].filter(Boolean);
}

/**
 * Rendering creates many short-lived objects. With more memory for them, Node collects garbage less
 * often.
 */
const ROOM = ['--max-semi-space-size=64'];

/**
 * Options for the Android tests. These tests are so short that Node's best optimization would take
 * longer than it saves. Helper threads for garbage collection would take the cores from other
 * tests.
 */
const SHORT_RUN_OPTIONS = [...ROOM, '--max-opt=2', '--single-threaded-gc'];

/** Sets the system's language to German. The tests then also show that the app stays in English. */
const GERMAN_SYSTEM = { LC_ALL: 'de_DE.UTF-8' };

/** Describes what a stopped run was waiting for. `tests` are the test files without a result. */
const waitedFor = (tests) =>
  tests.length > 0
    ? `\nIt was waiting for ${tests.join(', ')}`
    : '\nAll tests had finished, but something that one of them started was still running.';

/** Returns the files in which a test has failed, or all files if no failure is known. */
function failedAmong(files, failures = []) {
  const failed = files.filter((own) => failures.some(({ file }) => file === own));
  return failed.length > 0 ? failed : files;
}

async function runJest(args, { env, settings = ROOM } = {}) {
  const file = path.join(root, `.local/jest-${randomUUID()}.json`);
  // Ends a process that has written its results, even if its tests have left something running.
  const ways = ['--silent', '--maxWorkers=1', '--forceExit'];
  const options = ['--json', `--outputFile=${file}`, ...ways, ...args];
  const { code, output, isStopped } = await run([...settings, JEST, ...options], {
    env: { ...GERMAN_SYSTEM, ...env },
    // Gives normal priority only to the test that runs first and compiles the app, because the
    // other tests wait for it.
    givesWay: !args.includes(SHORTEST_ON_ANDROID),
  });
  let result = {
    numPassedTests: 0,
    numFailedTests: 0,
    numRuntimeErrorTestSuites: 1,
    testResults: [],
  };
  try {
    result = JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    // Jest ended before it could write its results, and its output says why. `result` keeps its
    // initial value, which counts one failure.
  }
  rmSync(file, { force: true });
  const failed = result.numFailedTests + result.numRuntimeErrorTestSuites;
  const files = args.filter((file) => /\.test\.tsx?$/.test(file) && !output.includes(file));
  const [failedFiles, others] = ['failed', 'passed'].map((outcome) =>
    result.testResults.filter(({ status }) => status === outcome),
  );
  return {
    passed: result.numPassedTests,
    failed: failed || (code === 0 ? 0 : 1),
    output: output.replace(/^PASS .*\n/gm, '') + (isStopped ? waitedFor(files) : ''),
    passedElsewhere: others.flatMap(({ assertionResults }) => assertionResults).length,
    failures: failedFiles.map(({ name, assertionResults }) => ({
      file: path.relative(root, name).replaceAll(path.sep, '/'),
      // If the file itself could not be loaded, `names` is empty. The second try then runs all
      // tests of the file.
      names: assertionResults.flatMap(({ status, fullName }) =>
        status === 'failed' ? fullName : [],
      ),
    })),
  };
}

/** Runs all files in one process, so that they share the loaded modules and a browser. */
const IN_ONE_PROCESS = ['--test-isolation=none'];

async function runNodeTests(files, env, options = IN_ONE_PROCESS) {
  const args = ['--test', '--test-force-exit', '--test-reporter=spec', ...options, ...files];
  const { code, output, isStopped } = await run(args, { env, givesWay: true });
  const count = (word) => Number(new RegExp(`^ℹ ${word} (\\d+)$`, 'm').exec(output)?.[1] ?? 0);
  const told = output.slice(Math.max(0, output.indexOf('✖ failing tests')));
  const hasEnded = isStopped && count('cancelled') === 0;
  return {
    passed: count('pass'),
    failed: count('fail') + count('cancelled') || (code === 0 ? 0 : 1),
    output:
      told.replace(/^\s+at .*(node:|node_modules).*\n/gm, '') + (hasEnded ? waitedFor([]) : ''),
    failures: [...told.matchAll(/^test at (.+?):\d+:\d+\r?\n✖ (.+?)(?: \([\d.]+ms\))?$/gm)].map(
      ([, file, name]) => ({ file: file.replaceAll(path.sep, '/'), name }),
    ),
  };
}

const inParts = (name, files, count, work) =>
  shareOut(files, count).map(({ files: part }, index, { length }) => ({
    name: length > 1 ? `${name}, part ${index + 1} of ${length}` : name,
    work: (failures) => work(part, failures),
  }));

/**
 * Returns whether the tests of a file use a fixed clock. The fixed clock applies to the whole
 * process, so no other tests can run in that process.
 */
const stopsClock = (file) => /^service\/(access|record|twins)\//.test(file);

function serviceTests() {
  const files = testsIn('service');
  const still = files.filter(stopsClock);
  const others = files.filter((file) => !stopsClock(file));
  return [
    ...inParts('access, record and twins of the service', still, share(0.25), (part) =>
      runNodeTests(part, {}, ['--test-concurrency=1']),
    ),
    ...inParts('service tests', others, share(0.25), (part) => runNodeTests(part)),
  ];
}

/**
 * Whether failed jobs run again at the end. In a full run, the machine is busy, and that alone can
 * make a test fail.
 */
const mayTryAgain = isWhole;

const fastTests = () => [
  ...inParts('unit and component tests', testsIn('app'), cores, (files, failures) =>
    runJest(['--runTestsByPath', ...failedAmong(files, failures)]),
  ).map((job) => ({ ...job, mayTryAgain })),
  ...(filesIn(TABLES).length > 0
    ? [
        {
          name: 'a screen and an entry in the tour for every route',
          work: () => runNodeTests([TOUR_COVERAGE]),
        },
      ]
    : []),
];

/**
 * Returns a job for a build. The job never counts a failure, because a failed build ends the whole
 * run.
 */
const built = (name, build) => ({
  name,
  async work() {
    await build();
    return { passed: 1, failed: 0 };
  },
});

const androidBundle = {
  name: 'Android bundle',
  async work() {
    const { code, output } = await bundleAndroid();
    const bytecode = code === 0 && /\.hbc/.test(output);
    return { passed: bytecode ? 1 : 0, failed: bytecode ? 0 : 1, output };
  },
};

/**
 * The largest allowed size of the code that the browser loads before it shows the dashboard. More
 * code would delay every start of the app.
 */
const FIRST_DOWNLOAD_KB = 900;

const firstDownload = {
  name: `first download of at most ${FIRST_DOWNLOAD_KB} KB`,
  async work() {
    const kb = Math.round(sizeOfFirstDownload() / 1000);
    const isSmall = kb <= FIRST_DOWNLOAD_KB;
    const output = `It is ${kb} KB. docs/measure-speed.md explains how to find what has grown.`;
    return { passed: isSmall ? 1 : 0, failed: isSmall ? 0 : 1, output };
  },
};

const TOUR = 'e2e/tour/tour.test.ts';
const ANDROID_TOUR = 'e2e/android/tour.test.tsx';
const TOUR_COVERAGE = 'e2e/tour/coverage.test.ts';
const TABLES = 'e2e/tour/tables';

const SHORTEST_ON_ANDROID = 'e2e/android/nextUser.test.tsx';

const isOnAndroid = (file) => file.startsWith('e2e/android/');

const walk = (name, size, load, work) => ({ name, size, load, mayTryAgain, work });

/**
 * The share of a processor core that each kind of job uses on average. It is below 1, because these
 * jobs often wait for timers, responses or pictures.
 */
const LOADS = { android: 0.3, tour: 0.5, flow: 0.7 };

/**
 * Matches the last test of each file in `e2e/tour/tables`. That test uses the results of all other
 * tests of the file, so a second try repeats all of them.
 */
const ACCEPTED = /: the screens show each accepted change$/;

/**
 * Returns a pattern that finds a test by its name. If the name matches `ACCEPTED`, the pattern
 * finds all tests with the same beginning, such as `budget: `. Dots replace punctuation, which can
 * have a special meaning in patterns.
 */
const patternOf = (name) => name.replace(ACCEPTED, ': ').replaceAll(/\W/g, '.');

function runOnAndroid(file, env, failures = []) {
  const pattern = failures
    .flatMap(({ names }) => names)
    .map(patternOf)
    .join('|');
  const only = pattern ? ['--testNamePattern', pattern] : [];
  return runJest(['--runTestsByPath', file, ...only], { env, settings: SHORT_RUN_OPTIONS });
}

const flows = () =>
  testsIn('e2e').filter((file) => ![TOUR, TOUR_COVERAGE, ANDROID_TOUR].includes(file));

/**
 * Divides the files in `e2e/tour/tables` into jobs. The files of one job can share a running app,
 * which saves time.
 */
const toursOf = (place, count, load, work, measure) =>
  shareOut(filesIn(TABLES), count, measure).map(({ size, files }) => {
    const names = files.map((table) => path.parse(table).name);
    const title = `tour${place} of ${names.join(', ')}`;
    return walk(title, size, load, (failures) => work({ TOUR_WORDS: names.join() }, failures));
  });

/**
 * Estimates by file sizes how long the Android tests of a file in `e2e/tour/tables` take. They open
 * all screens in the file. If there is a snapshot, they also try every control.
 */
function sizeOnAndroid(table) {
  const record = `e2e/android/record/${path.parse(table).name}.txt`;
  return 13 * sizeOf(table) + (existsSync(path.join(root, record)) ? sizeOf(record) : 0);
}

const onAndroid = () => [
  ...flows()
    .filter(isOnAndroid)
    .map((file) =>
      walk(file, sizeOf(file), LOADS.android, (failures) => runOnAndroid(file, {}, failures)),
    ),
  ...toursOf(
    ' on Android',
    5,
    LOADS.android,
    (words, failures) => runOnAndroid(ANDROID_TOUR, words, failures),
    sizeOnAndroid,
  ),
];

/** The largest number of test files that share a browser. */
const FLOWS_TOGETHER = 3;

/**
 * Groups the test files, the longest first. Later groups have fewer files, so that no long group
 * runs alone at the end.
 */
function groupFlows() {
  const files = flows().filter((file) => !isOnAndroid(file));
  if (!isWhole) return shareOut(files, files.length);
  files.sort((one, other) => sizeOf(other) - sizeOf(one));
  const groups = [];
  while (files.length > 0) {
    const count = Math.min(FLOWS_TOGETHER, Math.ceil(files.length / share(1.5)));
    groups.push(...shareOut(files.splice(0, count), 1));
  }
  return groups;
}

/**
 * Runs end-to-end tests in the browser. A second try repeats the whole file of a failed test,
 * because the tests in a file build on each other.
 */
const runFlows = (files, env, failures) => runNodeTests(failedAmong(files, failures), env);

/** Runs the tour. A second try visits only the routes that have failed, if these are known. */
function runTour(env, words, failures = []) {
  const routes = failures.map(({ name }) => name.replace(/ \(.*/, ''));
  const isKnown = routes.length > 0 && routes.every((route) => /^\w+$/.test(route));
  const again = isKnown && { TOUR_WORDS: routes.join() };
  return runNodeTests([TOUR], { ...env, ...words, ...again });
}

const inBrowser = (env) => [
  ...groupFlows().map(({ size, files }) =>
    walk(files.join(', '), size, LOADS.flow, (failures) => runFlows(files, env, failures)),
  ),
  ...toursOf('', 5, LOADS.tour, (words, failures) => runTour(env, words, failures)),
];

/** The file with the durations of all jobs in the last whole run. */
const DURATIONS = path.join(root, '.local/durations.json');
const lastDurations = existsSync(DURATIONS) ? JSON.parse(readFileSync(DURATIONS, 'utf8')) : {};

/**
 * Matches the longest tests. They open every screen, open a savings account five times, or wait for
 * a video or for banks.
 */
const LONGEST = /one-truth|e2e\/android|^tour|savingsAccount|learning|onboarding-linking/;

/** Returns how long a job took in the last whole run, or a rough estimate for a new job. */
const expectedSeconds = ({ name, size = 10_000 }) =>
  lastDurations[name] ?? (LONGEST.test(name) ? 1000 : size / 100);

/**
 * Starts the longest jobs first, so that none of them runs alone at the end. If only some tests are
 * requested, keeps the order of the jobs, in which quick checks come first.
 */
const inBestOrder = (jobs) =>
  isWhole ? jobs.toSorted((one, other) => expectedSeconds(other) - expectedSeconds(one)) : jobs;

const again = [];

async function doJob({ name, work, mayTryAgain }) {
  const since = Date.now();
  const result = await work();
  if (!result.failed || !mayTryAgain) return report(name, result, since);
  console.log(`? ${name} failed and will be retried at the end\n${result.output}`);
  const { failures = [], passedElsewhere = 0 } = result;
  totals.passed += passedElsewhere;
  again.push({ name: `${name}, second try`, work: () => work(failures) });
}

/**
 * Runs several jobs at the same time, but no more than `room` cores can handle. More jobs would
 * only slow each other down. Each promise in `later` delivers further jobs.
 */
async function sideBySide(jobs, room, ...later) {
  let queue = jobs;
  let load = 0;
  const running = new Set();
  const follow = (work) => {
    const end = work.then(() => running.delete(end));
    running.add(end);
  };
  const begin = async (job) => {
    const own = job.load ?? 1;
    load += own;
    await doJob(job);
    load -= own;
  };
  for (const coming of later) {
    follow(coming.then((more) => (queue = inBestOrder([...queue, ...more]))));
  }
  while (running.size > 0 || queue.length > 0) {
    while (queue.length > 0 && load < room) follow(begin(queue.shift()));
    await Promise.race(running);
  }
}

await install();
await generate();
const isComplete = isWhole && !isQuick;
const needsBrowser =
  !isQuick && (filesIn(TABLES).length > 0 || flows().some((file) => !isOnAndroid(file)));

/**
 * Builds the browser app and returns the jobs that need it. Many of these jobs are long, so the
 * build does not wait for other jobs.
 */
async function prepareBrowser() {
  const env = isWhole ? {} : { WEB_ROOT: await buildDraft() };
  if (isWhole) {
    await doJob(built('browser bundle', () => buildWeb(FEW_WORKERS)));
    await doJob(firstDownload);
  }
  if (flows().includes('e2e/gallery.test.ts')) await buildGallery();
  return inBrowser(env);
}

/**
 * Runs one test first, which compiles the app for all others. Otherwise they would all compile it
 * at the same time.
 */
async function prepareApp() {
  const jobs = [...fastTests(), ...(isQuick ? [] : onAndroid())];
  if (!isComplete) return jobs;
  const first = jobs.find(({ name }) => name === SHORTEST_ON_ANDROID);
  await doJob(first);
  return jobs.filter((job) => job !== first);
}

await sideBySide(
  [
    ...(isComplete ? [built('gallery of the components', buildGallery), androidBundle] : []),
    ...checks(),
    ...serviceTests(),
  ],
  cores,
  prepareApp(),
  ...(needsBrowser ? [prepareBrowser()] : []),
);
await sideBySide(again, share(0.25));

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
console.log(`\nFinished in ${minutes} minutes.`);
console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
