import type { Locator } from 'playwright-core';
import { moveFinger } from './finger.ts';

/**
 * Moves a finger sideways over a row, by a distance in px. A negative distance moves it to the
 * left.
 */
export async function swipeRow(row: Locator, distance: number): Promise<void> {
  const box = await row.boundingBox();
  if (!box) throw new Error('The row to swipe is not visible');
  const from = { x: box.x + box.width * 0.8, y: box.y + box.height / 2 };
  await moveFinger(row.page(), from, [distance, 0]);
}
