import {
  existsSync,
  mkdirSync,
  readFileSync,
  readdirSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import { copyPdfReader } from './copyPdfReader.mjs';
import { joinChunks } from './joinChunks.mjs';
import { EXPO, fail, fingerprint, isDone, root, run, unlessDone } from './tools.mjs';

const sources = [
  'app',
  'public',
  'schema',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/lib/bundles.mjs',
  'scripts/lib/importDirectly.cjs',
  'scripts/lib/joinChunks.mjs',
  'scripts/lib/requireReleaseAddress.cjs',
  'scripts/shrink-once',
];

/** Compresses the files at build time, so that the local service only has to send them. */
function compress(folder) {
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile() || !/\.(js|html|json|css|svg|ttf)$/.test(entry.name)) continue;
    const file = path.join(entry.parentPath ?? entry.path, entry.name);
    const content = readFileSync(file);
    writeFileSync(`${file}.gz`, gzipSync(content, { level: 9 }));
    const quality = { [constants.BROTLI_PARAM_QUALITY]: 7 };
    writeFileSync(`${file}.br`, brotliCompressSync(content, { params: quality }));
  }
}

async function bundle(platform, output, variables = {}, flags = []) {
  rmSync(path.resolve(root, output), { recursive: true, force: true });
  const args = ['export', '--platform', platform, '--output-dir', output, ...flags];
  const env = { CI: '1', NODE_ENV: 'production', ...variables };
  const result = await run([EXPO, ...args], { env });
  if (platform === 'web' && result.code === 0) await copyPdfReader(output);
  return result;
}

/**
 * Turns off live bindings, because they slow down the start of the app. Only exports that change
 * later need them, and the linter forbids such exports.
 */
const PLAIN_EXPORTS = { EXPO_UNSTABLE_LIVE_BINDINGS: '0' };

/** Leaves unused code out of the build. That takes minutes, so quick builds do not do it. */
const ONLY_WHAT_IS_USED = {
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
};

/**
 * The folder of the browser build. `WEB_ROOT` can name another folder, for example that of a quick
 * build.
 */
export const webRoot = process.env.WEB_ROOT ?? 'dist/web';

const webStamp = `web-${webRoot.replace(/\W+/g, '-')}`;
const webPage = path.join(webRoot, 'index.html');

/** Returns whether the browser build exists and matches the current sources. */
export const isWebBuilt = () => isDone(webStamp, fingerprint(sources), webPage);

/**
 * Limits the worker processes of a build that runs at the same time as the tests. Each worker first
 * has to load all build tools, which slows the tests down.
 */
export const FEW_WORKERS = ['--max-workers', '2'];

/**
 * The folder for quick builds and the previous full build. Browser tabs that still show an older
 * build load their files from here.
 */
const DRAFTS = 'dist/drafts';

/**
 * Moves a build away before the next one replaces it, so that open pages can still load its files.
 */
export function keepForOpenPages(build, former) {
  // Does not keep an interrupted build, which has a page but no code.
  if (!existsSync(path.join(build, '_expo'))) return;
  rmSync(former, { recursive: true, force: true });
  mkdirSync(path.dirname(former), { recursive: true });
  renameSync(build, former);
  utimesSync(former, new Date(), new Date());
}

/** Builds the browser app if its sources have changed. */
export function buildWeb(flags = []) {
  return unlessDone(webStamp, fingerprint(sources), webPage, async () => {
    console.log('Building the app for the browser.');
    keepForOpenPages(path.resolve(root, webRoot), path.join(root, DRAFTS, 'former'));
    const variables = { ...ONLY_WHAT_IS_USED, ...PLAIN_EXPORTS };
    const { code, output } = await bundle('web', webRoot, variables, flags);
    if (code !== 0)
      fail('The app could not be built. The message above shows where it failed.', output);
    joinChunks(path.resolve(root, webRoot));
    compress(path.resolve(root, webRoot));
  });
}

/**
 * Returns the gzipped size in bytes of the scripts that load before the dashboard shows its first
 * amount. `index.html` names all of them.
 */
export function sizeOfFirstDownload() {
  const folder = path.resolve(root, webRoot);
  const page = readFileSync(path.join(folder, 'index.html'), 'utf8');
  return page
    .match(/(?<=(src|href)=")[^"]+\.js(?=")/g)
    .reduce((sum, file) => sum + statSync(path.join(folder, `${file}.gz`)).size, 0);
}

const DRAFT_LIFETIME_MS = 20 * 60_000;

/**
 * Deletes the builds that no running service uses, except for the most recent one. A browser tab
 * may still show that build.
 */
export function clearDrafts(folder) {
  const unused = readdirSync(folder)
    .map((name) => path.join(folder, name))
    .map((draft) => ({ draft, touched: statSync(draft).mtimeMs }))
    .filter(({ touched }) => Date.now() - touched > DRAFT_LIFETIME_MS)
    .sort((one, other) => other.touched - one.touched);
  for (const { draft } of unused.slice(1)) rmSync(draft, { recursive: true, force: true });
}

/**
 * Builds the browser app and returns the build's folder. Saves time by not minifying the code. Each
 * version of the sources has its own folder, so that runs do not replace each other's files.
 */
export async function buildDraft() {
  const state = fingerprint(sources);
  const folder = `${DRAFTS}/${state.slice(0, 12)}`;
  await unlessDone('draft', state, path.join(folder, 'index.html'), async () => {
    console.log('Building the app for the browser. This takes about a minute.');
    const { code, output } = await bundle('web', folder, {}, ['--no-minify']);
    if (code !== 0)
      fail('The app could not be built. The message above shows where it failed.', output);
    clearDrafts(path.join(root, DRAFTS));
  });
  return folder;
}

/** Builds the Android app's code as Hermes bytecode, as a release build would contain it. */
export const bundleAndroid = () =>
  bundle(
    'android',
    'dist/android',
    { EXPO_PUBLIC_SERVICE_ORIGIN: 'https://service.invalid' },
    FEW_WORKERS,
  );

/**
 * Builds a page with every component in every variant. Developers look at it, and the gallery tests
 * check it.
 */
export function buildGallery(folder = process.env.GALLERY_ROOT ?? 'dist/gallery') {
  const name = `gallery-${folder.replace(/\W+/g, '-')}`;
  return unlessDone(name, fingerprint(sources), path.join(folder, 'index.html'), async () => {
    const variables = { EXPO_PUBLIC_GALLERY: '1' };
    const { code, output } = await bundle('web', folder, variables, ['--no-minify']);
    if (code !== 0) {
      fail('The gallery could not be built. The message above shows where it failed.', output);
    }
  });
}
