import type { Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';
import { signIn } from './signIn.ts';

/** Lets the phone have pushes already, so that no question lies over the home. */
export async function allowPushes(page: Page, device: object = {}): Promise<void> {
  await page.addInitScript((testDevice) => Object.assign(globalThis, { testDevice }), {
    push: { permission: 'granted' },
    ...device,
  });
  await page.reload();
}

export async function signInQuietly(app: TestApp, email = SAMPLE.email): Promise<Page> {
  const page = await app.openPhone();
  await allowPushes(page);
  await signIn(page, { ...SAMPLE, email });
  return page;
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
