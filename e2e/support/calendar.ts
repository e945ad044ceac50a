import type { TestContext } from 'node:test';
import { DateTime, Settings } from 'luxon';
import type { Page } from 'playwright-core';
import { takeUp } from './takeUp.ts';

type WithOffset = typeof globalThis & { clockOffset: number };

/** Only the date is moved: timers and animations keep their pace. */
function shiftDate(offset: number): void {
  const world = globalThis as WithOffset;
  const realNow = Date.now;
  const now = () => realNow() + world.clockOffset;
  world.clockOffset = offset;
  Date.now = now;
  world.Date = new Proxy(Date, {
    construct: (target, args, made) =>
      Reflect.construct(target, args.length > 0 ? args : [now()], made),
  });
}

/**
 * Lets the service, which runs in this process, and a phone live at noon of a chosen day. Sign-in
 * keeps the machine's time, so the day has to lie in the past or the phone's tokens look expired.
 */
export function liveOn(test: TestContext, day: string) {
  const offsetTo = (date: string) => DateTime.fromISO(`${date}T12:00`).toMillis() - Date.now();
  let offset = offsetTo(day);
  const realNow = Settings.now;
  Settings.now = () => Date.now() + offset;
  test.after(() => void (Settings.now = realNow));

  return {
    async setPhone(page: Page): Promise<void> {
      await page.addInitScript(shiftDate, offset);
      await page.reload();
    },
    /** The app lies in the background until then, and is taken up again. */
    async sleepUntil(page: Page, later: string): Promise<void> {
      offset = offsetTo(later);
      await takeUp(page, { clockOffset: offset });
    },
  };
}
