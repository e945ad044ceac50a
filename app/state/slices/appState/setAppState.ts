import { SET_APP_STATE } from '~/api/sessionConstants';

import { bindActionCreator } from '../../store/bindActionCreator';
import type { AppThunk } from '../../store/AppStore';
import type { PlatformAppState } from './appStateReducer';

/**
 * Stores whether the app is in the foreground. Ignores an unchanged state, because storing it again
 * would overwrite `previousState`.
 */
export const setAppState = bindActionCreator(
  (state: PlatformAppState): AppThunk =>
    (dispatch, getState) => {
      const previousState = getState().appState.state;
      if (state === previousState) return;
      dispatch({ type: SET_APP_STATE, payload: { state, previousState } });
    },
);
