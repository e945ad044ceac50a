import type { TestContext } from 'node:test';
import { DateTime, Settings } from 'luxon';
import type { Page } from 'playwright-core';
import { clockOffset } from '../../service/testClock.ts';
import { reopenApp } from './reopenApp.ts';

const moveClock = (offset: number): void => void Object.assign(globalThis, { clockOffset: offset });

/**
 * Sets the clock of the service, which runs in this process, to the evening of `day`. The returned
 * `setPhone` does the same for a phone. `day` must be in the past, because on a future day the
 * phone's sign-in would already have expired.
 */
export function setDay(test: TestContext, day: string) {
  const distanceTo = (date: string) => DateTime.fromISO(`${date}T21:00`).toMillis() - Date.now();
  let distance = distanceTo(day);
  const realNow = Settings.now;
  Settings.now = () => Date.now() + distance;
  test.after(() => void (Settings.now = realNow));

  return {
    setPhone: (page: Page) => page.addInitScript(moveClock, clockOffset + distance),
    /** Keeps the app in the background until the evening of `later`, then returns to it. */
    async sleepUntil(page: Page, later: string): Promise<void> {
      distance = distanceTo(later);
      await reopenApp(page, { clockOffset: clockOffset + distance });
    },
  };
}
