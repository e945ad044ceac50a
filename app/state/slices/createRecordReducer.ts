import type { UnknownAction } from '@reduxjs/toolkit';
import type { ActionHandlers } from '~/utilities/actions/validateActions';

/** The reducer of a slice with fixed fields. Handlers answer a new record or the old one. */
export const createRecordReducer =
  <State extends object>(initialState: State, handlers: ActionHandlers<State>) =>
  (state: State = initialState, action: UnknownAction): State =>
    Object.hasOwn(handlers, action.type) ? handlers[action.type]!(state, action as never) : state;
