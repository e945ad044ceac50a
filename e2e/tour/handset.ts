import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { delayPressesOnNewPages } from '../support/delayPressesOnNewPages.ts';
import type { SteeredApp } from './phone.ts';
import type { Step } from './Stop.ts';

const VIEWS = {
  light: { colorScheme: 'light', viewport: { width: 360, height: 740 } },
  dark: { colorScheme: 'dark', viewport: { width: 412, height: 915 } },
} as const;

export type ViewName = keyof typeof VIEWS;

export interface Handset {
  page: Page;
  /**
   * The running app, and the steps that led to its current screen. A later visit with the same
   * `start` reuses the app. With the same `settings`, it also reuses the loaded data.
   */
  running?: { app: SteeredApp; start: string; settings: string; steps: Step[] };
  /** Stops watching the app, so that its later errors are ignored. */
  letGo: () => Promise<void>;
  /** Closes the app and clears the phone's storage, which then contains only `storage`. */
  wipe: (url: string, storage?: Record<string, string>) => Promise<void>;
}

/**
 * The phone's storage is cleared on this page, because it has the same origin as the app but does
 * not run the app.
 */
const QUIET_PAGE = '/test/mail';

/**
 * Lets the app follow the device's light or dark mode, as if the user had chosen that. Otherwise,
 * the app would stay in light mode.
 */
const FOLLOW_DEVICE = { 'velmor-money/theme': JSON.stringify({ colorScheme: 'system' }) };

/**
 * Opens one phone for many visits of the tour, so that the browser loads the app's files only once.
 */
export async function openHandset(
  browser: Browser,
  view: ViewName,
  screen?: Pick<BrowserContextOptions, 'viewport' | 'deviceScaleFactor'>,
): Promise<Handset> {
  const context = await browser.newContext({
    ...VIEWS[view],
    ...screen,
    reducedMotion: 'reduce',
    hasTouch: true,
  });
  const page = await context.newPage();
  await delayPressesOnNewPages(page);

  const handset: Handset = {
    page,
    async letGo() {
      await handset.running?.app.letGo();
      delete handset.running;
    },
    async wipe(url, storage) {
      await handset.letGo();
      for (const other of context.pages()) if (other !== page) await other.close();
      await page.mouse.move(0, 0);
      await page.goto(new URL(QUIET_PAGE, url).href);
      await page.evaluate(
        async (items) => {
          for (const { name } of await indexedDB.databases()) indexedDB.deleteDatabase(name!);
          sessionStorage.clear();
          localStorage.clear();
          for (const [key, value] of Object.entries(items)) localStorage.setItem(key, value);
        },
        { ...storage, ...(view === 'dark' && FOLLOW_DEVICE) },
      );
      await context.clearCookies();
    },
  };
  return handset;
}
