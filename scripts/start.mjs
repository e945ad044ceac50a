import { utimesSync } from 'node:fs';
import { createServer } from 'node:net';
import { constants, setPriority } from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { buildDraft, isWebBuilt, webRoot } from './lib/bundles.mjs';
import { fail, generate, install, root, SIGNALS, startGroup, startNode } from './lib/tools.mjs';

function readOptions() {
  try {
    const options = {
      port: { type: 'string', default: process.env.PORT ?? '4000' },
      reset: { type: 'boolean' },
      host: { type: 'boolean' },
      controls: { type: 'boolean' },
    };
    return parseArgs({ options }).values;
  } catch (error) {
    const [complaint] = error.message.split('. ');
    return fail(
      `${complaint}. "npm start --" takes these options: --port 4100, --reset and --host.`,
    );
  }
}

const given = readOptions();
const port = Number(given.port);
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  fail(`The port must be a whole number from 1 to 65535, not "${given.port}".`);
}

/**
 * Returns the error that keeps the service from using the port, or null. Checking the port before
 * the build saves the user a minute of waiting.
 */
const refusal = (host) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', resolve);
    probe.listen({ port, host }, () => probe.close(() => resolve(null)));
  });

for (const host of given.host ? [undefined] : ['127.0.0.1', '::1']) {
  const error = await refusal(host);
  if (error?.code === 'EADDRINUSE') {
    fail(
      `Port ${port} is already in use. Stop the program that uses it, or choose another port: npm start -- --port ${port + 1}`,
    );
  }
  // Ignores other errors for `::1`, because not every machine has an IPv6 address.
  if (error && host !== '::1') fail(`Port ${port} cannot be used: ${error.message}.`);
}

await install();
await generate();

/** Builds the minified app for later starts, with a low priority. */
function buildForLater() {
  const build = startGroup(process.execPath, ['scripts/build.mjs'], { stdio: 'ignore' });
  setPriority(build.pid, constants.priority.PRIORITY_LOW);
  build.on('close', (code) => {
    if (code === 0) console.log('The faster build is ready. Your next start will use it.');
    if (code === 1) console.error('The faster build failed. To see why, run: npm run build');
  });
}

let served = webRoot;
if (!isWebBuilt()) {
  served = await buildDraft();
  // Marks the draft as used, because unused drafts are deleted after a while.
  const touch = () => utimesSync(path.join(root, served), new Date(), new Date());
  setInterval(touch, 60_000).unref();
  console.log('A faster build is being made in the background for your next start.');
  buildForLater();
}

const args = ['service/main.ts', ...process.argv.slice(2), '--port', String(port)];
const service = startNode(args, { env: { WEB_ROOT: served }, stdio: 'inherit' });
for (const signal of SIGNALS) process.on(signal, () => service.kill(signal));
service.on('close', (code, signal) => process.exit(code ?? (signal ? 0 : 1)));
