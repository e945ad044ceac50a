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

/** Ends the program with one sentence that a person can act on, below the end of what led to it. */
export function fail(sentence, output = '') {
  if (output) console.error(output.trimEnd().split('\n').slice(-400).join('\n'));
  console.error(`\n${sentence}`);
  process.exit(1);
}

/** How somebody ends a program, or closes its terminal. */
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
 * The tools of this project run on the Node that it brings along, whatever the machine has, and
 * without a shell, which would part their arguments at a space or find them too long.
 */
export const startNode = (args, { env, ...options }) =>
  spawn('node', args, { cwd: root, env: { ...environment(), ...env }, ...options });

/** Ends a program with all that it has started, which may be too busy to hear a request. */
function endGroup(child) {
  if (child.exitCode !== null || child.signalCode !== null) return;
  if (isWindows) spawnSync('taskkill', ['/pid', String(child.pid), '/t', '/f']);
  else process.kill(-child.pid, 'SIGKILL');
}

/** Starts a program that ends with this one at the latest. */
export function startGroup(command, args, options) {
  const child = spawn(command, args, { cwd: root, detached: !isWindows, ...options });
  const end = () => endGroup(child);
  process.on('exit', end);
  child.on('close', () => process.off('exit', end));
  return child;
}

/** In minutes. Nothing that still works keeps silent for longer, even on a slow machine. */
const PATIENCE = 30;

/**
 * Runs Node to its end and answers its exit code and everything it printed. What others don't wait
 * for `givesWay` on a busy machine. What keeps silent for too long `isStopped`.
 */
export function run(args, { env, show = false, givesWay = false } = {}) {
  return new Promise((resolve) => {
    const child = startNode(args, { env, stdio: ['ignore', 'pipe', 'pipe'] });
    if (givesWay && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
    let output = '';
    let isStopped = false;
    const stop = () => {
      isStopped = true;
      // Asked like this, a test run says what it is at.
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
    // What it has started itself may live on, and keep its output open.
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

/** Changes with any byte of the given files and folders, tests left aside. */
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
 * Writes a lock or a stamp. If it can't, it says why and exits, because on a full disk or in another
 * user's folder this is the first write that fails.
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

/** Several commands may run at once in one work tree: they take turns at each piece of work. */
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
          `Process ${holder} is at the same work: waiting for it. If it is none of this project's, delete ${lock}`,
        );
      }
    } else if (holder === last) {
      // Only at the second look: one that is being written is empty as well.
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

/** Whether a piece of work was done for this input, and what it made is still there. */
export function isDone(name, input, output) {
  const stamp = path.join(stamps, name);
  const isSame = existsSync(stamp) && readFileSync(stamp, 'utf8') === input;
  return isSame && existsSync(path.resolve(root, output));
}

/** Does a piece of work unless it was done for the same input already. */
export const unlessDone = (name, input, output, work) =>
  inTurn(name, async () => {
    if (isDone(name, input, output)) return false;
    const stamp = path.join(stamps, name);
    // Whoever is stopped halfway leaves something that fits neither the old input nor the new one.
    rmSync(stamp, { force: true });
    await work();
    write(stamp, input);
    return true;
  });

const packagesIn = (lock) => JSON.parse(readFileSync(path.join(root, lock), 'utf8')).packages;

/** npm writes its own list last. What it leaves out is for other systems. */
function hasPackages() {
  const list = 'node_modules/.package-lock.json';
  if (!existsSync(path.join(root, list))) return false;
  const installed = packagesIn(list);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([place, { version, optional }]) =>
      place === '' || optional || installed[place]?.version === version,
  );
}

/** Runs npm, on Windows a script for the shell, and answers its exit code and what it complained of. */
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

/** What keeps npm from its registry, or null. It would try to install for minutes before it told. */
async function findObstacle() {
  const { code, complaint } = await npm('ping --fetch-retries=0', 'ignore', 10);
  const hasAnswered = code === 0 || /code E\d{3}/.test(complaint);
  return hasAnswered ? null : complaint;
}

/** Installs what the lock file lists, unless it is there, whoever installed it. */
export async function install() {
  // Otherwise npm would run on where nobody sees it, and into the next start's way.
  const leave = () => process.exit(1);
  for (const signal of SIGNALS) process.on(signal, leave);
  await inTurn('install', async () => {
    if (hasPackages()) return;
    console.log('Installing packages. The first time takes a minute or two.');
    let obstacle = await findObstacle();
    // Without a connection, npm may still have all packages in its cache. If it doesn't, `npm ci` would
    // leave no packages at all, and the former version couldn't start either.
    const command = obstacle === null ? 'ci' : 'install --no-save --offline';
    const options = '--include=dev --no-audit --no-fund';
    const { code, complaint } = await npm(`${command} ${options}`, 'inherit');
    if (code === 0) return;
    obstacle ??= await findObstacle();
    if (obstacle === null)
      fail('The packages could not be installed; npm says why above.', complaint);
    fail('There is no connection to the npm registry, where the packages come from.', obstacle);
  });
  for (const signal of SIGNALS) process.off(signal, leave);
}

export const JEST = 'node_modules/jest/bin/jest.js';
export const EXPO = 'node_modules/expo/bin/cli';
export const CODEGEN = 'node_modules/@graphql-codegen/cli/esm/bin.js';

/** Types and documents generated from the schema and the .graphql files. */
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
    fail('A GraphQL document does not fit the schema; the message above names it.', output);
  });
}

/** What was made of a document that has moved would still be found by those who import it. */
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
