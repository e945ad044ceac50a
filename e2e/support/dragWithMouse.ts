import type { Locator } from 'playwright-core';

/** Sideways, from a point near the top of the element. */
export async function dragWithMouse(element: Locator, by: number): Promise<void> {
  // Waits until it stands still and nothing lies over it, such as a sheet that is still closing.
  await element.hover();
  const box = (await element.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + Math.min(30, box.height / 2)];
  const { mouse } = element.page();
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + by, y, { steps: 8 });
  await mouse.up();
}
