/*
 * Stores one of the values in `TOUCH_ID_STATUSES` as the current status.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { TouchIdStatus } from './appStateReducer';

export const setTouchIdStatus = createBoundAction<TouchIdStatus>('appState/SET_TOUCH_ID_STATUS');
