import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

import { getPersistedFields } from './persistedFields';
import type { RootState } from './RootState';
import { isStorageLoad, type StorageLoadAction } from './storageActions';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Whether a stored value has the same type as the default value. If the default is null, any value
 * is accepted.
 */
function fits(value: unknown, initial: unknown): boolean {
  if (initial == null) return true;
  if (value == null) return false;
  return typeof value === typeof initial && Array.isArray(value) === Array.isArray(initial);
}

/** Adds the stored fields to a state. A field with an invalid value keeps its default. */
function mergeStored(state: RootState, stored: unknown): RootState {
  if (!isRecord(stored)) return state;
  const merged: Fields = { ...state };
  for (const [slice, fields] of getPersistedFields(state)) {
    const values = Object.hasOwn(stored, slice) ? stored[slice] : undefined;
    if (!isRecord(values)) continue;
    const initial = state[slice] as unknown as Fields;
    const kept = fields.filter(
      (field) => Object.hasOwn(values, field) && fits(values[field], initial[field]),
    );
    if (!kept.length) continue;
    merged[slice] = {
      ...initial,
      ...Object.fromEntries(kept.map((field) => [field, values[field]])),
    };
  }
  return merged as unknown as RootState;
}

/**
 * Returns the first state, but with the second state's values in all fields that survive a restart.
 */
function takePersisted(state: RootState, from: RootState): RootState {
  const next: Fields = { ...state };
  for (const [slice, fields] of getPersistedFields(state)) {
    const current = state[slice] as unknown as Fields;
    const other = from[slice] as unknown as Fields;
    const changed = fields.filter((field) => current[field] !== other[field]);
    if (!changed.length) continue;
    next[slice] = {
      ...current,
      ...Object.fromEntries(changed.map((field) => [field, other[field]])),
    };
  }
  return next as unknown as RootState;
}

/**
 * Lets a reducer load the stored state. Actions that were dispatched during the load are applied
 * again to the stored values, so that the user's changes are not lost.
 */
export function withStoredState(reducer: Reducer<RootState>): Reducer<RootState> {
  const applyAgain = (state: RootState, action: UnknownAction): RootState => {
    try {
      return reducer(state, action);
    } catch {
      // The action also failed the first time, and its error was reported then.
      return state;
    }
  };

  const load = (state: RootState, { payload, since = [] }: StorageLoadAction): RootState => {
    const initial = reducer(undefined, { type: 'REDUX_STORAGE_INIT' });
    return takePersisted(state, since.reduce(applyAgain, mergeStored(initial, payload)));
  };

  return (state, action) =>
    reducer(state && isStorageLoad(action) && !action.error ? load(state, action) : state, action);
}
