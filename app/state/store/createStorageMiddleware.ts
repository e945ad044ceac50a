/*
 * Lets actions through to the reducers and saves the state through the engine when it may be
 * written. Until the load action arrives, other actions take effect at once but are also
 * collected, and the load action then carries them along as `since`.
 */
import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { RESET_SESSION } from '~/api/sessionConstants';
import { logger } from '~/utilities/logger/logger';

import type { StorageEngine } from './getStorageEngine';
import type { RootState } from './RootState';
import { isStorageLoad, REDUX_STORAGE_SAVE } from './storageActions';

/**
 * Saves the state after each change. If the stored state can't be read, it is not overwritten until
 * the user signs in or out.
 */
export function createStorageMiddleware(engine: StorageEngine): Middleware<object, RootState> {
  return (store) => {
    let isReading = true;
    let mayOverwrite = false;
    // False after a failed save, so that the next action tries again even if it changes nothing.
    let isSaved = true;
    let sinceStart: UnknownAction[] = [];

    const save = async (): Promise<void> => {
      isSaved = true;
      try {
        if (await engine.save(store.getState())) store.dispatch({ type: REDUX_STORAGE_SAVE });
      } catch (error) {
        isSaved = false;
        logger.error('The state could not be saved', { error });
      }
    };

    return (next) => (received) => {
      const action = received as UnknownAction;
      // Skips the logic below, so that the notice of a save can't cause another save.
      if (action.type === REDUX_STORAGE_SAVE) return next(action);

      if (isStorageLoad(action)) {
        const since = sinceStart;
        sinceStart = [];
        isReading = false;
        mayOverwrite ||= !action.error;
        const result = next({ ...action, since });
        // The collected actions came after the stored state was written, so their changes still
        // have to be saved.
        if (mayOverwrite && since.length) void save();
        return result;
      }

      if (isReading) sinceStart.push(action);
      const before = store.getState();
      const result = next(action);
      const after = store.getState();
      mayOverwrite ||=
        action.type === RESET_SESSION || before.session.sessionId !== after.session.sessionId;
      if (!isReading && mayOverwrite && (before !== after || !isSaved)) void save();
      return result;
    };
  };
}
