import type { TestContext } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { SAMPLE, type TestApp } from './app.ts';
import { button, signIn, takePhone } from './signIn.ts';

/** Cents as the cards write them. */
export function dollars(cents: number): string {
  const size = Math.abs(cents);
  const text =
    size > 0 && size < 100
      ? (size / 100).toFixed(2)
      : Math.round(size / 100).toLocaleString('en-US');
  return `${cents < 0 ? '-' : ''}$${text}`;
}

/** The first day of the month so many months from this one. */
export function monthStart(away: number): Date {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth() + away, 1);
}

export const between = (from: Date, until: Date): string =>
  `gteDate: "${from.toLocaleDateString('en-CA')}", ltDate: "${until.toLocaleDateString('en-CA')}"`;

export const LAST_MONTH = between(monthStart(-1), monthStart(0));

export const followLink = (page: Page, path: string) =>
  page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('incoming-link', { detail })),
    `velmormoney:/${path}`,
  );

/** A covered screen stays in the page. */
export const inFront = (locator: Locator) => locator.and(locator.page().locator(':not([inert] *)'));

/** Waits until the row with this label shows just this value. */
export const seeRow = (within: Locator, label: string, value: string) =>
  within
    .getByRole('button')
    .filter({ has: within.page().getByText(label, { exact: true }) })
    .getByText(value, { exact: true })
    .waitFor();

/** Asks the service directly, as that user: for the figures that the screen has to show. */
export async function askAs(app: TestApp, email: string) {
  const { session } = await app.service<{ session: string }>('POST', '/client-api/login', {
    ...SAMPLE,
    email,
  });
  // oxlint-disable-next-line typescript/no-explicit-any -- each flow knows what it asked for
  return async (fields: string): Promise<any> => {
    const response = await fetch(new URL('/client-api/graphql', app.url), {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'x-carvolin-session': session },
      body: JSON.stringify({ query: `{ viewer { ${fields} } }` }),
    });
    const answer = (await response.json()) as { data: { viewer: unknown }; errors?: unknown };
    if (answer.errors) throw new Error(JSON.stringify(answer.errors));
    return answer.data.viewer;
  };
}

/** A signed-in phone on the spending tab, past its introduction. */
export async function openSpending(app: TestApp, test: TestContext, email = SAMPLE.email) {
  const page = await takePhone(app, test);
  await page.addInitScript(() =>
    Object.assign(globalThis, { testDevice: { push: { permission: 'granted' } } }),
  );
  await page.reload();
  // Lists teach their gestures whenever they get to it.
  for (const text of ['Got it!', 'OK!']) {
    await page.addLocatorHandler(page.getByText(text), (tip) => tip.click());
  }
  await signIn(page, { ...SAMPLE, email });
  await page.getByRole('tab', { name: 'Spending' }).click();
  await button(page, 'View my spending').click();
  return page;
}

/** Presses the bar so many periods before the present one, and waits for that period's figures. */
export async function stepBack(page: Page, count: number): Promise<void> {
  const bars = page.getByTestId('period-bars');
  await bars.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
  await bars
    .getByRole('button')
    .nth(-1 - count)
    .click();
  await bars.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
}
