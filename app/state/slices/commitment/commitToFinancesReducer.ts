import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface CommitmentState {
  /**
   * How often the user wants to check their finances, for example "Every Day". Null if they have
   * not chosen yet.
   */
  commitmentTimeline: unknown;
  /**
   * The local day (yyyy-MM-dd) on which a pop-up last praised the user for checking their finances.
   */
  lastSeenCommitmentModal: string | null;
}

const INITIAL_STATE: CommitmentState = { commitmentTimeline: null, lastSeenCommitmentModal: null };

const handlers = validateActions<CommitmentState>({
  'commitToFinances/SET_COMMITMENT': (state, { payload }: { payload: unknown }) => ({
    ...state,
    commitmentTimeline: payload,
  }),
  'commitToFinances/SET_COMMITMENT_MODAL_SEEN': (state, { payload }: { payload: string }) => ({
    ...state,
    lastSeenCommitmentModal: payload,
  }),
});

export const commitToFinancesReducer = createRecordReducer(INITIAL_STATE, handlers);
