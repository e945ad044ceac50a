import type { Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';

/** For a phone that lets the app send pushes, and has whatever else is told. */
export const withPushes =
  (device: object = {}) =>
  (page: Page): Promise<unknown> =>
    page.addInitScript((testDevice) => Object.assign(globalThis, { testDevice }), {
      push: { permission: 'granted' },
      ...device,
    });

/** A phone on which that user is signed in and gets pushes. */
export async function signInQuietly(app: TestApp, user = SAMPLE.email, link = '/'): Promise<Page> {
  return app.openPhone({ user, link, prepare: withPushes() });
}

let visits = 0;

/** As when the user taps a link. The app takes the same one twice in a row for one arrival. */
export function followLink(page: Page, path: string): Promise<boolean> {
  visits += 1;
  return page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('incoming-link', { detail })),
    `velmormoney://${path}${path.includes('?') ? '&' : '?'}visit=${visits}`,
  );
}
