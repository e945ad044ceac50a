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

/** Unpacked aside and moved, since other test files start their browsers meanwhile. */
function unpackBundled(): string {
  const folder = path.join(LOCAL, 'chromium');
  if (existsSync(folder)) return path.join(folder, 'chromium');
  mkdirSync(LOCAL, { recursive: true });
  const aside = mkdtempSync(`${folder}-`);
  const copy = `${aside}-copy`;
  const unpack = "import('@sparticuz/chromium').then(({ default: it }) => it.executablePath())";
  const { status, stderr } = spawnSync(process.execPath, ['--eval', unpack], {
    // That is where it unpacks to.
    env: { ...process.env, TMPDIR: aside },
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`Chromium could not be unpacked: ${stderr}`);
  // What was written bit by bit lies in memory in small pages: the browser would take a sixth more work.
  cpSync(aside, copy, { recursive: true });
  rmSync(aside, { recursive: true });
  try {
    renameSync(copy, folder);
  } catch {
    // Another was faster.
    rmSync(copy, { recursive: true });
  }
  return path.join(folder, 'chromium');
}

/**
 * The one that came with the packages, else a fetched one: what a machine has of its own draws and
 * moves otherwise, and takes longer.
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
  // By this name the service answers, too, and a browser takes it for another machine's.
  '--host-resolver-rules=MAP 10.0.2.2 127.0.0.1',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

/** The machine's fonts and one for emoji, which a bare Linux draws as boxes; a phone has them. */
function fontSettings(): string {
  const emoji = createRequire(import.meta.url).resolve(
    '@expo-google-fonts/noto-color-emoji/package.json',
  );
  const folder = path.join(LOCAL, 'fonts');
  const file = path.join(folder, 'fonts.conf');
  mkdirSync(folder, { recursive: true });
  // Written aside and moved, since other test files start their browsers meanwhile.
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
 * A test's page lives too short for optimised code to repay the making of it. With more room for what
 * is soon dropped, it clears up less often, and needs no helpers for that.
 */
const SHORT_LIVED =
  '--js-flags=--max-opt=1 --single-threaded-gc --min-semi-space-size=32 --max-semi-space-size=64';

/** Fewer processes have less to tell each other. The launcher's own features must be named again. */
const TOGETHER = [
  '--in-process-gpu',
  '--enable-features=NetworkServiceInProcess2,CDPScreenshotNewSurface',
];

export async function openBrowser({ isMeasured = false } = {}): Promise<Browser> {
  const executablePath = executable();
  const env = { ...process.env, FONTCONFIG_FILE: fontSettings() };
  const args = isMeasured ? FLAGS : [...FLAGS, ...TOGETHER, SHORT_LIVED];
  // With bars, as on most desktops: they would take room from the phone.
  const ignoreDefaultArgs = ['--hide-scrollbars'];
  const launch = () => chromium.launch({ executablePath, args, env, ignoreDefaultArgs });
  // On a busy machine it now and then crashes while it starts.
  const browser = await launch().catch(launch);
  const newContext = browser.newContext.bind(browser);
  browser.newContext = async (options) => {
    const context = await newContext(options);
    await context.addInitScript(shiftDate, clockOffset);
    return context;
  };
  return browser;
}
