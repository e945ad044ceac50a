import { randomUUID } from 'node:crypto';
import { setTimeout as delay } from 'node:timers/promises';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { openBrowser } from './browser.ts';
import { takeFinger } from './doubleTap.ts';
import { NOT_READ_ALOUD } from './hands.ts';
import { signInBefore, waitForHome } from './home.ts';
import { startHousehold } from './startHousehold.ts';
import { waitForArrivals } from './waitForArrivals.ts';

export const SAMPLE = { email: 'sam@example.com', password: 'household' };

/** For flows that lead elsewhere: the dashboard takes more work than the rest of a start. */
export const BESIDE_DASHBOARD = '/dashboard/grow';

export const PHONE = { width: 412, height: 915 };

export interface PhoneOptions {
  dark?: boolean;
  /** Has signed in on it before: the app opens on their home. Otherwise it is a new phone. */
  user?: string | undefined;
  /** The service knows the phone by it. */
  device?: string;
  /** The link that launches the app; without one it opens on the dashboard. */
  link?: string;
  /** Opens the service as another machine's, over plain http, where browsers keep much back. */
  isRemote?: boolean | undefined;
  /** Done before the app starts for the first time. */
  prepare?: ((page: Page) => Promise<unknown>) | undefined;
}

export interface TestApp {
  url: string;
  browser: Browser;
  /** A phone of its own: storage, cookies and device id are shared with no other. */
  openPhone: (options?: PhoneOptions) => Promise<Page>;
  /** Asks or steers the service; see its table of test controls. */
  service: <Answer = unknown>(method: string, route: string, body?: object) => Promise<Answer>;
  /** On the same address and data file; what it held in memory is gone. */
  restartService: () => Promise<void>;
}

/** Who ends it: one test, or the file for all of its tests. */
export interface Owner {
  after: (cleanUp: () => Promise<void>) => void;
}

let shared: Promise<Browser> | undefined;
let users = 0;

/** All tests of a file use one browser: whoever is the last to need it ends it. */
function borrowBrowser(): Promise<Browser> {
  users += 1;
  return (shared ??= openBrowser());
}

async function returnBrowser(): Promise<void> {
  users -= 1;
  // The next test begins within this time.
  await delay(50);
  if (users > 0 || !shared) return;
  const browser = shared;
  shared = undefined;
  await (await browser).close();
}

/** A moment after a message appears, the page also holds what is read aloud of it. */
function onlyWhatIsSeen(page: Page): void {
  const getByText = page.getByText.bind(page);
  page.getByText = (...words) => getByText(...words).locator(NOT_READ_ALOUD);
}

/** The app as a user has it, against a service with a household of its own. */
export async function startApp(test: Owner): Promise<TestApp> {
  const borrowed = borrowBrowser();
  const { url, service, restartService, close } = await startHousehold();
  const browser = await borrowed;
  const contexts: BrowserContext[] = [];

  test.after(async () => {
    for (const context of contexts) await context.close();
    void returnBrowser();
    await close();
  });

  return {
    url,
    browser,
    service,
    restartService,
    async openPhone(options = {}) {
      const { dark = false, user, device = randomUUID(), link = '/', isRemote, prepare } = options;
      const address = new URL(link, url);
      if (isRemote) address.hostname = '10.0.2.2';
      const { storage = {} } = user
        ? await signInBefore(url, device, { ...SAMPLE, email: user })
        : {};
      const localStorage = Object.entries(storage).map(([name, value]) => ({ name, value }));
      const context = await browser.newContext({
        viewport: PHONE,
        colorScheme: dark ? 'dark' : 'light',
        reducedMotion: 'reduce',
        hasTouch: true,
        storageState: { cookies: [], origins: [{ origin: address.origin, localStorage }] },
      });
      contexts.push(context);
      const page = await context.newPage();
      await waitForArrivals(page);
      onlyWhatIsSeen(page);
      await takeFinger(page);
      await prepare?.(page);
      await page.goto(address.href);
      if (user) await waitForHome(page);
      return page;
    },
  };
}
