import { useImperativeHandle, useState, type Ref } from 'react';

export interface InterstitialHandle {
  play: () => void;
}

export interface InterstitialProps {
  ref: Ref<InterstitialHandle>;
  /** Shows everything at once without animation, and waits for "Continue". */
  isStill: boolean;
  /** Ends the interstitial. Once it has disappeared, `cleanUp` is called. */
  onContinue: (cleanUp?: () => void) => void;
}

/** Returns `isShown`, which is false until `InterstitialHost` calls `play` on the ref. */
export function usePlayHandle(ref: Ref<InterstitialHandle>) {
  const [isShown, setIsShown] = useState(false);
  useImperativeHandle(ref, () => ({ play: () => setIsShown(true) }), []);
  return { isShown, hide: () => setIsShown(false) };
}
