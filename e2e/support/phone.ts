import assert from 'node:assert/strict';
import { DateTime } from 'luxon';
import {
  SCREEN_WITHOUT_DASHBOARD,
  type Owner,
  type PhoneOptions as AppPhoneOptions,
  SAMPLE,
  startApp,
} from './app.ts';
import { hands, uncovered } from './hands.ts';
import { askAs, failOnce } from './service.ts';
import { followLink } from './session.ts';

export interface PhoneOptions {
  email?: string;
  variants?: Record<string, string>;
  /**
   * The first screen. Defaults to a screen that loads faster than the dashboard. Use `/` for the
   * dashboard.
   */
  link?: string;
  isRemote?: boolean;
  prepare?: AppPhoneOptions['prepare'];
}

/**
 * Opens a signed-in phone with its own sample data. Returns functions with which most tests control
 * the app.
 */
export async function openPhone(
  test: Owner,
  {
    email = SAMPLE.email,
    variants = {},
    link = SCREEN_WITHOUT_DASHBOARD,
    isRemote,
    prepare,
  }: PhoneOptions = {},
) {
  const app = await startApp(test);
  for (const [experiment, variant] of Object.entries(variants)) {
    await app.service('POST', '/test/controls', { experiment, cohort: `${experiment}_${variant}` });
  }
  const page = await app.openPhone({ user: email, link, isRemote, prepare });
  const screen = hands(page);

  return {
    ...screen,
    app,
    ask: await askAs(app, email),
    fail: (operation: string, how: object = { status: 500 }) =>
      failOnce(app, operation, { user: email, ...how }),
    follow: (path: string) => followLink(page, path),
    /**
     * Finds the row of an account or a charge by one of its texts. `control` cannot find the row
     * this way, because a row's accessible name contains all its texts.
     */
    row: (name: string) =>
      uncovered(page)
        .locator('[role=button]')
        .locator(screen.inFront)
        .filter({ has: page.getByText(name, { exact: true }) }),
    /**
     * Turns the pages of a calendar from this month to the month of `day`. `next` is the name of
     * the button for the next month.
     */
    turnTo: async (day: DateTime, next: string): Promise<void> => {
      const now = DateTime.local();
      const months = (day.year - now.year) * 12 + day.month - now.month;
      for (let count = 0; count < months; count += 1) await screen.press(next);
    },
    /** Checks that a secret is neither in the service's records nor on the phone. */
    assertKeptNowhere: async (secret: RegExp): Promise<void> => {
      const seen = [
        await app.service('GET', '/test/requests'),
        await app.service('GET', '/test/events'),
        await page.evaluate(() => [Object.entries(localStorage), location.href]),
      ];
      const all = JSON.stringify(seen);
      const place = all.search(secret);
      assert.equal(
        place,
        -1,
        `The secret is stored. Before it: ${all.slice(Math.max(0, place - 900), place)}`,
      );
    },
  };
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;
