import { blockPresses } from './blockPresses';
import type { PressKind } from './PressKind';

/** The longest time between the two taps of a double tap. */
const DOUBLE_TAP_MS = 400;
/** The shortest time in which a user can see a new page and press something on it. */
const GLANCE_MS = 150;

let pressed: object | undefined;
let pressedAt = -Infinity;
let touchedAt = NaN;
let pressedKind: PressKind = 'button';

/**
 * Remembers the last press. `touch` is the time at which the finger touched the screen, if the
 * system reports it.
 */
export function notePress(button: object, kind: PressKind, touch = NaN): void {
  pressed = button;
  pressedAt = performance.now();
  touchedAt = touch;
  pressedKind = kind;
}

/**
 * The kinds of button to block, by the kind that the user pressed last. After an ordinary button,
 * even "Back" is blocked, because the user has not seen it before.
 */
const BLOCKED_KINDS: Record<PressKind, readonly PressKind[]> = {
  button: ['button', 'tab', 'exit'],
  tab: ['button'],
  exit: ['button', 'tab'],
};

/**
 * Blocks taps for a moment. Call this function when a new page or card appears, so that the second
 * tap of a double tap on "Save" presses nothing there.
 */
export function blockAccidentalPresses(): void {
  const wait = Math.max(pressedAt + DOUBLE_TAP_MS - performance.now(), GLANCE_MS);
  blockPresses(wait, BLOCKED_KINDS[pressedKind], touchedAt + DOUBLE_TAP_MS);
}

/**
 * Call this function when a button disappears. If the user pressed that button last, accidental
 * taps are blocked, because another button may now be under the finger.
 */
export function blockIfLastPressed(button: object): void {
  if (button === pressed) blockAccidentalPresses();
}
