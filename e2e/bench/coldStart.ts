import type { BrowserContext, Page } from 'playwright-core';
import { PHONE } from '../support/app.ts';
import { openBrowser } from '../support/browser.ts';
import { lookFor, whenSeen } from './sights.ts';

export type Storage = Awaited<ReturnType<BrowserContext['storageState']>>;

export interface Launch {
  url: string;
  sight: string;
  storage?: Storage;
  slowdown?: number;
  /** Called with the empty page, before `url` is opened in it. */
  prepare?: (page: Page) => Promise<unknown>;
}

const PATIENCE_MS = 90_000;

/** Runs the work in a new browser without caches, then closes the browser. */
export async function withPhone<Result>(
  storageState: Storage | undefined,
  work: (page: Page) => Promise<Result>,
): Promise<Result> {
  const browser = await openBrowser({ isMeasured: true });
  try {
    const screen = { viewport: PHONE, isMobile: true, hasTouch: true, deviceScaleFactor: 2 };
    const page = await browser.newPage({ ...screen, storageState });
    page.setDefaultTimeout(PATIENCE_MS);
    await page.addInitScript(() =>
      Object.assign(globalThis, { testDevice: { push: { permission: 'granted' } } }),
    );
    return await work(page);
  } finally {
    await browser.close();
  }
}

/**
 * Opens a page in a new browser. Calls `measure` with the page and the milliseconds until the
 * element `sight` appeared.
 */
export const coldStart = <Result>(
  { url, sight, storage, slowdown = 1, prepare }: Launch,
  measure: (page: Page, ms: number) => Result | Promise<Result>,
): Promise<Result> =>
  withPhone(storage, async (page) => {
    const cdp = await page.context().newCDPSession(page);
    await cdp.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.addInitScript(lookFor, sight);
    await prepare?.(page);
    await page.goto(url, { waitUntil: 'commit' });
    return measure(page, await whenSeen(page));
  });
