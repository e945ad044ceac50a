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
  // A greeting that waits for the first sign-in must outlive the reset that comes with it.
  'dismissables/RESET_DISMISSABLES': ({ ssoSuccessModal }) => ({
    ...DISMISSABLES_AFTER_RESET,
    ssoSuccessModal,
  }),
});

export const dismissablesReducer = createRecordReducer(DISMISSABLE_DEFAULTS, handlers);
