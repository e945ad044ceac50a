import type { TestContext } from 'node:test';
import { DateTime, Settings } from 'luxon';
import type { Page } from 'playwright-core';
import { clockOffset } from '../../service/testClock.ts';
import { takeUp } from './takeUp.ts';

const moveClock = (offset: number): void => void Object.assign(globalThis, { clockOffset: offset });

/**
 * Lets the service, which runs in this process, and a phone live on the evening of a chosen day.
 * Sign-in keeps the tests' time, so the day has to lie in the past or the phone's tokens look expired.
 */
export function liveOn(test: TestContext, day: string) {
  const distanceTo = (date: string) => DateTime.fromISO(`${date}T21:00`).toMillis() - Date.now();
  let distance = distanceTo(day);
  const realNow = Settings.now;
  Settings.now = () => Date.now() + distance;
  test.after(() => void (Settings.now = realNow));

  return {
    setPhone: (page: Page) => page.addInitScript(moveClock, clockOffset + distance),
    /** The app lies in the background until then, and is taken up again. */
    async sleepUntil(page: Page, later: string): Promise<void> {
      distance = distanceTo(later);
      await takeUp(page, { clockOffset: clockOffset + distance });
    },
  };
}
