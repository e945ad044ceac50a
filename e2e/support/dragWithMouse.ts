import type { Locator } from 'playwright-core';

/** Drags an element sideways, from a point near its top. */
export async function dragWithMouse(element: Locator, by: number): Promise<void> {
  // Waits until the element stands still and nothing covers it, such as a sheet that is still
  // closing.
  await element.hover();
  const box = (await element.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + Math.min(30, box.height / 2)];
  const { mouse } = element.page();
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + by, y, { steps: 8 });
  await mouse.up();
}
