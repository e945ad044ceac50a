import type { Page } from 'playwright-core';
import { followLink } from '../support/session.ts';
import { swipeRow } from '../support/swipeRow.ts';
import { examine, type Sight } from './examine.ts';
import { frontOf, type State } from './frontOf.ts';
import type { Step } from './Stop.ts';
import { IN_FRONT } from '../support/hands.ts';

interface Navigator {
  isReady: () => boolean;
  getRootState: () => State | undefined;
  resetRoot: (state: State) => void;
  getState: () => { index: number };
  dispatch: (action: object) => void;
  getCurrentRoute: () => { name: string } | undefined;
  popTo: (route: string) => void;
}

interface LogEntry {
  level: string;
  message: string;
  context: { error?: unknown };
}

interface Toured {
  navigationRefs: Record<string, { current: Navigator | null } | undefined>;
  closeMoreMenu: () => void;
  addLogSink: (sink: (entry: LogEntry) => void) => void;
  askAnew: () => void;
  keepState: () => () => boolean;
}

declare global {
  interface Window {
    toured?: Toured;
    putBack?: (() => boolean) | undefined;
  }
}

const CALLBACK = '[callback]';
const WATCHED = ['pageerror', 'console', 'request', 'requestfinished', 'requestfailed'];
const PATIENCE_MS = 20_000;
const STILL_MS = 350;
const LIFTING_MS = 500;
/**
 * If a screen has fewer characters, the tour waits longer, because the content below the header may
 * still be missing.
 */
const HEADER_LENGTH = 25;

/**
 * Runs in the page before the app starts. Gives the tour access to the app's navigation, and writes
 * errors from the app's log to the console.
 */
function connect(device: object): void {
  Object.assign(globalThis, {
    testDevice: {
      push: { permission: 'granted' },
      ...device,
      inspect(app: Toured) {
        window.toured = app;
        app.addLogSink(({ level, message, context }) => {
          if (level !== 'error') return;
          const { error } = context;
          console.error(message, error instanceof Error ? error.stack : JSON.stringify(context));
        });
      },
    },
  });
}

export type SteeredApp = Awaited<ReturnType<typeof steer>>;

/** Prepares a page so that the tour can control and watch it. */
export async function steer(page: Page, device: object) {
  const errors: string[] = [];
  const pending = new Set<unknown>();
  page.setDefaultTimeout(PATIENCE_MS);
  page.on('pageerror', (error) => errors.push(`Uncaught: ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    if (message.type() === 'error')
      errors.push(`Logged: ${message.text()} ${message.location().url}`);
  });
  page.on('request', (request) => request.url().includes('/events/') || pending.add(request));
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  const connection = await page.addInitScript(connect, device);

  async function letGo(): Promise<void> {
    for (const event of WATCHED) page.removeAllListeners(event);
    await connection.dispose();
  }

  /**
   * Waits until `isWanted` is true and the screen has stopped changing. Returns what the screen
   * then shows.
   */
  async function settle(isWanted: (sight: Sight) => boolean = () => true): Promise<Sight> {
    const deadline = Date.now() + PATIENCE_MS;
    let last = '';
    let since = Date.now();
    for (;;) {
      const sight = await page.evaluate(examine);
      const now = JSON.stringify(sight);
      if (now !== last || pending.size > 0) [last, since] = [now, Date.now()];
      const isStill =
        Date.now() - since >= (sight.text.length < HEADER_LENGTH ? 5 * STILL_MS : STILL_MS);
      if ((isStill && (isWanted(sight) || errors.length > 0)) || Date.now() > deadline)
        return sight;
      await page.waitForTimeout(STILL_MS / 2);
    }
  }

  /**
   * Closes the pages that greet a user after a sign-in, because they would cover the screen to
   * test.
   */
  const closePopUps = () =>
    page.evaluate(() => {
      const modals = window.toured?.navigationRefs.appModal?.current;
      if (modals && modals.getState().index > 0) modals.dispatch({ type: 'POP_TO_TOP' });
    });

  let start: State | undefined;

  /** Stores the current screen and the app's state, so that `goToStart` can restore them. */
  async function markStart(): Promise<void> {
    const state = await page.evaluate(() => {
      window.putBack = window.toured?.keepState();
      return window.toured?.navigationRefs.root?.current?.getRootState();
    });
    start = state && frontOf(state);
  }

  /**
   * Goes back to the screen and the state that `markStart` stored. Returns false if a user has
   * signed in or out since, because the app then has to restart.
   */
  async function goToStart(): Promise<boolean> {
    errors.length = 0;
    await page.evaluate((state) => {
      window.toured?.closeMoreMenu();
      window.toured?.navigationRefs.root?.current?.resetRoot(state!);
    }, start);
    // Restores the app's state only after the other pages have closed, because a closing page may
    // still mark its tips as dismissed.
    return page.evaluate(() => window.putBack?.() ?? false);
  }

  /**
   * Makes the app request all data again, for a visit with other experiment variants or new data. A
   * restart would take longer.
   */
  async function askAnew(): Promise<void> {
    await page.evaluate(() => window.toured?.askAnew());
    await settle();
    await closePopUps();
    await markStart();
  }

  const open = (name: string, params: object | undefined) =>
    page.evaluate(
      ([route, json, callback]) => {
        const revive = (_: string, value: unknown) => (value === callback ? () => {} : value);
        const payload = {
          name: route,
          params: json ? (JSON.parse(json, revive) as object) : undefined,
        };
        window.toured?.navigationRefs.root?.current?.dispatch({ type: 'NAVIGATE', payload });
      },
      [
        name,
        JSON.stringify(params, (_, value) => (typeof value === 'function' ? CALLBACK : value)),
        CALLBACK,
      ] as const,
    );

  const control = (name: string | RegExp) =>
    page
      .getByLabel(name, { exact: true })
      .or(page.getByText(name, { exact: true }))
      .locator(IN_FRONT)
      .first();

  /**
   * Repeats `act` if it fails, because the first try may find a control on a screen that is
   * closing.
   */
  async function retry(act: (timeout: number) => Promise<void>): Promise<void> {
    const deadline = Date.now() + PATIENCE_MS;
    for (let timeout = 2_000; ; timeout *= 2) {
      try {
        return await act(timeout);
      } catch (error) {
        if (Date.now() > deadline) throw error;
      }
    }
  }

  async function click(name: string | RegExp, delay = 0): Promise<void> {
    // Repeats only the trial, which checks whether the control can be pressed. Repeating a real
    // press could press the control twice.
    await retry((timeout) => control(name).click({ trial: true, timeout }));
    await control(name).click({ delay });
  }

  async function drag(name: string | RegExp): Promise<void> {
    await retry((timeout) => control(name).hover({ timeout }));
    const { x, y, width, height } = (await control(name).boundingBox())!;
    await page.mouse.down();
    await page.waitForTimeout(LIFTING_MS);
    await page.mouse.move(x + width / 2, y + height * 1.1, { steps: 8 });
  }

  async function take(step: Step): Promise<void> {
    if ('open' in step) await open(step.open, step.params);
    else if ('press' in step) await click(step.press);
    else if ('hold' in step) {
      // Waits, because a page that is still rendering its first rows treats a long press as a short
      // one.
      await settle();
      await click(step.hold, 900);
    } else if ('swipe' in step) await swipeRow(control(step.swipe), -150);
    else if ('drag' in step) await drag(step.drag);
    else if ('see' in step)
      await control(step.see).evaluate((seen) => seen.scrollIntoView({ block: 'center' }));
    else if ('fill' in step) {
      const fields = page.locator('input, textarea');
      const named = page.getByLabel(step.fill, { exact: true }).and(fields);
      await named.locator(IN_FRONT).first().fill(step.text);
    } else await followLink(page, step.link);
  }

  return { errors, settle, closePopUps, markStart, goToStart, askAnew, take, letGo };
}
