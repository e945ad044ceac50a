import type { HostInstance } from 'react-native';

export interface FingerMove {
  /** Where the finger came down, in px of the window. */
  startX: number;
  startY: number;
  /** How far it has gone from there. Once it is followed: since then. */
  dx: number;
  dy: number;
  /** How long it rested before it moved. */
  restedMs: number;
  /** Whether something under it would scroll if it went down. */
  canScrollUp: () => boolean;
}

export interface FingerEnd extends FingerMove {
  /** In px per second. */
  velocityX: number;
  velocityY: number;
}

export interface Finger {
  isEnabled?: boolean | undefined;
  /** Asked once, when the finger sets off. What it doesn't want is left to the browser. */
  wants: (move: FingerMove) => boolean;
  onMove?: ((move: FingerMove) => void) | undefined;
  onEnd?: ((end: FingerEnd) => void) | undefined;
}

/** Only browsers need it: there a scrolling page takes the finger away from every gesture. */
export const useFinger = (_finger: Finger): ((view: HostInstance | null) => void) | undefined =>
  undefined;
