import type { Locator } from 'playwright-core';

const STEPS = 10;

/** A finger that goes sideways over a row, as a browser hears of it on a phone. */
export async function swipeRow(row: Locator, distance: number): Promise<void> {
  const page = row.page();
  const box = await row.boundingBox();
  if (!box) throw new Error('The row is not in sight');
  const x = box.x + box.width * 0.8;
  const y = box.y + box.height / 2;
  const session = await page.context().newCDPSession(page);
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    points: { x: number; y: number }[],
  ) => session.send('Input.dispatchTouchEvent', { type, touchPoints: points });
  await touch('touchStart', [{ x, y }]);
  for (let step = 1; step <= STEPS; step += 1) {
    await touch('touchMove', [{ x: x + (distance * step) / STEPS, y }]);
    await page.waitForTimeout(16);
  }
  await touch('touchEnd', []);
  await session.detach();
}
