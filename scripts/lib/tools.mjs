import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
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

/** Ends the program with one sentence that a person can act on. */
export function fail(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/** The tools of this project run on the Node that it brings along, whatever the machine has. */
export const environment = () => ({
  ...process.env,
  PATH: `${path.join(root, 'node_modules/.bin')}${path.delimiter}${process.env.PATH}`,
  NODE_COMPILE_CACHE: path.join(root, '.local/compiled'),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
});

/** In minutes. Nothing that still works keeps silent for longer, even on a slow machine. */
const PATIENCE = 30;

/**
 * Runs a program to its end and answers its exit code and everything it printed. One that others
 * don't wait for `givesWay` on a busy machine. One that keeps silent for too long `isStopped`.
 */
export function run(command, args, { env = {}, show = false, givesWay = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...environment(), ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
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

/** Several commands may run at once in one work tree: they take turns at each piece of work. */
async function inTurn(name, work) {
  const lock = path.join(stamps, `${name}.lock`);
  mkdirSync(stamps, { recursive: true });
  for (;;) {
    try {
      writeFileSync(lock, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
      const holder = Number(readFileSync(lock, { encoding: 'utf8', flag: 'a+' }));
      if (holder === process.pid || !holder || !isRunning(holder)) rmSync(lock, { force: true });
      await sleep(300);
    }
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
    writeFileSync(stamp, input);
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

/** Installs what the lock file lists, unless it is there, whoever installed it. */
export async function install() {
  await inTurn('install', () => {
    if (hasPackages()) return;
    console.log('Installing packages. The first time takes a minute or two.');
    const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
    const { status, stderr } = spawnSync(
      npm,
      ['ci', '--no-audit', '--no-fund', '--loglevel=error'],
      {
        cwd: root,
        stdio: ['ignore', 'inherit', 'pipe'],
        encoding: 'utf8',
        shell: process.platform === 'win32',
      },
    );
    if (status === 0) return;
    if (/ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH|network/i.test(stderr)) {
      fail('The packages could not be fetched: there is no connection to the npm registry.');
    }
    console.error(stderr);
    fail('The packages could not be installed; npm says why above.');
  });
}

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
    const { code, output } = await run('graphql-codegen', ['--config', 'codegen.ts']);
    if (code === 0) return removeLeftovers();
    console.error(output);
    fail('A GraphQL document does not fit the schema; the message above names it.');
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
