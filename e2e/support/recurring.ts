import type { TestContext } from 'node:test';
import { DateTime } from 'luxon';
import type { Locator, Page } from 'playwright-core';
import { SAMPLE, startApp } from './app.ts';
import { button, signIn } from './signIn.ts';

export const inDays = (days: number) => DateTime.local().plus({ days }).setLocale('en-US');

/** Every amount in a text, in cents. */
export const amountsIn = (text: string): number[] =>
  [...text.matchAll(/(-?)\$([\d,]+(?:\.\d\d)?)/g)].map(([, minus, dollars]) =>
    Math.round(Number(`${minus}${dollars!.replaceAll(',', '')}`) * 100),
  );

export const amountOf = async (element: Locator) => amountsIn(await element.innerText())[0]!;

export const dollars = (cents: number, digits = 2): string =>
  (cents / 100).toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    maximumFractionDigits: digits,
  });

/** A signed-in phone on a household of its own, and the presses that the recurring flows share. */
export async function openRecurring(
  test: TestContext,
  {
    email = SAMPLE.email,
    variants = {},
    beforeSignIn,
  }: {
    email?: string;
    variants?: Record<string, string>;
    beforeSignIn?: (page: Page) => Promise<void>;
  } = {},
) {
  const app = await startApp(test);
  for (const [experiment, variant] of Object.entries(variants)) {
    await app.service('POST', '/test/controls', { experiment, cohort: `${experiment}_${variant}` });
  }
  const page = await app.openPhone();
  await beforeSignIn?.(page);
  await signIn(page, { ...SAMPLE, email });
  await button(page, 'Not now').click();
  const { session } = await app.service<{ session: string }>('POST', '/client-api/login', {
    ...SAMPLE,
    email,
  });

  // Covered screens stay in the page, and say the same things.
  const inFront = page.locator(':not([inert] *):visible');
  const text = (words: string | RegExp) =>
    page.getByText(words, { exact: true }).and(inFront).first();
  const press = (name: string | RegExp) => button(page, name).and(inFront).first().click();
  // The app takes the same link twice in a row for one arrival.
  let visits = 0;
  const follow = (path: string) =>
    page.evaluate(
      (detail) => window.dispatchEvent(new CustomEvent('incoming-link', { detail })),
      `velmormoney:/${path}${path.includes('?') ? '&' : '?'}visit=${(visits += 1)}`,
    );

  return {
    app,
    page,
    inFront,
    text,
    press,
    follow,
    openAll: () => follow('/dashboard/recurring?tab=list'),
    /** A charge's row, which is named by all that it shows. */
    row: (name: string) =>
      page
        .getByRole('button')
        .filter({ has: page.getByText(name, { exact: true }) })
        .and(inFront),
    type: (label: string | RegExp, value: string) =>
      page
        .getByRole('textbox', { name: label })
        .or(page.getByRole('searchbox', { name: label }))
        .and(inFront)
        .fill(value),
    async choose(name: string, ...presses: string[]) {
      for (const label of [`More options for ${name}`, ...presses]) await press(label);
    },
    /** The next request of this operation fails: refused, or carried out with its answer lost. */
    fail: (operation: string, how: object = { status: 500 }) =>
      app.service('POST', '/test/controls', { user: email, operation, ...how }),
    // oxlint-disable-next-line typescript/no-explicit-any -- each test knows what it asked for
    async ask(fields: string): Promise<any> {
      const response = await fetch(new URL('/client-api/graphql', app.url), {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'x-carvolin-session': session },
        body: JSON.stringify({ query: `{ viewer { ${fields} } }` }),
      });
      return (await response.json()).data.viewer;
    },
    /** Turns a calendar's pages from this month to that day's. */
    async turnTo(day: DateTime, next: string) {
      const now = DateTime.local();
      const months = (day.year - now.year) * 12 + day.month - now.month;
      for (let count = 0; count < months; count += 1) await press(next);
    },
  };
}
