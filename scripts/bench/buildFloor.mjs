/*
 * Bundles the comparison page for the web as a minified production build. `unlessDone` receives
 * the build step together with a fingerprint of the page's sources and the lock file, and with the
 * path of the finished bundle.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { EXPO, fail, fingerprint, root, run, unlessDone } from '../lib/tools.mjs';

const SOURCE = 'e2e/bench/floor';
const BUNDLE = 'dist/floor/floor.js';

/**
 * Builds a page that shows nothing but a long list. The speed measurements compare the app with
 * this page.
 */
export function buildFloor() {
  return unlessDone('floor', fingerprint([SOURCE, 'package-lock.json']), BUNDLE, async () => {
    console.log('Building the floor.');
    mkdirSync(path.join(root, path.dirname(BUNDLE)), { recursive: true });
    const args = ['export:embed', '--platform', 'web', '--dev', 'false', '--minify', 'true'];
    const files = ['--entry-file', `${SOURCE}/entry.jsx`, '--bundle-output', BUNDLE];
    // Points Expo at the page's own Metro config, so the replacements in the app's config do not
    // apply here.
    const env = {
      NODE_ENV: 'production',
      EXPO_OVERRIDE_METRO_CONFIG: path.join(root, SOURCE, 'metro.config.cjs'),
    };
    const { code, output } = await run([EXPO, ...args, ...files], { env });
    if (code !== 0)
      fail('The floor could not be built. The message above shows where it failed.', output);
  });
}
