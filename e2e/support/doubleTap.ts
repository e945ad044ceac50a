import type { Page } from 'playwright-core';

/**
 * Taps the same place again after each press of a button such as Continue or Save, like a user who
 * double-taps. Runs in the page.
 */
function tapAgain(gaps: readonly number[]): void {
  const leadsOn =
    /^(add|agree|cancel (this|subscription)|confirm|continue|create|done|finish|get started|next$|no$|not now|remind|save|skip|start|submit|yes)\b/i;
  const LATE_MS = 100;
  let taps = 0;
  let second: ReturnType<typeof setTimeout> | undefined;
  const cancelSecondTap = () => clearTimeout(second);
  const watch = (event: MouseEvent) => {
    if (event.isTrusted) cancelSecondTap();
    const button = event.isTrusted && (event.target as Element).closest('button, [role=button]');
    const name = button && (button.getAttribute('aria-label') ?? button.textContent);
    if (!name || !leadsOn.test(name)) return;
    const gap = gaps[taps++ % gaps.length]!;
    second = setTimeout(() => {
      // Skips Playwright's trial clicks, which only check whether a button can be pressed.
      // Playwright cancels their events.
      if (event.defaultPrevented) return;
      // Leaves out the second tap if a busy machine has delayed it. By then, a new page may accept
      // taps, and the late tap would press one of its buttons.
      if (performance.now() - event.timeStamp > gap + LATE_MS) return;
      const under = document.elementFromPoint(event.clientX, event.clientY);
      if (under instanceof HTMLElement) under.click();
      else under?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    }, gap);
  };
  window.addEventListener('click', watch, true);
  // Cancels the second tap if the test is already typing. A real user would finish the double tap
  // before typing.
  window.addEventListener('input', cancelSecondTap, true);
  // Cancels the second tap if a request fails. Otherwise the tap would repeat the request before
  // the test could read the error.
  const send = window.fetch.bind(window);
  window.fetch = async (...request) => {
    try {
      const answer = await send(...request);
      const hasFailed = async () => !answer.ok || /"errors":/.test(await answer.clone().text());
      hasFailed().then((isFailure) => isFailure && cancelSecondTap(), cancelSecondTap);
      return answer;
    } catch (error) {
      cancelSecondTap();
      throw error;
    }
  };
}

/**
 * Turns each press of a button such as Continue or Save into a double tap. The second tap follows
 * after 60, 150 or 300 ms, in turn.
 */
export const doubleTapButtons = (page: Page): Promise<unknown> =>
  page.addInitScript(tapAgain, [60, 150, 300]);
