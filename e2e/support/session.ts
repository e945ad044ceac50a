import type { Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';
import { signIn } from './signIn.ts';

/** A phone that allows pushes already, so that no question lies over the home. */
export async function signInQuietly(app: TestApp, email = SAMPLE.email): Promise<Page> {
  const page = await app.openPhone();
  await page.addInitScript(() =>
    Object.assign(globalThis, { testDevice: { push: { permission: 'granted' } } }),
  );
  await page.reload();
  await signIn(page, { ...SAMPLE, email });
  return page;
}

export const followLink = (page: Page, path: string): Promise<boolean> =>
  page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('incoming-link', { detail })),
    `velmormoney:/${path}`,
  );

/** Asks the service as that user, beside the app. */
export async function askAs(app: Pick<TestApp, 'url' | 'service'>, email = SAMPLE.email) {
  const { session } = await app.service<{ session: string }>('POST', '/client-api/login', {
    ...SAMPLE,
    email,
  });
  return async (query: string) => {
    const response = await fetch(new URL('/client-api/graphql', app.url), {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'x-carvolin-session': session },
      body: JSON.stringify({ query }),
    });
    return (await response.json()).data;
  };
}
