import type { PressKind } from './PressKind';

let timer: ReturnType<typeof setTimeout> | undefined;
let heldKinds: readonly PressKind[] = [];
let heldUntil = -Infinity;

/**
 * Blocks buttons for a while. The style sheet in `public/index.html` disables them while the page
 * has the attribute `data-arriving`. Browser tests press nothing during that time.
 */
export function blockPresses(
  milliseconds: number,
  kinds: readonly PressKind[],
  _untilTouch?: number,
): void {
  heldKinds = kinds;
  heldUntil = performance.now() + milliseconds;
  const page = document.documentElement;
  page.dataset['arriving'] = kinds.join(' ');
  clearTimeout(timer);
  timer = setTimeout(() => delete page.dataset['arriving'], milliseconds);
}

/**
 * Returns whether buttons of this kind were blocked when the user tapped. The current time does not
 * count, because a busy browser may deliver the tap late. Key presses have no `touch` time and
 * always work, because they are never accidental.
 */
export const isPressBlocked = (kind: PressKind, touch = Infinity): boolean =>
  heldKinds.includes(kind) && touch < heldUntil;
