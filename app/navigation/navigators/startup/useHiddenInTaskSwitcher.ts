import { useEffect } from 'react';
import { screenCapture } from '~/platform/screenCapture/screenCapture';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';

/**
 * Lets the system hide an app with a lock in the task switcher, because the app itself can't render
 * once it is paused. This is set again at each return, because Android may have created a new
 * activity.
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
