import { randomUUID } from 'node:crypto';
import type { Page } from 'playwright-core';

/**
 * Watches the page for a text from now on, and notices it even if it appears only briefly. The
 * returned functions check whether the text has appeared, or wait for it.
 */
export async function watchFor(page: Page, words: string) {
  const key = randomUUID();
  await page.evaluate(
    ([flag, wanted]) => {
      new MutationObserver((changes) => {
        const nodes = changes.flatMap(({ type, target, addedNodes }) =>
          type === 'characterData' ? [target] : [...addedNodes],
        );
        if (nodes.some((node) => node.textContent?.includes(wanted)))
          Reflect.set(globalThis, flag, true);
      }).observe(document.body, { subtree: true, childList: true, characterData: true });
    },
    [key, words] as const,
  );
  const read = (flag: string) => Reflect.has(globalThis, flag);
  return {
    wasSeen: () => page.evaluate(read, key),
    untilSeen: () => page.waitForFunction(read, key, { polling: 100 }),
  };
}

/**
 * Runs an action and waits until a text has appeared. Also notices a text that disappears quickly,
 * such as a toast.
 */
export async function saying<Result>(
  page: Page,
  words: string,
  action: () => Promise<Result>,
): Promise<Result> {
  const { untilSeen } = await watchFor(page, words);
  const result = await action();
  await untilSeen();
  return result;
}
