import { spawnSync } from 'node:child_process';
import {
  accessSync,
  constants,
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';
import { clockOffset, shiftDate } from '../../service/testClock.ts';

const LOCAL = path.resolve(import.meta.dirname, '../../.local');

/**
 * Unpacks the browser into a temporary folder, and renames this folder once it is complete.
 * Otherwise, another test file could start a browser that is only partly unpacked.
 */
function unpackBundled(): string {
  const folder = path.join(LOCAL, 'chromium');
  if (existsSync(folder)) return path.join(folder, 'chromium');
  mkdirSync(LOCAL, { recursive: true });
  const aside = mkdtempSync(`${folder}-`);
  const copy = `${aside}-copy`;
  const unpack = "import('@sparticuz/chromium').then(({ default: it }) => it.executablePath())";
  const { status, stderr } = spawnSync(process.execPath, ['--eval', unpack], {
    // The package unpacks the browser into the folder `TMPDIR`.
    env: { ...process.env, TMPDIR: aside },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`Chromium could not be unpacked: ${stderr}`);
  // Copies the unpacked files, because the browser runs faster from the copies. The package writes
  // the originals in small pieces, which slows the browser down.
  cpSync(aside, copy, { recursive: true });
  rmSync(aside, { recursive: true });
  try {
    renameSync(copy, folder);
  } catch {
    // Another test file has already unpacked the browser, so this copy is not needed.
    rmSync(copy, { recursive: true });
  }
  return path.join(folder, 'chromium');
}

/**
 * Returns the path of the browser for the tests. Set `CHROMIUM` to use another Chromium, which may
 * be slower or render differently.
 */
function executable(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  if (process.platform === 'linux' && process.arch === 'x64') {
    return unpackBundled();
  }
  const fetched = chromium.executablePath();
  try {
    accessSync(fetched, constants.X_OK);
  } catch {
    const kit = createRequire(import.meta.url).resolve('playwright-core/package.json');
    const install = [path.join(path.dirname(kit), 'cli.js'), 'install', 'chromium'];
    const { status } = spawnSync(process.execPath, install, { stdio: 'inherit' });
    if (status !== 0) {
      throw new Error('No Chromium could be fetched: name one that you have in CHROMIUM.');
    }
  }
  return fetched;
}

const FLAGS = [
  // Lets tests open the app at an address that the browser treats as insecure. There, features such
  // as the clipboard are missing.
  '--host-resolver-rules=MAP 10.0.2.2 127.0.0.1',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

/**
 * Returns a font configuration with the machine's fonts and an emoji font. Without it, Linux may
 * show boxes where a phone shows emoji.
 */
function fontSettings(): string {
  const emoji = createRequire(import.meta.url).resolve(
    '@expo-google-fonts/noto-color-emoji/package.json',
  );
  const folder = path.join(LOCAL, 'fonts');
  const file = path.join(folder, 'fonts.conf');
  mkdirSync(folder, { recursive: true });
  // Writes the file under another name, and renames it once it is complete. Otherwise, a browser
  // that another test file starts could read an incomplete file.
  writeFileSync(
    `${file}.${process.pid}`,
    `<fontconfig>
      <include ignore_missing="yes">/etc/fonts/fonts.conf</include>
      <dir>${path.dirname(emoji)}</dir>
      <dir>${process.env.FONTCONFIG_PATH ?? folder}</dir>
      <cachedir>${folder}</cachedir>
    </fontconfig>`,
  );
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

/**
 * Skips expensive optimizations of the code, because a test closes its page too early to gain from
 * them. Also reserves more memory for new objects, so that the browser collects garbage less often.
 */
const SHORT_LIVED =
  '--js-flags=--max-opt=1 --single-threaded-gc --min-semi-space-size=32 --max-semi-space-size=64';

/**
 * Runs the browser in fewer processes, which makes it faster. `CDPScreenshotNewSurface` is repeated
 * from Playwright's own flag, because Chromium uses only the last `--enable-features`.
 */
const TOGETHER = [
  '--in-process-gpu',
  '--enable-features=NetworkServiceInProcess2,CDPScreenshotNewSurface',
];

export async function openBrowser({ isMeasured = false } = {}): Promise<Browser> {
  const executablePath = executable();
  const env = { ...process.env, FONTCONFIG_FILE: fontSettings() };
  const args = isMeasured ? FLAGS : [...FLAGS, ...TOGETHER, SHORT_LIVED];
  // Shows scroll bars, which Playwright hides by default. Otherwise, tests could not notice if the
  // app's scroll bars take up space.
  const ignoreDefaultArgs = ['--hide-scrollbars'];
  const launch = () => chromium.launch({ executablePath, args, env, ignoreDefaultArgs });
  // Tries twice, because the browser sometimes crashes at its start on a busy machine.
  const browser = await launch().catch(launch);
  const newContext = browser.newContext.bind(browser);
  browser.newContext = async (options) => {
    const context = await newContext(options);
    await context.addInitScript(shiftDate, clockOffset);
    return context;
  };
  return browser;
}
