import assert from 'node:assert/strict';
import type { Page, Request } from 'playwright-core';
import { type Owner, startApp } from './app.ts';
import { hands } from './hands.ts';
import { waitForHome } from './home.ts';
import { failOnce, sendAs } from './service.ts';
import { followLink } from './session.ts';
import { takePhone } from './signIn.ts';

export const ADMIN = 'admin@example.com';
export const TESTER = 'tester@example.com';

/**
 * Opens a signed-in phone with its own sample data. Returns functions with which the tests of the
 * debug menu control the app.
 */
export async function openDebug(test: Owner, email: string, device: object = {}) {
  const app = await startApp(test);
  const prepare = (phone: Page) =>
    phone.addInitScript((played) => {
      const inspect = (toured: object) => Object.assign(globalThis, { toured });
      const testDevice = { push: { permission: 'granted' }, inspect, ...played };
      Object.assign(globalThis, { testDevice });
    }, device);
  const page = await takePhone(app, test, { user: email, prepare });

  const screen = hands(page, '[aria-hidden="true"] *', '[role=status]');
  const { control, press } = screen;
  const seeRoute = ({ source }: RegExp) =>
    page
      .waitForFunction(
        (pattern) =>
          new RegExp(pattern).test(
            window.toured?.navigationRefs.root?.current?.getCurrentRoute()?.name ?? '',
          ),
        source,
        { polling: 100 },
      )
      .catch(() => assert.fail(`No route like ${source} came to the front`));

  return {
    ...screen,
    app,
    seeRoute,
    ask: await sendAs(app, email),
    follow: (path: string) => followLink(page, path),
    fail: (operation: string, how: object = { status: 500 }) =>
      failOnce(app, operation, { user: email, ...how }),
    openMenu: (...presses: (string | RegExp)[]) => press('Settings Menu', 'Debug', ...presses),
    async closeMenu() {
      await press('Close Modal');
      await control('Close Settings Drawer').evaluate((cross: HTMLElement) => cross.click());
      await control('Debug').waitFor({ state: 'detached' });
    },
    /**
     * Runs an action that sends requests, and returns the session id that these requests contain.
     */
    async sessionIn(action: () => Promise<unknown>): Promise<string> {
      const sessionOf = (request: Request) => request.headers()['x-carvolin-session'] ?? '0';
      const [request] = await Promise.all([
        page.waitForRequest((asked) => sessionOf(asked) !== '0'),
        action(),
      ]);
      return sessionOf(request);
    },
    /** Runs an action that restarts the app, and waits until the app is ready again. */
    async throughRestart(action: () => Promise<unknown> = () => page.reload()) {
      await Promise.all([page.waitForEvent('load'), action()]);
      await waitForHome(page);
    },
  };
}
