/*
 * Installs, generates and builds for the web, strictly in turn.
 */
import { buildWeb } from './lib/bundles.mjs';
import { generate, install } from './lib/tools.mjs';

await install();
await generate();
await buildWeb();
