import type { PressKind } from './PressKind';

let heldKinds: readonly PressKind[] = [];
/** Not by the calendar's clock: set back, it would hold them for hours. */
let heldUntil = -Infinity;
/** A phone that was busy with drawing the page hands a tap on when the wait is over. */
let heldUntilTouch = -Infinity;

export function holdPresses(
  milliseconds: number,
  kinds: readonly PressKind[],
  untilTouch = NaN,
): void {
  heldKinds = kinds;
  heldUntil = performance.now() + milliseconds;
  heldUntilTouch = untilTouch;
}

export const isPressHeld = (kind: PressKind, touch = NaN): boolean =>
  heldKinds.includes(kind) && (performance.now() < heldUntil || touch < heldUntilTouch);
