/*
 * Creates the action whose payload the reducer merges into the existing `entryPoint`.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { SET_ENTRY_POINT } from './sessionActionTypes';
import type { EntryPoint } from './sessionState';

export const setEntryPoint = createBoundAction<EntryPoint>(SET_ENTRY_POINT);
