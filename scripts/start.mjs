import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { buildWeb } from './lib/bundles.mjs';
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
await buildWeb();

const rest = args.filter((arg, index) => arg !== '--port' && args[index - 1] !== '--port');
const service = spawn('node', ['service/main.ts', '--port', String(port), ...rest], {
  cwd: root,
  env: environment(),
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
  process.on(signal, () => service.kill(signal));
service.on('close', (code, signal) => process.exit(code ?? (signal ? 0 : 1)));
