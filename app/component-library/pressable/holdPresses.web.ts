import type { PressKind } from './PressKind';

let timer: ReturnType<typeof setTimeout> | undefined;
let heldKinds: readonly PressKind[] = [];
let heldUntil = -Infinity;

/** The page's style sheet takes the buttons out of the finger's reach, where everyone can see it. */
export function holdPresses(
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
 * A busy browser delivers a tap late, when the style sheet no longer holds it. So the time of the tap
 * itself decides; `performance` and the browser's events share one clock. Whoever presses without a
 * touch, as by a key, has chosen the button first.
 */
export const isPressHeld = (kind: PressKind, touch = Infinity): boolean =>
  heldKinds.includes(kind) && touch < heldUntil;
