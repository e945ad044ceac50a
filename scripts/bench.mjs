// Start-up and cache, measured on this machine: npm run bench
import { buildWeb } from './lib/bundles.mjs';
import { generate, install, run } from './lib/tools.mjs';

await install();
await generate();
await buildWeb();
for (const args of [['e2e/bench/startup.ts'], ['--expose-gc', 'scripts/bench/cache.mjs']]) {
  const { code } = await run('node', args, { show: true });
  if (code !== 0) process.exit(code);
}
