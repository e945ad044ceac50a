import type { Page } from 'playwright-core';

/** Returns the visible texts in which an amount is cut off or breaks across two lines. */
export const findCutAmounts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const range = document.createRange();
    const isWhole = (text: Node, { index, 0: amount }: RegExpExecArray) => {
      range.setStart(text, index);
      range.setEnd(text, index + amount.length);
      if (new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1)
        return false;
      const { left, right } = range.getBoundingClientRect();
      for (let outer = text.parentElement; outer; outer = outer.parentElement) {
        const { overflowX } = getComputedStyle(outer);
        // An amount in a scrolling area is not cut off, because the user can scroll to the rest of
        // it.
        if (overflowX === 'auto' || overflowX === 'scroll') return true;
        const box = outer.getBoundingClientRect();
        if (overflowX !== 'visible' && (left < box.left - 1 || right > box.right + 1)) return false;
      }
      return true;
    };

    const cut: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let text = texts.nextNode(); text; text = texts.nextNode()) {
      const amount = /\$[\d,]+(\.\d\d)?/.exec(text.textContent ?? '');
      if (!amount || !text.parentElement?.checkVisibility({ visibilityProperty: true })) continue;
      if (text.parentElement.closest('[inert]')) continue;
      if (!isWhole(text, amount)) cut.push(text.textContent!);
    }
    return cut;
  });
