import type { Locator } from 'playwright-core';
import { moveFinger } from './finger.ts';

/**
 * Moves a finger sideways over a row, by a distance in px. A negative distance moves it to the
 * left. With `down`, the finger moves at a slant.
 */
export async function swipeRow(row: Locator, distance: number, down = 0): Promise<void> {
  const box = await row.boundingBox();
  if (!box) throw new Error('The row to swipe is not visible');
  const from = { x: box.x + box.width * 0.8, y: box.y + box.height / 2 };
  await moveFinger(row.page(), from, [distance, down]);
}
