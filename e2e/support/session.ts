import type { Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';

/**
 * Simulates a phone that allows push notifications. `device` can contain further settings of the
 * phone.
 */
export const withPushes =
  (device: object = {}) =>
  (page: Page): Promise<unknown> =>
    page.addInitScript((testDevice) => Object.assign(globalThis, { testDevice }), {
      push: { permission: 'granted' },
      ...device,
    });

/** Opens a phone on which this user is signed in and push notifications are allowed. */
export async function signInQuietly(app: TestApp, user = SAMPLE.email, link = '/'): Promise<Page> {
  return app.openPhone({ user, link, prepare: withPushes() });
}

let visits = 0;

/**
 * Opens a link as if the user had tapped it. The app ignores a link that arrives twice in a row, so
 * each link gets its own number.
 */
export function followLink(page: Page, path: string): Promise<boolean> {
  visits += 1;
  return page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('incoming-link', { detail })),
    `velmormoney://${path}${path.includes('?') ? '&' : '?'}visit=${visits}`,
  );
}
