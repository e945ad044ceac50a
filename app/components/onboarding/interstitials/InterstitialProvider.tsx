/*
 * Gives the pages below it a `play` function through the context, and shows the interstitial as a
 * sibling on top of them. `play` loads the host on demand, keeps the element in state and resolves
 * after the host has reported its end. While something is shown, the children stay mounted but are
 * inert and hidden from accessibility.
 */
import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';
import { Box, useAccidentalPressGuard, useInertRef } from '~/component-library';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { onSessionEnd } from '~/utilities/session/currentSession';
import { InterstitialContext, type Playing } from './InterstitialContext';
import { clearViewedInterstitials } from './viewedInterstitials';

/**
 * Forgets the viewed interstitials at logout, because the next user of this device has not seen
 * them.
 */
function useForgetAtLogout(): void {
  const isSignedIn = useRedux((state) => Boolean(state.session.userId));
  // Remembers the previous state, so that only a real logout clears the record. Starting the app
  // signed out must leave it alone.
  const wasSignedIn = useRef(isSignedIn);
  useEffect(() => {
    if (wasSignedIn.current && !isSignedIn) void clearViewedInterstitials();
    wasSignedIn.current = isSignedIn;
  }, [isSignedIn]);
}

export function InterstitialProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<ReactNode>(null);
  const covered = useInertRef(shown !== null);
  useForgetAtLogout();
  useAccidentalPressGuard(shown);
  // Removes the interstitial when the session ends, because it would otherwise cover the next
  // user's pages.
  useEffect(() => onSessionEnd(() => setShown(null)), []);

  const play = useCallback(async (playing: Playing) => {
    const host = await import('./InterstitialHost').catch((error: unknown) =>
      logger.warn('Could not load an interstitial', { error }),
    );
    // If the host cannot be loaded, the user goes straight to the next screen instead of getting
    // stuck.
    if (!host) return playing.on();
    await new Promise<void>((onGone) =>
      setShown(<host.InterstitialHost key={playing.rive} {...playing} onGone={onGone} />),
    );
    return setShown(null);
  }, []);

  return (
    <InterstitialContext value={play}>
      <Box
        ref={covered}
        collapsable={false}
        flex={1}
        aria-hidden={shown !== null}
        importantForAccessibility={shown ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </Box>
      {shown}
    </InterstitialContext>
  );
}
