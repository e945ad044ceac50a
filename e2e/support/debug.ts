import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import { SAMPLE, startApp } from './app.ts';
import { askAs, followLink } from './session.ts';
import { button, signIn, takePhone, waitForHome } from './signIn.ts';

export const ADMIN = 'admin@example.com';
export const TESTER = 'tester@example.com';

/** A household of its own, a phone on which that user is signed in, and the ways through the menu. */
export async function openDebug(test: TestContext, email: string, device: object = {}) {
  const app = await startApp(test);
  const page = await takePhone(app, test);
  await page.addInitScript((played) => {
    const inspect = (toured: object) => Object.assign(globalThis, { toured });
    const testDevice = { push: { permission: 'granted' }, inspect, ...played };
    Object.assign(globalThis, { testDevice });
  }, device);
  await page.reload();
  await signIn(page, { ...SAMPLE, email });

  // Covered screens stay in the page, and say the same things.
  const inFront = page.locator(':not([inert] *, [aria-hidden="true"] *, [role=status]):visible');
  const control = (name: string | RegExp) => button(page, name).and(inFront).first();
  const text = (words: string | RegExp) =>
    page.getByText(words, { exact: true }).and(inFront).first();
  const press = async (...names: (string | RegExp)[]) => {
    for (const name of names) await control(name).click();
  };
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
  // The app takes the same link twice in a row for one arrival.
  let visits = 0;

  return {
    app,
    page,
    inFront,
    control,
    text,
    press,
    seeRoute,
    see: (words: string | RegExp) => text(words).waitFor(),
    type: (name: string, value: string) =>
      page.getByRole('textbox', { name }).and(inFront).fill(value),
    ask: await askAs(app, email),
    follow: (path: string) => followLink(page, `${path}?visit=${(visits += 1)}`),
    fail: (operation: string, how: object = { status: 500 }) =>
      app.service('POST', '/test/controls', { user: email, operation, ...how }),
    openMenu: (...presses: (string | RegExp)[]) => press('Settings Menu', 'Debug', ...presses),
    async closeMenu() {
      await press('Close Modal');
      await control('Close Settings Drawer').evaluate((cross: HTMLElement) => cross.click());
      await control('Debug').waitFor({ state: 'detached' });
    },
    /** Does something that restarts the app, and waits until it stands again. */
    async throughRestart(action: () => Promise<unknown> = () => page.reload()) {
      await Promise.all([page.waitForEvent('load'), action()]);
      await waitForHome(page);
    },
  };
}
