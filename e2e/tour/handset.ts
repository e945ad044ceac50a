import type { Browser, BrowserContextOptions, Cookie, Page } from 'playwright-core';
import { waitForArrivals } from '../support/waitForArrivals.ts';
import type { SteeredApp } from './phone.ts';

const VIEWS = {
  light: { colorScheme: 'light', viewport: { width: 360, height: 740 } },
  dark: { colorScheme: 'dark', viewport: { width: 412, height: 915 } },
} as const;

export type ViewName = keyof typeof VIEWS;

/** All that the app keeps on a device. */
export interface Kept {
  items: Record<string, string>;
  cookies: Cookie[];
}

export interface Handset {
  page: Page;
  /** The app that stops share, and what it was started with. */
  running?: { app: SteeredApp; settings: string };
  /** What the sign-in of each user has left on it. */
  signedIn: Map<string, Kept>;
  /** Ends the app, and leaves nothing on the device but this. */
  wipe: (url: string, kept?: Kept) => Promise<void>;
  copy: () => Promise<Kept>;
}

/** A page of the service's origin that runs no code. */
const QUIET_PAGE = '/test/mail';

/** The app stays light until its user lets it follow the device. */
const FOLLOW_DEVICE = { 'velmor-money/theme': JSON.stringify({ colorScheme: 'system' }) };

/** One phone for many stops: wherever the app starts anew, its files are already there. */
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
  await waitForArrivals(page);

  const handset: Handset = {
    page,
    signedIn: new Map(),
    async wipe(url, kept) {
      await handset.running?.app.letGo();
      delete handset.running;
      for (const other of context.pages()) if (other !== page) await other.close();
      await page.mouse.move(0, 0);
      await page.goto(new URL(QUIET_PAGE, url).href);
      await page.evaluate(
        (items) => {
          sessionStorage.clear();
          localStorage.clear();
          for (const [key, value] of Object.entries(items)) localStorage.setItem(key, value);
        },
        { ...kept?.items, ...(view === 'dark' && FOLLOW_DEVICE) },
      );
      await context.clearCookies();
      await context.addCookies(kept?.cookies ?? []);
    },
    copy: async () => ({
      items: await page.evaluate(() => Object.fromEntries(Object.entries<string>(localStorage))),
      cookies: await context.cookies(),
    }),
  };
  return handset;
}
