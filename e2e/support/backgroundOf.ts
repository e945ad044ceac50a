import type { Locator } from 'playwright-core';

/** Returns the background color behind an element, for example that of its page or header. */
export async function backgroundOf(target: Locator): Promise<string | undefined> {
  await target.scrollIntoViewIfNeeded();
  return target.evaluate((element) => {
    const { x, y } = element.getBoundingClientRect();
    return document
      .elementsFromPoint(x, y)
      .map((behind) => getComputedStyle(behind).backgroundColor)
      .find((color) => color.startsWith('rgb('));
  });
}
