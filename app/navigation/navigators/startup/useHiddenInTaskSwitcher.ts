import { useEffect } from 'react';
import { screenCapture } from '~/platform/screenCapture/screenCapture';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';

/**
 * Hides the app's content in the task switcher if the app lock is on. Does so again whenever the
 * user returns to the app, because Android may have created a new activity without this protection.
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
