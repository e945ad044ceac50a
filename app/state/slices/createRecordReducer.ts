import type { UnknownAction } from '@reduxjs/toolkit';
import type { ActionHandlers } from '~/utilities/actions/validateActions';

/**
 * Creates the reducer of a slice with fixed fields. A handler returns a new state, or the old one
 * if nothing changes.
 */
export const createRecordReducer =
  <State extends object>(initialState: State, handlers: ActionHandlers<State>) =>
  (state: State = initialState, action: UnknownAction): State =>
    Object.hasOwn(handlers, action.type) ? handlers[action.type]!(state, action as never) : state;
