import { identify } from '~/analytics/identify';
import { fetchCohorts } from '~/experiments/fetchCohorts';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { logger } from '~/utilities/logger/logger';
import { fetchBottomTabBarConfig } from './fetchBottomTabBarConfig';

import { bindActionCreator } from '../../store/bindActionCreator';
import type { AppThunk } from '../../store/AppStore';
import type { RootState } from '../../store/RootState';
import { fetchPushEnabledStatus } from '../session/fetchPushEnabledStatus';

function announceSession({ sessionId, userId }: RootState['session']): void {
  if (!sessionId || !userId) {
    CarvolinManager.handleSessionInvalidated();
    return;
  }
  CarvolinManager.handleSessionAuthenticated(sessionId, String(userId));
  identify(userId, {});
  void fetchCohorts();
  void fetchPushEnabledStatus();
  void fetchBottomTabBarConfig();
}

/**
 * Tells the analytics services who is signed in, and requests the user's experiment variants. Then
 * lets the app leave its splash screen, even after an error.
 */
export const setAppStarted = bindActionCreator((): AppThunk => (dispatch, getState) => {
  try {
    announceSession(getState().session);
  } catch (error) {
    logger.error('The session could not be announced', { error });
  }
  dispatch({ type: 'appState/SET_APP_STARTED', payload: true });
});
