import { RESET_SESSION } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface ChatBotState {
  toolTipDismissed: boolean;
  /** The ID of the user who has set up the AI assistant on this device. */
  enrolledUserId: string | null;
  chatBotEnabled: boolean;
}

const INITIAL_STATE: ChatBotState = {
  toolTipDismissed: false,
  enrolledUserId: null,
  chatBotEnabled: true,
};

const handlers = validateActions<ChatBotState>({
  'chatBot/SET_TOOL_TIP_DISMISSED': (state, { payload }: { payload: boolean }) => ({
    ...state,
    toolTipDismissed: payload,
  }),
  'chatBot/SET_ENROLLED_USER_ID': (state, { payload }: { payload: string | null }) => ({
    ...state,
    enrolledUserId: payload,
  }),
  'chatBot/SET_CHAT_BOT_ENABLED': (state, { payload }: { payload: boolean }) => ({
    ...state,
    chatBotEnabled: payload,
  }),
  // After a logout, nothing on the device may identify the user.
  [RESET_SESSION]: (state) => ({ ...state, enrolledUserId: null }),
});

export const chatBotReducer = createRecordReducer(INITIAL_STATE, handlers);
