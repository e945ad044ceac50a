import type { Page } from 'playwright-core';

declare global {
  interface Window {
    seenAt?: number | undefined;
  }
}

const AMOUNT = "*[text()[contains(., '$')]]";
const IS_DASHBOARD = "@data-testid='dashboard_scroll'";

/** What a measurement waits for, as XPath, which the page can look for by itself in every frame. */
export const SIGHTS = {
  floorRow: "//*[@data-testid='floor_row']",
  transactionRow: "//*[@data-testid='transaction_row']",
  dashboardFigure: `//*[${IS_DASHBOARD}]//${AMOUNT}`,
  tabFigure: `//*[@id='root']//${AMOUNT}[not(ancestor::*[@inert or ${IS_DASHBOARD}])]`,
};

/** Runs in the page: notes when the sight has been painted. */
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
    // Painted is what the frame before has laid out.
    requestAnimationFrame(isShown() ? () => (window.seenAt = performance.now()) : look);
  };
  requestAnimationFrame(look);
}

/** Milliseconds from the page's navigation to the sight. */
export async function whenSeen(page: Page): Promise<number> {
  try {
    const seenAt = await page.waitForFunction(() => window.seenAt, null, { polling: 50 });
    return (await seenAt.jsonValue())!;
  } catch (cause) {
    const text = await page.locator('body').innerText();
    throw new Error(`What is measured never showed. The page ends: ${text.slice(-600)}`, { cause });
  }
}
