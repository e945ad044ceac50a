import type { Locator, Page } from 'playwright-core';

interface Point {
  x: number;
  y: number;
}

interface Move {
  /** The time for which the finger rests before it moves, in ms. */
  restMs?: number;
  /** Runs while the finger is down, before it moves. */
  beforeMoving?: () => Promise<unknown>;
  /** Runs after the finger has moved, before it lifts. */
  beforeLifting?: () => Promise<unknown>;
}

const STEPS = 10;

/** The time between two frames on a phone, in ms. */
const STEP_MS = 16;

export async function middleOf(target: Locator): Promise<Point> {
  const box = await target.boundingBox();
  if (!box) throw new Error('The element to touch is not visible');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** Moves a finger over the page, with the touch events that a browser receives on a phone. */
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
