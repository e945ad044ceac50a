// Takes a new picture of the running app for the README: npm run cover
import { buildDraft } from './lib/bundles.mjs';
import { generate, install, run } from './lib/tools.mjs';

await install();
await generate();
const env = { WEB_ROOT: await buildDraft(), TOUR_PICTURES: '1' };
const { code } = await run(['e2e/tour/writeCover.ts'], { env, show: true });
process.exit(code);
