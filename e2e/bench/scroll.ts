import type { Page } from 'playwright-core';

const SPEED = 3000;
const SECONDS = 4;
const MIDDLE = { x: 206, y: 500 };

export interface Scroll {
  /** In frames per second. */
  rate: number;
  blank: number;
  /** In pixels. */
  moved: number;
}

/**
 * Scrolls a list as with a mouse wheel, and counts the frames. A frame is blank if there is no row
 * near the middle of the screen.
 */
export async function scroll(page: Page, testId: string): Promise<Scroll> {
  const log = await page.evaluateHandle(
    ([id, middle]) => {
      const rows = () => [...document.querySelectorAll(`[data-testid=${id}]`)];
      const scrolls = (box: Element) =>
        box.scrollHeight > box.clientHeight + 50 &&
        /auto|scroll/.test(getComputedStyle(box).overflowY);
      let list = rows()[0]!;
      while (!scrolls(list)) list = list.parentElement!;

      const frames = { times: [] as number[], blank: 0, moved: 0 };
      // The distance in pixels at which a row still counts as near the middle. It leaves room for a
      // day's heading between two rows.
      const reach = 64;
      const note = (time: number) => {
        frames.times.push(time);
        frames.moved = list.scrollTop;
        const isCovered = rows().some((row) => {
          const { top, bottom } = row.getBoundingClientRect();
          return top - reach <= middle && bottom + reach >= middle;
        });
        if (!isCovered) frames.blank += 1;
        requestAnimationFrame(note);
      };
      requestAnimationFrame(note);
      return frames;
    },
    [testId, MIDDLE.y] as const,
  );
  const cdp = await page.context().newCDPSession(page);
  await cdp.send('Input.synthesizeScrollGesture', {
    ...MIDDLE,
    yDistance: -SPEED * SECONDS,
    speed: SPEED,
    preventFling: true,
    // Scrolls with a mouse wheel, because a finger could not move far enough within the screen.
    gestureSourceType: 'mouse',
  });
  const { times, blank, moved } = await log.jsonValue();
  if (moved < SPEED / 2) throw new Error(`The list hardly moved: ${moved} px.`);
  return { rate: ((times.length - 1) * 1000) / (times.at(-1)! - times[0]!), blank, moved };
}
