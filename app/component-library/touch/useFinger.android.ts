import type { HostInstance } from 'react-native';

export interface FingerMove {
  /** The point at which the finger touched the screen, in px of the window. */
  startX: number;
  startY: number;
  /**
   * The distance that the finger has moved, in px. In `onMove` and `onEnd`, it is measured from the
   * point where `wants` returned true.
   */
  dx: number;
  dy: number;
  /** How long the finger rested before it moved, in ms. */
  restedMs: number;
  /** Returns whether something under the finger would scroll if the finger moved down. */
  canScrollUp: () => boolean;
}

export interface FingerEnd extends FingerMove {
  /** In px per second. */
  velocityX: number;
  velocityY: number;
}

export interface Finger {
  isEnabled?: boolean | undefined;
  /**
   * Called once, when the finger begins to move. Returns whether the component handles this
   * movement, which would otherwise scroll the page.
   */
  wants: (move: FingerMove) => boolean;
  onMove?: ((move: FingerMove) => void) | undefined;
  onEnd?: ((end: FingerEnd) => void) | undefined;
}

/**
 * Does nothing on Android. In a browser, this hook keeps the page from scrolling, which would end
 * the gesture.
 */
export const useFinger = (_finger: Finger): ((view: HostInstance | null) => void) | undefined =>
  undefined;
