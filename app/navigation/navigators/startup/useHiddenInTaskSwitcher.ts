import { useEffect } from 'react';
import { screenCapture } from '~/platform/screenCapture/screenCapture';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';

/**
 * Nothing can be drawn over the balances once Android pauses the app, so the system itself hides
 * what has a lock. It is told at each return too: the activity may be a new one then.
 */
export function useHiddenInTaskSwitcher(): void {
  const hasLock = useRedux(({ session }) => Boolean(session.sessionId && session.touchIdEnabled));
  const isActive = useRedux(({ appState }) => appState.state === 'active');
  useEffect(() => {
    if (!isActive) return;
    screenCapture
      .setForbidden(hasLock)
      .catch((error: unknown) => logger.warn('The task switcher may show the app', { error }));
  }, [hasLock, isActive]);
}
