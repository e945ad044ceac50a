import { useImperativeHandle, useState, type Ref } from 'react';

export interface InterstitialHandle {
  play: () => void;
}

export interface InterstitialProps {
  ref: Ref<InterstitialHandle>;
  /** Shows everything at once without animation, and waits for "Continue". */
  isStill: boolean;
  /** The host calls `cleanUp` when it removes the interstitial. */
  onContinue: (cleanUp?: () => void) => void;
}

/** Hides an interstitial until its host calls `play`. */
export function usePlayHandle(ref: Ref<InterstitialHandle>) {
  const [isShown, setIsShown] = useState(false);
  useImperativeHandle(ref, () => ({ play: () => setIsShown(true) }), []);
  return { isShown, hide: () => setIsShown(false) };
}
