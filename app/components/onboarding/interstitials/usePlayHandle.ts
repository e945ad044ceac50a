import { useImperativeHandle, useState, type Ref } from 'react';

export interface InterstitialHandle {
  play: () => void;
}

export interface InterstitialProps {
  ref: Ref<InterstitialHandle>;
  /** Shows everything at once, and waits for "Continue". */
  isStill: boolean;
  /** The host runs `cleanUp` when it takes the interstitial away. */
  onContinue: (cleanUp?: () => void) => void;
}

/** An interstitial draws nothing until its host says `play`. */
export function usePlayHandle(ref: Ref<InterstitialHandle>) {
  const [isShown, setIsShown] = useState(false);
  useImperativeHandle(ref, () => ({ play: () => setIsShown(true) }), []);
  return { isShown, hide: () => setIsShown(false) };
}
