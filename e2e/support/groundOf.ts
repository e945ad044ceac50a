import type { Locator } from 'playwright-core';

/** The color that lies behind an element: a page's, a header's, a window's. */
export async function groundOf(target: Locator): Promise<string | undefined> {
  await target.scrollIntoViewIfNeeded();
  return target.evaluate((element) => {
    const { x, y } = element.getBoundingClientRect();
    return document
      .elementsFromPoint(x, y)
      .map((behind) => getComputedStyle(behind).backgroundColor)
      .find((color) => color.startsWith('rgb('));
  });
}
