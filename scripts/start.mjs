import { spawn, spawnSync } from 'node:child_process';
import { utimesSync } from 'node:fs';
import { createServer } from 'node:net';
import { constants, setPriority } from 'node:os';
import path from 'node:path';
import { buildDraft, isWebBuilt, webRoot } from './lib/bundles.mjs';
import { environment, fail, generate, install, root } from './lib/tools.mjs';

const args = process.argv.slice(2);
const given = args.indexOf('--port');
const port = Number(given >= 0 ? args[given + 1] : (process.env.PORT ?? 4000));
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  fail(
    `A port is a whole number from 1 to 65535, not "${given >= 0 ? args[given + 1] : process.env.PORT}".`,
  );
}

// Asked before the build, so that nobody waits a minute for this answer.
await new Promise((resolve) => {
  const probe = createServer();
  probe.once('error', (error) =>
    fail(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken by another program; end that one, or choose another: npm start -- --port ${port + 1}`
        : `Port ${port} cannot be used: ${error.message}.`,
    ),
  );
  probe.listen(port, '127.0.0.1', () => probe.close(resolve));
});

await install();
await generate();

/** Shrinks the app for later starts, with what this one leaves of the machine; answers how to end it. */
function buildForLater() {
  const isWindows = process.platform === 'win32';
  const build = spawn(process.execPath, ['scripts/build.mjs'], {
    cwd: root,
    stdio: 'ignore',
    // A group of its own, which can be ended with all that it has started.
    detached: !isWindows,
  });
  const pid = Number(build.pid);
  setPriority(pid, constants.priority.PRIORITY_LOW);
  let isRunning = true;
  build.on('close', (code) => {
    isRunning = false;
    if (code === 0) console.log('The quicker build of the app is ready for the next start.');
    if (code === 1) console.error('The quicker build of the app failed: "npm run build" says why.');
  });
  return () => {
    if (!isRunning) return;
    // The bundler is too busy to hear a request to end.
    if (isWindows) spawnSync('taskkill', ['/pid', String(pid), '/t', '/f']);
    else process.kill(-pid, 'SIGKILL');
  };
}

let served = webRoot;
let endBuild = () => {};
if (!isWebBuilt()) {
  served = await buildDraft();
  // Drafts that nobody has touched for a while are cleared away.
  const touch = () => utimesSync(path.join(root, served), new Date(), new Date());
  setInterval(touch, 60_000).unref();
  console.log('A quicker build follows in the background, for the next start.');
  endBuild = buildForLater();
}

const rest = args.filter((arg, index) => arg !== '--port' && args[index - 1] !== '--port');
const service = spawn('node', ['service/main.ts', '--port', String(port), ...rest], {
  cwd: root,
  env: { ...environment(), WEB_ROOT: served },
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
  process.on(signal, () => service.kill(signal));
service.on('close', (code, signal) => {
  endBuild();
  process.exit(code ?? (signal ? 0 : 1));
});
