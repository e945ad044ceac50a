import { createContext } from 'react';
import type { InterstitialKey } from '~/models/onboarding/getAnimationType';

export interface InterstitialOptions {
  /** What moves the user on. It runs once, whether or not anything plays. */
  on: () => void;
  rive: InterstitialKey;
  /** Under this name it counts as viewed, in place of its key. */
  animationName?: string;
  style?: { top: `${number}%` };
  transition?: { in: 'fade' | 'slide'; out: 'fade' | 'slide' };
  transitionSpeed?: { in: number };
  /** Moves on beneath the interstitial, as soon as that covers the screen. */
  proceed?: 'during';
}

export interface Playing extends InterstitialOptions {
  isStill: boolean;
}

/** Shows an interstitial, and settles when it has gone. */
export const InterstitialContext = createContext<(playing: Playing) => Promise<void>>(({ on }) =>
  Promise.resolve(on()),
);
