// Lets plain Node import the app's own modules, except for components. Fakes replace third-party
// SDKs.

import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { fileURLToPath, pathToFileURL } from 'node:url';

const ROOT = new URL('../../', import.meta.url);
/**
 * The order decides: if both `api.fake.ts` and `api.ts` exist, the fake is loaded.
 */
const EXTENSIONS = ['.fake.ts', '.ts'];

function findModule(specifier, parentURL) {
  const base = specifier.startsWith('~/')
    ? new URL(`app/${specifier.slice(2)}`, ROOT)
    : new URL(specifier, parentURL);
  const path = fileURLToPath(base);
  const extension = EXTENSIONS.find((candidate) => existsSync(path + candidate));
  // Is undefined if neither file exists, so the hook below hands the import on to Node's own
  // resolution.
  return extension && pathToFileURL(path + extension).href;
}

registerHooks({
  resolve(specifier, context, nextResolve) {
    const isOwn = specifier.startsWith('~/') || (specifier.startsWith('.') && context.parentURL);
    const url = isOwn && findModule(specifier, context.parentURL);
    // `shortCircuit` is required, because Node throws if a hook returns without calling
    // `nextResolve` or setting it.
    return url
      ? { url, format: 'module-typescript', shortCircuit: true }
      : nextResolve(specifier, context);
  },
});
