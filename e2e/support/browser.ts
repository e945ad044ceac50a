import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { chromium, type Browser } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];

function onPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return folders
    .flatMap((folder) => NAMES.map((name) => path.join(folder, name)))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

/** The machine's own Chromium, else the one that came with the packages, else a fetched one. */
async function executable(): Promise<string> {
  const own = process.env.CHROMIUM ?? onPath();
  if (own) return own;
  if (process.platform === 'linux' && process.arch === 'x64') {
    const { default: bundled } = await import('@sparticuz/chromium');
    return bundled.executablePath();
  }
  const fetched = chromium.executablePath();
  try {
    accessSync(fetched, constants.X_OK);
  } catch {
    const { status } = spawnSync('playwright-core', ['install', 'chromium'], { stdio: 'inherit' });
    if (status !== 0) {
      throw new Error(
        'No Chromium was found and none could be fetched: install one, or name it in CHROMIUM.',
      );
    }
  }
  return fetched;
}

const FLAGS = [
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

export async function openBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: await executable(), args: FLAGS });
}
