import type { Page } from 'playwright-core';

declare global {
  interface Window {
    seenAt?: number | undefined;
  }
}

const AMOUNT = "*[text()[contains(., '$')]]";
const IS_DASHBOARD = "@data-testid='dashboard_scroll'";

/**
 * XPaths of the elements that measurements wait for. Unlike Playwright's selectors, XPaths can be
 * evaluated by the page itself, in each animation frame.
 */
export const SIGHTS = {
  floorRow: "//*[@data-testid='floor_row']",
  transactionRow: "//*[@data-testid='transaction_row']",
  dashboardFigure: `//*[${IS_DASHBOARD}]//${AMOUNT}`,
  tabFigure: `//*[@id='root']//${AMOUNT}[not(ancestor::*[@inert or ${IS_DASHBOARD}])]`,
};

/**
 * Sets `window.seenAt` to the time at which an element that matches the XPath `sight` becomes
 * visible. Runs in the page.
 */
export function lookFor(sight: string): void {
  window.seenAt = undefined;
  const isShown = () => {
    const found = document.evaluate(sight, document);
    for (let node = found.iterateNext(); node; node = found.iterateNext()) {
      const { height, top, left, right } = (node as Element).getBoundingClientRect();
      if (height > 0 && top < innerHeight && right > 0 && left < innerWidth) return true;
    }
    return false;
  };
  const look = () => {
    // Takes the time in the next frame, because the element is painted only at the end of this one.
    requestAnimationFrame(isShown() ? () => (window.seenAt = performance.now()) : look);
  };
  requestAnimationFrame(look);
}

/**
 * Returns the milliseconds from the start of the navigation until the element that `lookFor` waits
 * for has appeared.
 */
export async function whenSeen(page: Page): Promise<number> {
  try {
    const seenAt = await page.waitForFunction(() => window.seenAt, null, { polling: 50 });
    return (await seenAt.jsonValue())!;
  } catch (cause) {
    const text = await page.locator('body').innerText();
    throw new Error(
      `The measured element never appeared. The page ends with: ${text.slice(-600)}`,
      { cause },
    );
  }
}
