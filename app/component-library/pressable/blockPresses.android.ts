import type { PressKind } from './PressKind';

let heldKinds: readonly PressKind[] = [];
/**
 * The time until which presses are blocked, on the clock of `performance.now()`. With `Date.now()`,
 * they would be blocked for hours if the user set back the phone's clock.
 */
let heldUntil = -Infinity;
/**
 * A tap is also blocked if the finger touched the screen before this time. A busy phone may report
 * such a tap only after `heldUntil`.
 */
let heldUntilTouch = -Infinity;

export function blockPresses(
  milliseconds: number,
  kinds: readonly PressKind[],
  untilTouch = NaN,
): void {
  heldKinds = kinds;
  heldUntil = performance.now() + milliseconds;
  heldUntilTouch = untilTouch;
}

export const isPressBlocked = (kind: PressKind, touch = NaN): boolean =>
  heldKinds.includes(kind) && (performance.now() < heldUntil || touch < heldUntilTouch);
