import { createContext } from 'react';
import type { InterstitialKey } from '~/models/onboarding/getAnimationType';

export interface InterstitialOptions {
  /** Opens the next screen. Called exactly once, even if no interstitial is shown. */
  on: () => void;
  rive: InterstitialKey;
  /** The name under which the interstitial is stored as viewed. Defaults to `rive`. */
  animationName?: string;
  style?: { top: `${number}%` };
  transition?: { in: 'fade' | 'slide'; out: 'fade' | 'slide' };
  transitionSpeed?: { in: number };
  /**
   * `during` opens the next screen as soon as the interstitial covers the current one. By default,
   * it opens at the end of the interstitial.
   */
  proceed?: 'during';
}

export interface Playing extends InterstitialOptions {
  isStill: boolean;
}

/**
 * Shows an interstitial, which is a full-screen animation between two onboarding steps. The promise
 * resolves once the interstitial is gone.
 */
export const InterstitialContext = createContext<(playing: Playing) => Promise<void>>(({ on }) =>
  Promise.resolve(on()),
);
