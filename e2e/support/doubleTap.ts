import type { Page } from 'playwright-core';

/** Runs in the page: each press of a button that leads on is followed by another at the same place. */
function tapAgain(gaps: readonly number[]): void {
  const leadsOn =
    /^(add|agree|cancel (this|subscription)|confirm|continue|create|done|finish|get started|next$|no$|not now|remind|save|skip|start|submit|yes)\b/i;
  const LATE_MS = 100;
  let taps = 0;
  let second: ReturnType<typeof setTimeout> | undefined;
  const spareIt = () => clearTimeout(second);
  const watch = (event: MouseEvent) => {
    if (event.isTrusted) spareIt();
    const button = event.isTrusted && (event.target as Element).closest('button, [role=button]');
    const name = button && (button.getAttribute('aria-label') ?? button.textContent);
    if (!name || !leadsOn.test(name)) return;
    const gap = gaps[taps++ % gaps.length]!;
    second = setTimeout(() => {
      // It only tried whether the button can be pressed.
      if (event.defaultPrevented) return;
      // A busy machine taps when no finger would: what the first tap brought takes presses by then.
      if (performance.now() - event.timeStamp > gap + LATE_MS) return;
      const under = document.elementFromPoint(event.clientX, event.clientY);
      if (under instanceof HTMLElement) under.click();
      else under?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    }, gap);
  };
  window.addEventListener('click', watch, true);
  // A test types at once what takes a user longer than any double tap.
  window.addEventListener('input', spareIt, true);
  // What a test lets fail fails at once: a second tap would try again before anyone has read why.
  const send = window.fetch.bind(window);
  window.fetch = async (...request) => {
    try {
      const answer = await send(...request);
      const hasFailed = async () => !answer.ok || /"errors":/.test(await answer.clone().text());
      hasFailed().then((isFailure) => isFailure && spareIt(), spareIt);
      return answer;
    } catch (error) {
      spareIt();
      throw error;
    }
  };
}

/** What leads on is tapped twice, 60, 150 and 300 ms apart in turn. */
export const takeFinger = (page: Page): Promise<unknown> =>
  page.addInitScript(tapAgain, [60, 150, 300]);
