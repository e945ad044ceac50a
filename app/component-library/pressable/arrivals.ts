import { holdPresses } from './holdPresses';
import type { PressKind } from './PressKind';

/** The taps of one double tap lie closer together than this. */
const DOUBLE_TAP_MS = 400;
/** Nobody sees a page and presses it sooner. */
const GLANCE_MS = 150;

let pressed: object | undefined;
let pressedAt = -Infinity;
let touchedAt = NaN;
let pressedKind: PressKind = 'button';

/** `touch` is the finger's own time, where the system tells it. */
export function notePress(button: object, kind: PressKind, touch = NaN): void {
  pressed = button;
  pressedAt = performance.now();
  touchedAt = touch;
  pressedKind = kind;
}

/** What the last press leaves in sight. From a button, ways back and out have only just come, too. */
const HELD: Record<PressKind, readonly PressKind[]> = {
  button: ['button', 'tab', 'wayOut'],
  tab: ['button'],
  wayOut: ['button', 'tab'],
};

/**
 * A press means what the finger saw. When a new page or card is there, its buttons let pass what was
 * meant for the last one: the second tap of a double tap, or a press that came just too late. A
 * double tap on "Save" must not close the page beneath.
 */
export function noteArrival(): void {
  const wait = Math.max(pressedAt + DOUBLE_TAP_MS - performance.now(), GLANCE_MS);
  holdPresses(wait, HELD[pressedKind], touchedAt + DOUBLE_TAP_MS);
}

/** Something else stands where the finger still is: a next step, or the next row. */
export function noteGone(button: object): void {
  if (button === pressed) noteArrival();
}
