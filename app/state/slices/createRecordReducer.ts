import type { UnknownAction } from '@reduxjs/toolkit';
import type { ActionHandlers } from '~/utilities/actions/validateActions';

/**
 * Creates a slice's reducer from one handler per action type. Other actions leave the state
 * unchanged.
 */
export const createRecordReducer =
  <State extends object>(initialState: State, handlers: ActionHandlers<State>) =>
  (state: State = initialState, action: UnknownAction): State =>
    Object.hasOwn(handlers, action.type) ? handlers[action.type]!(state, action as never) : state;
