/*
 * Runs the service, the code generator and the web app side by side once the setup is finished.
 * They share `children`: when one process closes, `start` stops the others too.
 */
import { copyPdfReader } from './lib/copyPdfReader.mjs';
import { CODEGEN, EXPO, generate, install, SIGNALS, startNode } from './lib/tools.mjs';

const servicePort = process.env.PORT ?? '4000';
const children = [];

function start(args, env) {
  const child = startNode(args, { env, stdio: 'inherit' });
  children.push(child);
  child.on('close', (code) => {
    for (const other of children) other.kill();
    // Keeps the first exit code other than zero. A process ended by a signal has the code `null`,
    // which counts as zero.
    process.exitCode ||= code ?? 0;
  });
}

await install();
await generate();
await copyPdfReader('public');
for (const signal of SIGNALS) {
  process.on(signal, () => children.forEach((child) => child.kill(signal)));
}
start([
  '--watch-path=service',
  '--watch-path=schema',
  'service/main.ts',
  '--port',
  servicePort,
  '--controls',
]);
start([CODEGEN, '--config', 'codegen.ts', '--watch']);
start([EXPO, 'start', '--web', '--port', process.env.APP_PORT ?? '8081'], {
  EXPO_PUBLIC_SERVICE_ORIGIN: `http://localhost:${servicePort}`,
});
