import { spawn } from 'node:child_process';
import { copyPdfReader } from './lib/copyPdfReader.mjs';
import { environment, generate, install, root } from './lib/tools.mjs';

const servicePort = process.env.PORT ?? '4000';
const children = [];

function start(command, args, env = {}) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...environment(), ...env },
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  children.push(child);
  child.on('close', (code) => {
    for (const other of children) other.kill();
    process.exitCode ||= code ?? 0;
  });
}

await install();
await generate();
copyPdfReader('public');
for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => children.forEach((child) => child.kill(signal)));
}
start('node', [
  '--watch-path=service',
  '--watch-path=schema',
  'service/main.ts',
  '--port',
  servicePort,
  '--controls',
]);
start('graphql-codegen', ['--config', 'codegen.ts', '--watch']);
start('expo', ['start', '--web', '--port', process.env.APP_PORT ?? '8081'], {
  EXPO_PUBLIC_SERVICE_ORIGIN: `http://localhost:${servicePort}`,
});
