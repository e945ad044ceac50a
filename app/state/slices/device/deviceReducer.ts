/*
 * Keeps the device's biometric type and the state of its local authentication. The type is
 * replaced by each action, whereas the authentication state is merged: a payload with only
 * `version` leaves a stored `versionDetermined` in place.
 */
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface LocalAuthenticationState {
  /**
   * Both fields are absent until an action stores them.
   */
  version?: number;
  versionDetermined?: string;
}

export interface DeviceState {
  biometricType: string | null;
  localAuthentication: LocalAuthenticationState;
}

const INITIAL_STATE: DeviceState = { biometricType: null, localAuthentication: {} };

const handlers = validateActions<DeviceState>({
  'device/SET_BIOMETRIC_TYPE': (state, { payload }: { payload: string | null }) => ({
    ...state,
    biometricType: payload,
  }),
  'device/SET_LOCAL_AUTHENTICATION_STATE': (
    state,
    { payload }: { payload: LocalAuthenticationState },
  ) => ({ ...state, localAuthentication: { ...state.localAuthentication, ...payload } }),
});

export const deviceReducer = createRecordReducer(INITIAL_STATE, handlers);
