/*
 * Holds what the sync indicator shows. Starting and stopping both hide the progress bar, so it has
 * to be requested anew during each sync. The label is independent of both and returns to its
 * default only when the session is reset.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import { validateActions } from '~/utilities/actions/validateActions';

import { createRecordReducer } from '../createRecordReducer';

export interface SyncState {
  isSyncing: boolean;
  /**
   * Separate from isSyncing: 'sync/SHOW_PROGRESS' sets it without checking whether a sync is
   * running.
   */
  showProgressBar: boolean;
  syncLabel: string;
}

const INITIAL_STATE: SyncState = {
  isSyncing: false,
  showProgressBar: false,
  syncLabel: 'Syncing your accounts',
};

const handlers = validateActions<SyncState>({
  [RESET_SESSION]: () => INITIAL_STATE,
  'sync/START_SYNC': (state) => ({ ...state, isSyncing: true, showProgressBar: false }),
  'sync/STOP_SYNC': (state) => ({ ...state, isSyncing: false, showProgressBar: false }),
  'sync/SHOW_PROGRESS': (state) => ({ ...state, showProgressBar: true }),
  'sync/SET_LABEL': (state, { payload }: { payload: { label: string } }) => ({
    ...state,
    syncLabel: payload.label,
  }),
});

export const syncReducer = createRecordReducer(INITIAL_STATE, handlers);
