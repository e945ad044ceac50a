// `npm run gallery` writes pictures of every component in every variant.
// `npm run gallery -- Buttons` writes only the pictures of one family of components.
// `--quick` uses only one width and one text size.
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { buildGallery } from './lib/bundles.mjs';
import { generate, install, root, run } from './lib/tools.mjs';

await install();
await generate();
await buildGallery();
mkdirSync(path.join(root, '.local/gallery'), { recursive: true });
const { code } = await run(['e2e/support/writeGallery.ts', ...process.argv.slice(2)], {
  show: true,
});
process.exit(code);
