import { useEffect } from 'react';
import { showSplash } from '~/navigation/helpers/showSplash';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';

interface LockState {
  appStarted: boolean;
  /** Always false if nobody is signed in, because there is nothing to lock. */
  touchIdEnabled: boolean;
  touchIdStatus: string;
  appState: string | null;
}

const STUCK_MS = 24_000;
const LAST_API_LEVEL_WATCHED = 31;

/**
 * Returns true until the app has started. After that, the splash screen appears only for users with
 * an app lock, while the app is locked or in the background.
 */
export const isSplashNeeded = (state: LockState): boolean => {
  if (!state.appStarted) return true;
  if (!state.touchIdEnabled) return false;
  return state.appState === 'background' || state.touchIdStatus !== 'none';
};

export function useSplashDecision(): { isLocked: boolean } {
  const appStarted = useRedux((state) => state.appState.appStarted);
  const touchIdStatus = useRedux((state) => state.appState.touchIdStatus);
  const appState = useRedux((state) => state.appState.state);
  const touchIdEnabled = useRedux((state) =>
    Boolean(state.session.sessionId && state.session.touchIdEnabled),
  );

  const isNeeded = isSplashNeeded({ appStarted, touchIdEnabled, touchIdStatus, appState });

  useEffect(() => {
    const inputs = { appStarted, touchIdEnabled, touchIdStatus, appState };
    logger.info('StartupNavigator evaluating splash screen state', inputs);
  }, [appStarted, touchIdEnabled, touchIdStatus, appState]);

  useEffect(() => void showSplash(isNeeded), [isNeeded]);

  useEffect(() => {
    if (!isNeeded || appState === 'background') return undefined;
    if (deviceInfo.apiLevel > LAST_API_LEVEL_WATCHED) return undefined;
    const inputs = { appStarted, touchIdEnabled, touchIdStatus, appState };
    const timer = setTimeout(() => logger.warn('Splash screen stuck open', inputs), STUCK_MS);
    return () => clearTimeout(timer);
  }, [isNeeded, appStarted, touchIdEnabled, touchIdStatus, appState]);

  return { isLocked: isNeeded };
}
