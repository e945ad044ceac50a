import { randomUUID } from 'node:crypto';
import { setTimeout as delay } from 'node:timers/promises';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { openBrowser } from './browser.ts';
import { doubleTapButtons } from './doubleTap.ts';
import { NOT_READ_ALOUD } from './hands.ts';
import { signInBefore, waitForHome } from './home.ts';
import { startHousehold } from './startHousehold.ts';
import { delayPressesOnNewPages } from './delayPressesOnNewPages.ts';

export const SAMPLE = { email: 'sam@example.com', password: 'household' };

/**
 * The first screen for tests that do not need the dashboard. Rendering the dashboard takes most of
 * the time that the app needs to start.
 */
export const SCREEN_WITHOUT_DASHBOARD = '/dashboard/grow';

export const PHONE = { width: 412, height: 915 };

export interface PhoneOptions {
  dark?: boolean;
  /** A user who is already signed in on the phone. If missing, the phone is new. */
  user?: string | undefined;
  /** The id by which the service knows the phone. */
  device?: string;
  /** The link that opens the app. Defaults to the dashboard. */
  link?: string;
  /**
   * Opens the app at an address that the browser treats as insecure. On such a page, features such
   * as the clipboard are missing.
   */
  isRemote?: boolean | undefined;
  /** Runs before the app starts for the first time. */
  prepare?: ((page: Page) => Promise<unknown>) | undefined;
}

export interface TestApp {
  url: string;
  browser: Browser;
  /** Opens the app on a new phone, with its own storage, cookies and device id. */
  openPhone: (options?: PhoneOptions) => Promise<Page>;
  /** Sends a request to the service, for example to one of its test controls. */
  service: <Answer = unknown>(method: string, route: string, body?: object) => Promise<Answer>;
  /**
   * Restarts the service with the same address and data file. Data that it keeps only in memory is
   * lost.
   */
  restartService: () => Promise<void>;
}

/** Anything that can run `cleanUp` at its end: a single test, or a whole test file. */
export interface Owner {
  after: (cleanUp: () => Promise<void>) => void;
}

let shared: Promise<Browser> | undefined;
let users = 0;

/** Returns the browser that all tests of a file share. It closes once no test uses it anymore. */
function borrowBrowser(): Promise<Browser> {
  users += 1;
  return (shared ??= openBrowser());
}

async function returnBrowser(): Promise<void> {
  users -= 1;
  // Keeps the browser open for a moment, so that the next test can use it instead of starting a new
  // one.
  await delay(50);
  if (users > 0 || !shared) return;
  const browser = shared;
  shared = undefined;
  await (await browser).close();
}

/** Lets `getByText` ignore the hidden copies of messages that the app adds for screen readers. */
function onlyWhatIsSeen(page: Page): void {
  const getByText = page.getByText.bind(page);
  page.getByText = (...words) => getByText(...words).locator(NOT_READ_ALOUD);
}

/** Starts a service with its own sample data, and a browser for the app. */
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
      await delayPressesOnNewPages(page);
      onlyWhatIsSeen(page);
      await doubleTapButtons(page);
      await prepare?.(page);
      await page.goto(address.href);
      if (user) await waitForHome(page);
      return page;
    },
  };
}
