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

/** Written once at build time, so that the local service only hands files out. */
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
 * Exports as plain values. By default each is a function, so that a name may change after its module
 * has run; the linter forbids that, and a start spends a tenth of its work on those functions.
 */
const PLAIN_EXPORTS = { EXPO_UNSTABLE_LIVE_BINDINGS: '0' };

/** Leaves out what no module uses, which keeps one core busy for minutes. */
const ONLY_WHAT_IS_USED = {
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
};

/** Where the browser app is built: tests of a change in progress may use a folder of their own. */
export const webRoot = process.env.WEB_ROOT ?? 'dist/web';

const webStamp = `web-${webRoot.replace(/\W+/g, '-')}`;
const webPage = path.join(webRoot, 'index.html');

/** Whether the browser app stands there as its sources are now. */
export const isWebBuilt = () => isDone(webStamp, fingerprint(sources), webPage);

/** For builds that nobody waits for: each further worker would load the same tools first. */
export const FEW_WORKERS = ['--max-workers', '2'];

/** The service finds here what pages still fetch that were open when another build took over. */
const DRAFTS = 'dist/drafts';

/** Sets a build aside before the next one takes its place. */
export function keepForOpenPages(build, former) {
  // One that was broken off has a page, but no code.
  if (!existsSync(path.join(build, '_expo'))) return;
  rmSync(former, { recursive: true, force: true });
  mkdirSync(path.dirname(former), { recursive: true });
  renameSync(build, former);
  utimesSync(former, new Date(), new Date());
}

/** Builds the browser app when its sources have changed. */
export function buildWeb(flags = []) {
  return unlessDone(webStamp, fingerprint(sources), webPage, async () => {
    console.log('Building the app for the browser.');
    keepForOpenPages(path.resolve(root, webRoot), path.join(root, DRAFTS, 'former'));
    const variables = { ...ONLY_WHAT_IS_USED, ...PLAIN_EXPORTS };
    const { code, output } = await bundle('web', webRoot, variables, flags);
    if (code !== 0) fail('The app could not be built; the message above names the place.', output);
    joinChunks(path.resolve(root, webRoot));
    compress(path.resolve(root, webRoot));
  });
}

/** Bytes, gzipped, of the scripts that stand before the dashboard's first figure: the page names them. */
export function sizeOfFirstDownload() {
  const folder = path.resolve(root, webRoot);
  const page = readFileSync(path.join(folder, 'index.html'), 'utf8');
  return page
    .match(/(?<=(src|href)=")[^"]+\.js(?=")/g)
    .reduce((sum, file) => sum + statSync(path.join(folder, `${file}.gz`)).size, 0);
}

const DRAFT_LIFETIME_MS = 20 * 60_000;

/** Of those that nobody serves any more the last one stays: its pages may be open since yesterday. */
export function clearDrafts(folder) {
  const unused = readdirSync(folder)
    .map((name) => path.join(folder, name))
    .map((draft) => ({ draft, touched: statSync(draft).mtimeMs }))
    .filter(({ touched }) => Date.now() - touched > DRAFT_LIFETIME_MS)
    .sort((one, other) => other.touched - one.touched);
  for (const { draft } of unused.slice(1)) rmSync(draft, { recursive: true, force: true });
}

/**
 * The browser app without the shrinking that takes most of a build's time; answers its folder. Each
 * state of the sources has a folder of its own, so that no run takes the files from under another.
 */
export async function buildDraft() {
  const state = fingerprint(sources);
  const folder = `${DRAFTS}/${state.slice(0, 12)}`;
  await unlessDone('draft', state, path.join(folder, 'index.html'), async () => {
    console.log('Building the app for the browser. This takes about a minute.');
    const { code, output } = await bundle('web', folder, {}, ['--no-minify']);
    if (code !== 0) fail('The app could not be built; the message above names the place.', output);
    clearDrafts(path.join(root, DRAFTS));
  });
  return folder;
}

/** The Android app's code as Hermes bytecode, as a release build would contain it. */
export const bundleAndroid = () =>
  bundle(
    'android',
    'dist/android',
    { EXPO_PUBLIC_SERVICE_ORIGIN: 'https://service.invalid' },
    FEW_WORKERS,
  );

/** A page with every component in every variant, for development and its tests. */
export function buildGallery(folder = process.env.GALLERY_ROOT ?? 'dist/gallery') {
  const name = `gallery-${folder.replace(/\W+/g, '-')}`;
  return unlessDone(name, fingerprint(sources), path.join(folder, 'index.html'), async () => {
    const variables = { EXPO_PUBLIC_GALLERY: '1' };
    const { code, output } = await bundle('web', folder, variables, ['--no-minify']);
    if (code !== 0) {
      fail('The gallery could not be built; the message above names the place.', output);
    }
  });
}
