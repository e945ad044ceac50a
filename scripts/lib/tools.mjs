import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import {
  existsSync,
  mkdirSync,
  readFileSync,
  readdirSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { constants, setPriority } from 'node:os';
import path from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '../..');
const stamps = path.join(root, '.local/stamps');

/**
 * Ends the program with `sentence`, which tells the user what to do. Before that, prints the last
 * lines of `output`.
 */
export function fail(sentence, output = '') {
  if (output) console.error(output.trimEnd().split('\n').slice(-400).join('\n'));
  console.error(`\n${sentence}`);
  process.exit(1);
}

/** The signals that a program receives when a user ends it or closes its terminal. */
export const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];

const isWindows = process.platform === 'win32';

const environment = () => ({
  ...process.env,
  PATH: [
    path.join(root, 'node_modules/node/bin'),
    path.join(root, 'node_modules/.bin'),
    process.env.PATH,
  ].join(path.delimiter),
  NODE_COMPILE_CACHE: path.join(root, '.local/compiled'),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
});

/**
 * Starts the version of Node that this project installs. Uses no shell, because a shell would split
 * arguments at spaces and limit their length.
 */
export const startNode = (args, { env, ...options }) =>
  spawn('node', args, { cwd: root, env: { ...environment(), ...env }, ...options });

/**
 * Ends a program and everything that it has started. Uses force, because a busy program may not
 * react to a request.
 */
function endGroup(child) {
  if (child.exitCode !== null || child.signalCode !== null) return;
  if (isWindows) spawnSync('taskkill', ['/pid', String(child.pid), '/t', '/f']);
  else process.kill(-child.pid, 'SIGKILL');
}

/** Starts a program, and ends it at the latest when this script ends. */
export function startGroup(command, args, options) {
  const child = spawn(command, args, { cwd: root, detached: !isWindows, ...options });
  const end = () => endGroup(child);
  process.on('exit', end);
  child.on('close', () => process.off('exit', end));
  return child;
}

/**
 * The minutes without output after which a program is stopped. Even on a slow machine, a working
 * program prints something within this time.
 */
const PATIENCE = 30;

/**
 * Runs Node, and returns its exit code and output. `givesWay` lowers its priority. If Node prints
 * nothing for half an hour, it is stopped, and `isStopped` is true.
 */
export function run(args, { env, show = false, givesWay = false } = {}) {
  return new Promise((resolve) => {
    const child = startNode(args, { env, stdio: ['ignore', 'pipe', 'pipe'] });
    if (givesWay && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
    let output = '';
    let isStopped = false;
    const stop = () => {
      isStopped = true;
      // Sends `SIGINT` first, so that a test run can still report which test it is running.
      child.kill('SIGINT');
      setTimeout(() => child.kill('SIGKILL'), 10_000).unref();
    };
    const limit = setTimeout(stop, PATIENCE * 60_000);
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (chunk) => {
        if (!isStopped) limit.refresh();
        output += chunk;
        if (show) process.stdout.write(chunk);
      });
    }
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}` }));
    const end = (code) => {
      clearTimeout(limit);
      if (isStopped) output += `\nStopped: it said nothing for ${PATIENCE} minutes.`;
      resolve({ code: isStopped ? 1 : (code ?? 1), output, isStopped });
    };
    child.on('close', end);
    // Does not wait for the event `close` if the program was stopped. That event may never come,
    // because programs that were started by this one can keep its output open.
    child.on('exit', (code) => isStopped && end(code));
  });
}

function filesBelow(entry, found = []) {
  if (!existsSync(entry)) return found;
  if (!statSync(entry).isDirectory()) return [...found, entry];
  for (const child of readdirSync(entry, { withFileTypes: true })) {
    const full = path.join(entry, child.name);
    if (child.isDirectory()) filesBelow(full, found);
    else if (!/\.test\.tsx?$/.test(child.name)) found.push(full);
  }
  return found;
}

/** Returns a hash of all given files and folders, except for tests. */
export function fingerprint(entries) {
  const hash = createHash('sha256');
  for (const file of entries.flatMap((entry) => filesBelow(path.join(root, entry))).sort()) {
    hash.update(path.relative(root, file)).update(readFileSync(file));
  }
  return hash.digest('hex');
}

function isRunning(pid) {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

/**
 * Writes a lock, or the stamp of finished work. Throws if the lock already exists. Any other error,
 * such as a full disk, ends the program with a message.
 */
function write(file, content, options) {
  try {
    mkdirSync(path.dirname(file), { recursive: true });
    writeFileSync(file, content, options);
  } catch (error) {
    if (error.code === 'EEXIST') throw error;
    fail(`${file} cannot be written: ${error.message.split(',')[0]}.`);
  }
}

/**
 * Does the work, but never at the same time as another command that does the same. `name`
 * identifies the work.
 */
async function inTurn(name, work) {
  const lock = path.join(stamps, `${name}.lock`);
  for (let looks = 1, last; ; looks += 1) {
    try {
      write(lock, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    const holder = Number(readFileSync(lock, { encoding: 'utf8', flag: 'a+' }));
    if (holder && holder !== process.pid && isRunning(holder)) {
      if (looks === 5) {
        console.log(
          `Process ${holder} is already doing this; waiting for it to finish. If it isn't part of this project, delete ${lock}`,
        );
      }
    } else if (holder === last) {
      // Deletes an abandoned lock, but only if it looked abandoned at the previous check, too.
      // Another command may just have created the lock, and not written its process id yet.
      rmSync(lock, { force: true });
    }
    last = holder;
    await sleep(300);
  }
  try {
    return await work();
  } finally {
    rmSync(lock, { force: true });
  }
}

/**
 * Returns whether the work was already done for the same `input`, and its `output` file still
 * exists.
 */
export function isDone(name, input, output) {
  const stamp = path.join(stamps, name);
  const isSame = existsSync(stamp) && readFileSync(stamp, 'utf8') === input;
  return isSame && existsSync(path.resolve(root, output));
}

/** Does a piece of work unless it was already done for the same input. */
export const unlessDone = (name, input, output, work) =>
  inTurn(name, async () => {
    if (isDone(name, input, output)) return false;
    const stamp = path.join(stamps, name);
    // Deletes the stamp of the last run before the work starts. Otherwise, interrupted work could
    // count as done.
    rmSync(stamp, { force: true });
    await work();
    write(stamp, input);
    return true;
  });

const packagesIn = (lock) => JSON.parse(readFileSync(path.join(root, lock), 'utf8')).packages;

/**
 * Returns whether all packages are installed. Compares the lock file with the list that npm writes
 * at the end of an installation. Optional packages may be missing, because some are only for other
 * operating systems.
 */
function hasPackages() {
  const list = 'node_modules/.package-lock.json';
  if (!existsSync(path.join(root, list))) return false;
  const installed = packagesIn(list);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([place, { version, optional }]) =>
      place === '' || optional || installed[place]?.version === version,
  );
}

/**
 * Runs npm and returns its exit code and its errors. Uses a shell, because npm is a script on
 * Windows.
 */
async function npm(command, stdout, seconds = 0) {
  const child = startGroup(`npm ${command} --loglevel=error`, [], {
    stdio: ['ignore', stdout, 'pipe'],
    shell: true,
  });
  const limit = seconds && setTimeout(() => endGroup(child), seconds * 1000);
  let complaint = '';
  child.stderr.on('data', (chunk) => (complaint += chunk));
  const [code] = await once(child, 'close');
  clearTimeout(limit);
  return { code, complaint };
}

/**
 * Returns the error that keeps npm from reaching its registry, or null. `npm ci` would report this
 * error only after minutes.
 */
async function findObstacle() {
  const { code, complaint } = await npm('ping --fetch-retries=0', 'ignore', 10);
  const hasAnswered = code === 0 || /code E\d{3}/.test(complaint);
  return hasAnswered ? null : complaint;
}

/** Installs the packages of the lock file, unless they are already there. */
export async function install() {
  // Exits on a signal, which also ends npm. Otherwise npm would continue in the background and get
  // in the way of the next start.
  const leave = () => process.exit(1);
  for (const signal of SIGNALS) process.on(signal, leave);
  await inTurn('install', async () => {
    if (hasPackages()) return;
    console.log('Installing packages. The first time takes a minute or two.');
    let obstacle = await findObstacle();
    // Without a connection, installs the packages from npm's cache. `npm ci` would first delete all
    // installed packages, even if the cache lacks some of them.
    const command = obstacle === null ? 'ci' : 'install --no-save --offline';
    const options = '--include=dev --no-audit --no-fund';
    const { code, complaint } = await npm(`${command} ${options}`, 'inherit');
    if (code === 0) return;
    obstacle ??= await findObstacle();
    if (obstacle === null)
      fail('The packages could not be installed. The message from npm above says why.', complaint);
    fail(
      'The npm registry, where the packages come from, could not be reached. Check your connection and try again.',
      obstacle,
    );
  });
  for (const signal of SIGNALS) process.off(signal, leave);
}

export const JEST = 'node_modules/jest/bin/jest.js';
export const EXPO = 'node_modules/expo/bin/cli';
export const CODEGEN = 'node_modules/@graphql-codegen/cli/esm/bin.js';

/** Generates types and documents from the schema and the `.graphql` files. */
export async function generate() {
  const input = fingerprint([
    'schema',
    'codegen.ts',
    'scripts/codegen',
    'package.json',
    ...documents(),
    ...mappers(),
  ]);
  await unlessDone('codegen', input, 'app/graphql/schema.generated.ts', async () => {
    const { code, output } = await run([CODEGEN, '--config', 'codegen.ts']);
    if (code === 0) return removeLeftovers();
    fail('A GraphQL document does not match the schema. The message above says which one.', output);
  });
}

/**
 * Deletes the generated files whose `.graphql` document was moved or deleted. Otherwise old imports
 * of these files would still work, and nobody would notice the mistake.
 */
function removeLeftovers() {
  for (const file of filesBelow(path.join(root, 'app'))) {
    const document = file.replace(/\.generated\.ts$/, '.graphql');
    if (document === file || existsSync(document)) continue;
    if (readFileSync(file, 'utf8').startsWith('// @ts-nocheck')) rmSync(file);
  }
}

const documents = () =>
  filesBelow(path.join(root, 'app'))
    .filter((file) => file.endsWith('.graphql'))
    .map((file) => path.relative(root, file));

const mappers = () =>
  filesBelow(path.join(root, 'service/domains'))
    .filter((file) => path.basename(file) === 'mappers.ts')
    .map((file) => path.relative(root, file));
