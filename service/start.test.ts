/*
 * Runs the project's scripts and its service mostly in child Node processes, and checks their exit
 * codes, their output and the files they leave behind. Child processes start in `cwd`, the
 * project's root, or in a temporary folder that holds just enough files to pass for a project.
 * `holdPort` occupies ports for the first test, and `openProject` prepares the folder for the two
 * installation tests. The lock test writes to the real `.local/stamps`, so it removes its own
 * files at the end.
 */
import assert from 'node:assert/strict';
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { createServer, type AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test, type TestContext } from 'node:test';
import { setTimeout as delay } from 'node:timers/promises';

/**
 * Relative paths such as `scripts/start.mjs`, and imports in code passed with `--eval`, start from
 * this folder.
 */
const cwd = join(import.meta.dirname, '..');

/** Takes a free port on one address of this machine. Returns null if there is no such address. */
async function holdPort(t: TestContext, host: string): Promise<number | null> {
  // Port 0 lets the system choose a free port. It stays taken until the test ends.
  const holder = createServer().listen(0, host);
  t.after(() => holder.close());
  // `once` rejects if the server emits an error before it listens, which the second function turns
  // into null.
  return once(holder, 'listening').then(
    () => (holder.address() as AddressInfo).port,
    () => null,
  );
}

test('`npm start` reports a taken port or a wrong option before it installs or builds anything', async (t) => {
  const first = await holdPort(t, '127.0.0.1');
  // Without IPv6, both names mean the same port. Otherwise this port is held on `::1`, so the
  // script must check that address too.
  const second = (await holdPort(t, '::1')) ?? first;
  // Each row holds the arguments, the `PORT` variable and the expected message. In the second row
  // both ports are taken and the one from `--port` must be named, so the option goes before the
  // variable. `5e9` is text that `Number` would accept, but it must be refused as it was typed.
  for (const [args, port, answer] of [
    [['--port', `${first}`], '', `Port ${first} is already in use`],
    [[`--port=${second}`], `${first}`, `Port ${second} is already in use`],
    [[], `${second}`, `Port ${second} is already in use`],
    [['--port=5e9'], '', 'not "5e9"'],
    [['--help'], '', "Unknown option '--help'"],
  ] as const) {
    // Replaces a `PORT` from the shell that runs the tests, which could change the outcome.
    const env = { ...process.env, PORT: port };
    const options = { cwd, env, encoding: 'utf8', timeout: 20_000 } as const;
    const start = spawnSync(process.execPath, ['scripts/start.mjs', ...args], options);
    assert.ok(start.stderr.includes(answer), `${args.join(' ')}: ${start.stderr}`);
    // The message belongs on the error output alone. Any progress text on the standard output
    // would mean that the script had gone further.
    assert.deepEqual([start.status, start.stdout], [1, '']);
  }
});

test('if the data file cannot be opened, a one-sentence error names its path', () => {
  // The path leads to a folder, which not even an administrator can open as a data file.
  const databasePath = mkdtempSync(join(tmpdir(), 'no-file-'));
  // JSON is also valid JavaScript, so a path with quotes or backslashes can go into the code below
  // as it is.
  const options = JSON.stringify({ port: 0, databasePath });
  // `catch` turns the failure into a value. An error of another class is printed whole, so the
  // comparison below fails and shows it.
  const work = `import { DataFileError, startService } from './service/server.ts';
    const error = await startService(${options}).catch((error) => error);
    console.log(error instanceof DataFileError ? error.message : error);
    process.exit();`;
  const { stdout } = spawnSync(process.execPath, ['--input-type=module', '--eval', work], {
    cwd,
    encoding: 'utf8',
  });
  const reason = 'unable to open database file';
  assert.equal(stdout, `The data file ${databasePath} cannot be used: ${reason}.\n`);
});

/**
 * Creates a project in which one package is not installed yet. When Node runs with `args`, it
 * installs that package.
 */
function openProject() {
  const folder = mkdtempSync(join(tmpdir(), 'install-'));
  const write = (name: string, content: object) => {
    mkdirSync(join(folder, name, '..'), { recursive: true });
    writeFileSync(join(folder, name), JSON.stringify(content));
  };
  // `former` is in both lock files, but `velmor-added` is just in `package-lock.json`. That
  // difference is what is left to install.
  const installed = { 'node_modules/former': { version: '1.0.0' } };
  const added = { 'node_modules/velmor-added': { version: '1.0.0' } };
  const dependencies = { former: '1.0.0', 'velmor-added': '1.0.0' };
  const lock = { lockfileVersion: 3, requires: true };
  write('package.json', { dependencies });
  write('package-lock.json', {
    ...lock,
    packages: { '': { dependencies }, ...installed, ...added },
  });
  // npm keeps its record of the installed packages in this file.
  write('node_modules/.package-lock.json', { ...lock, packages: installed });
  write('node_modules/former/package.json', { name: 'former', version: '1.0.0' });
  cpSync(join(cwd, 'scripts/lib/tools.mjs'), join(folder, 'scripts/lib/tools.mjs'));
  const work = "import { install } from './scripts/lib/tools.mjs'; await install();";
  // The import in `work` is relative, so callers must run Node in `folder`.
  return { folder, args: ['--input-type=module', '--eval', work] };
}

test('an update without a connection to the npm registry keeps the installed packages', () => {
  const { folder, args } = openProject();
  // Nothing normally listens on port 9, so the connection fails at once. The empty cache keeps npm
  // from taking the package from an earlier download.
  const { status, stderr } = spawnSync(process.execPath, args, {
    cwd: folder,
    encoding: 'utf8',
    env: {
      ...process.env,
      npm_config_registry: 'http://127.0.0.1:9',
      npm_config_cache: join(folder, 'cache'),
    },
  });
  assert.equal(status, 1);
  assert.match(stderr, /The npm registry, where the packages come from, could not be reached/);
  assert.ok(existsSync(join(folder, 'node_modules/former/package.json')));
});

test('an installation ends when its terminal is closed', { timeout: 60_000 }, async (t) => {
  const { folder, args } = openProject();
  // Replaces npm with a program that works for ten seconds. The program keeps writing to `trace`,
  // so the file shows whether it still runs.
  const trace = join(folder, 'trace');
  // Each step adds one byte, so the length of `trace` is the number of steps done.
  const npm = `#!/bin/sh\nfor step in $(seq 100); do echo >> '${trace}'; sleep 0.1; done\n`;
  writeFileSync(join(folder, 'npm'), npm, { mode: 0o755 });
  // The folder comes first in `PATH`, so a search for `npm` finds the script before the real one.
  const env = { ...process.env, PATH: `${folder}:${process.env['PATH']}` };
  const installing = spawn(process.execPath, args, { cwd: folder, env });
  // Waits until the fake npm is at work, because an earlier signal would test nothing. The test's
  // own signal ends the loop at the timeout.
  while (!existsSync(trace)) await delay(50, undefined, { signal: t.signal });
  // A process gets this signal when its terminal closes. Here it reaches Node alone, which has to
  // stop npm itself.
  installing.kill('SIGHUP');
  await once(installing, 'close');
  const steps = readFileSync(trace).length;
  // Half a second is enough for about five more steps if npm still ran.
  await delay(500);
  assert.equal(readFileSync(trace).length, steps);
});

test(
  'a build that waits for another process prints that process’s id and the lock file to delete',
  { timeout: 60_000 },
  async () => {
    // The process id keeps test runs at the same time from sharing a lock.
    const name = `waiting-${process.pid}`;
    const stamp = join(cwd, '.local/stamps', name);
    const lock = `${stamp}.lock`;
    mkdirSync(join(stamp, '..'), { recursive: true });
    // The lock names this test's own process, which is running, so the lock counts as held.
    writeFileSync(lock, String(process.pid));
    const work = `import { unlessDone } from './scripts/lib/tools.mjs';
    await unlessDone('${name}', '', '.', () => console.log('done'));`;
    // `spawnSync` would block this process, which has to delete the lock while the other one
    // waits.
    const waiting = spawn(process.execPath, ['--input-type=module', '--eval', work], {
      cwd,
      timeout: 20_000,
    });
    waiting.stdout.setEncoding('utf8');
    const [told] = await once(waiting.stdout, 'data');
    assert.ok(told.includes(`Process ${process.pid} `) && told.includes(lock), told);
    rmSync(lock);
    assert.deepEqual(await once(waiting.stdout, 'data'), ['done\n']);
    await once(waiting, 'close');
    // Throws if the stamp is missing, so this also checks that the finished work left one.
    rmSync(stamp);
  },
);

test('a new build keeps the previous build’s files, so pages that are still open can load them', async () => {
  const bundles = new URL('../scripts/lib/bundles.mjs', import.meta.url).href;
  const { clearDrafts, keepForOpenPages } = await import(bundles);
  const folder = mkdtempSync(join(tmpdir(), 'builds-'));
  const [build, drafts] = [join(folder, 'web'), join(folder, 'drafts')];
  const hasCode = () => existsSync(join(drafts, 'former/_expo'));
  mkdirSync(join(build, '_expo'), { recursive: true });
  keepForOpenPages(build, join(drafts, 'former'));
  // The build must be moved, not copied: its old folder is gone.
  assert.ok(hasCode() && !existsSync(build));
  // An interrupted build has no code, so it must not replace the former one.
  mkdirSync(build);
  keepForOpenPages(build, join(drafts, 'former'));
  assert.ok(hasCode());

  // The draft of 1 hour stays and those of 12 and 13 hours go, so the age limit lies between 1 and
  // 12 hours. The second draft is slightly older than 12 hours by the time of the cleanup.
  for (const hours of [1, 12, 13]) {
    const draft = join(drafts, `${hours}`);
    mkdirSync(draft);
    const touched = new Date(Date.now() - hours * 3_600_000);
    utimesSync(draft, touched, touched);
  }
  clearDrafts(drafts);
  assert.deepEqual(readdirSync(drafts).sort(), ['1', 'former']);
});

test('`npm run record` keeps the previous snapshot if the test of a screen fails', () => {
  const folder = mkdtempSync(join(tmpdir(), 'record-'));
  const snapshot = 'e2e/android/record/budget.txt';
  // The two lock files agree, so there is nothing to install, and an empty program succeeds
  // without doing anything. The fake Jest overwrites the snapshot before it fails, so the script
  // has to bring the former text back.
  const files = {
    'package-lock.json': '{ "packages": {} }',
    'node_modules/.package-lock.json': '{ "packages": {} }',
    'node_modules/@graphql-codegen/cli/esm/bin.js': '',
    // Replaces Jest, which saves the screens that it could open, even if another one has failed.
    'node_modules/jest/bin/jest.js': `require('fs').writeFileSync('${snapshot}', 'one screen');
      process.exit(1);`,
    'e2e/tour/tables/budget.ts': '',
    [snapshot]: 'two screens',
  };
  for (const [name, content] of Object.entries(files)) {
    mkdirSync(join(folder, name, '..'), { recursive: true });
    writeFileSync(join(folder, name), content);
  }
  cpSync(join(cwd, 'scripts'), join(folder, 'scripts'), { recursive: true });
  const { status, stdout } = spawnSync(process.execPath, ['scripts/record.mjs'], {
    cwd: folder,
    encoding: 'utf8',
  });
  assert.deepEqual([status, stdout.trim()], [1, '✗ budget']);
  assert.equal(readFileSync(join(folder, snapshot), 'utf8'), 'two screens');
});
