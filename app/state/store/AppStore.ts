/*
 * Types for a store whose dispatch also accepts thunks; dispatching a thunk returns the thunk's
 * own result.
 */
import type { Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import type { RootState } from './RootState';

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

export type AppStore = Store<RootState> & { dispatch: AppDispatch };
