/*
 * Merges the given fields into the local authentication state; omitted ones stay.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { LocalAuthenticationState } from './deviceReducer';

export const setLocalAuthenticationState = createBoundAction<LocalAuthenticationState>(
  'device/SET_LOCAL_AUTHENTICATION_STATE',
);
