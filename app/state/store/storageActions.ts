import type { UnknownAction } from '@reduxjs/toolkit';

export const REDUX_STORAGE_LOAD = 'REDUX_STORAGE_LOAD';
export const REDUX_STORAGE_SAVE = 'REDUX_STORAGE_SAVE';

export interface StorageLoadAction extends UnknownAction {
  type: typeof REDUX_STORAGE_LOAD;
  /**
   * The stored state, which has not been checked yet. A damaged entry may contain any JSON value.
   */
  payload: unknown;
  /** True if the storage could not be read. In that case, `payload` is the error. */
  error?: boolean;
  /**
   * Actions that were dispatched while the stored state was being read. They are applied again to
   * the stored values.
   */
  since?: readonly UnknownAction[];
}

export const isStorageLoad = (action: UnknownAction): action is StorageLoadAction =>
  action.type === REDUX_STORAGE_LOAD;
