import type { UnknownAction } from '@reduxjs/toolkit';

export const REDUX_STORAGE_LOAD = 'REDUX_STORAGE_LOAD';
export const REDUX_STORAGE_SAVE = 'REDUX_STORAGE_SAVE';

export interface StorageLoadAction extends UnknownAction {
  type: typeof REDUX_STORAGE_LOAD;
  /** What storage held: any JSON value, since the file may be damaged. */
  payload: unknown;
  /** Set when storage could not be read; the payload is then the failure. */
  error?: boolean;
  /** What was dispatched while the file was read. */
  since?: readonly UnknownAction[];
}

export const isStorageLoad = (action: UnknownAction): action is StorageLoadAction =>
  action.type === REDUX_STORAGE_LOAD;
