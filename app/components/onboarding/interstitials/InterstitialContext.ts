import { createContext } from 'react';
import type { InterstitialKey } from '~/models/onboarding/getAnimationType';

export interface InterstitialOptions {
  /** Opens the next screen. Called even if no interstitial is shown. */
  on: () => void;
  rive: InterstitialKey;
  /**
   * The name to store once the user has seen the interstitial, so it appears only once. Defaults to
   * the value of `rive`.
   */
  animationName?: string;
  style?: { top: `${number}%` };
  transition?: { in: 'fade' | 'slide'; out: 'fade' | 'slide' };
  transitionSpeed?: { in: number };
  /**
   * With `during`, the next screen opens as soon as the interstitial covers the current one. By
   * default, the next screen opens when the interstitial ends.
   */
  proceed?: 'during';
}

export interface Playing extends InterstitialOptions {
  isStill: boolean;
}

/**
 * Contains the function that shows an interstitial, a full-screen animation between two onboarding
 * steps. The promise that it returns resolves once the animation is over.
 */
export const InterstitialContext = createContext<(playing: Playing) => Promise<void>>(({ on }) =>
  Promise.resolve(on()),
);
