import type { Locator, Page } from 'playwright-core';

interface Point {
  x: number;
  y: number;
}

interface Move {
  /** How long it rests before it sets off, in ms. */
  restMs?: number;
  /** Runs once it is down, before it sets off. */
  beforeMoving?: () => Promise<unknown>;
  /** Runs while it is still down, at the end of its way. */
  beforeLifting?: () => Promise<unknown>;
}

const STEPS = 10;

/** As long as a phone takes from one picture to the next, in ms. */
const STEP_MS = 16;

/** The middle of what is in sight. */
export async function middleOf(target: Locator): Promise<Point> {
  const box = await target.boundingBox();
  if (!box) throw new Error('What the finger should touch is not in sight');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** A finger that goes over the page, as a browser hears of it on a phone. */
export async function moveFinger(
  page: Page,
  from: Point,
  [dx, dy]: readonly [number, number],
  { restMs = 0, beforeMoving, beforeLifting }: Move = {},
): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [from]);
  await page.waitForTimeout(restMs);
  await beforeMoving?.();
  for (let step = 1; step <= STEPS; step += 1) {
    const share = step / STEPS;
    await touch('touchMove', [{ x: from.x + dx * share, y: from.y + dy * share }]);
    await page.waitForTimeout(STEP_MS);
  }
  await beforeLifting?.();
  await touch('touchEnd', []);
  await session.detach();
}
