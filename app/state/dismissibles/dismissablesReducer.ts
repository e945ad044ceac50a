import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../slices/createRecordReducer';
import {
  DISMISSABLE_DEFAULTS,
  DISMISSABLES_AFTER_RESET,
  type DismissableKey,
  type DismissablesState,
} from './dismissableDefaults';

export interface SetDismissablePayload {
  key: DismissableKey;
  value: DismissablesState[DismissableKey];
}

const handlers = validateActions<DismissablesState>({
  'dismissables/SET_DISMISSABLE_VALUE': (
    state,
    { payload: { key, value } }: { payload: SetDismissablePayload },
  ) => ({ ...state, [key]: value }),
  // Keeps `ssoSuccessModal`. The first sign-in may have just requested this message, and a reset
  // would hide it.
  'dismissables/RESET_DISMISSABLES': ({ ssoSuccessModal }) => ({
    ...DISMISSABLES_AFTER_RESET,
    ssoSuccessModal,
  }),
});

export const dismissablesReducer = createRecordReducer(DISMISSABLE_DEFAULTS, handlers);
